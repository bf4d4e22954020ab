import Box from '@mui/material/Box';
import useMediaQuery from '@mui/material/useMediaQuery';
import useEmblaCarousel from 'embla-carousel-react';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';

const BUILT_AROUND = 2;

interface Props<Page> {
  pages: readonly Page[];
  step: number;
  /** Without it the pages cannot be swiped. */
  onSwipe?: (step: number) => void;
  /** The pages turn without anybody asking, so the focus stays where it is. */
  turnsByItself?: boolean;
  children(page: Page, index: number): ReactNode;
}

/** Pages side by side, of which one is in sight. */
export function PagedView<Page>({ pages, step, onSwipe, turnsByItself, children }: Props<Page>) {
  const reducesMotion = useMediaQuery('(prefers-reduced-motion: reduce)');
  const [startIndex] = useState(step);
  const [viewport, row] = useEmblaCarousel({
    startIndex,
    duration: 20,
    watchDrag: !!onSwipe,
    watchFocus: false,
  });
  const current = useRef<HTMLDivElement>(null);
  const follow = useEffectEvent((index: number) => index !== step && onSwipe?.(index));
  // A row that was hidden, as it is without a connection, has forgotten its place.
  const restore = useEffectEvent(() => row?.scrollTo(step, true));

  useEffect(() => {
    row?.on('select', () => follow(row.selectedScrollSnap())).on('reInit', () => restore());
  }, [row]);

  useEffect(() => {
    if (!row || row.selectedScrollSnap() === step) return;
    row.scrollTo(step, reducesMotion);
    if (turnsByItself) return;
    // The button that turned the page may have left with it; the keyboard must not have to start over.
    const focused = document.activeElement;
    if (focused === document.body || focused?.closest('[inert], :disabled')) {
      current.current?.focus({ preventScroll: true });
    }
  }, [row, step, reducesMotion, turnsByItself]);

  return (
    // The pages' padding leaves room for shadows and focus rings. With "hidden" in place of "clip" a browser
    // may scroll the view along a longer page beside it, and the person has no way to scroll back.
    <Box ref={viewport} sx={{ overflow: 'clip', minWidth: 0, margin: -2 }}>
      <Box sx={{ display: 'flex', alignItems: 'start', touchAction: 'pan-y pinch-zoom' }}>
        {[...pages.entries()].map(([index, page]) => (
          <Box
            key={index}
            ref={index === step ? current : undefined}
            tabIndex={-1}
            inert={index !== step}
            aria-hidden={index !== step}
            // Only the page in sight gives the view its height.
            sx={{
              flex: '0 0 100%',
              minWidth: 0,
              padding: 2,
              height: index === step ? 'auto' : 0,
              '&&': { outline: 0 },
            }}
          >
            {Math.abs(index - step) <= BUILT_AROUND && children(page, index)}
          </Box>
        ))}
      </Box>
    </Box>
  );
}
