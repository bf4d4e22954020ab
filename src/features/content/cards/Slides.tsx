import Box from '@mui/material/Box';
import useEmblaCarousel from 'embla-carousel-react';
import { type ReactElement, useEffect, useEffectEvent } from 'react';
import { wantsLessMotion } from '@/core/platform/screen/motion';

interface Props {
  index: number;
  /** Told where a swipe has led. */
  onIndexChange(index: number): void;
  /** After the last comes the first. */
  loop?: boolean;
  children: ReactElement[];
}

/** One slide at a time, to swipe through. The host draws the arrows. */
export function Slides({ index, onIndexChange, loop = false, children }: Props) {
  const [viewport, row] = useEmblaCarousel({ loop });
  const tell = useEffectEvent(onIndexChange);

  useEffect(() => {
    if (!row) return;
    const select = () => tell(row.selectedScrollSnap());
    row.on('select', select);
    return () => void row.off('select', select);
  }, [row]);

  useEffect(() => {
    if (row && row.selectedScrollSnap() !== index) row.scrollTo(index, wantsLessMotion());
  }, [row, index]);

  return (
    <Box ref={viewport} sx={{ flex: 1, minWidth: 0, overflow: 'hidden' }}>
      <Box sx={{ display: 'flex', touchAction: 'pan-y pinch-zoom' }}>
        {children.map((slide, position) => (
          // The padding leaves room for a slide's shadow and focus ring.
          <Box
            key={slide.key}
            inert={position !== index}
            aria-hidden={position !== index}
            sx={{ flex: '0 0 100%', minWidth: 0, padding: 0.5 }}
          >
            {slide}
          </Box>
        ))}
      </Box>
    </Box>
  );
}
