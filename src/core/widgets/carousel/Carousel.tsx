import Box from '@mui/material/Box';
import useEmblaCarousel from 'embla-carousel-react';
import { Children, isValidElement, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { wantsLessMotion } from '@/core/platform/screen/motion';
import { carouselItemStyle } from './carouselItemStyle';
import { DotStepper } from './DotStepper';

interface Props {
  /** What a screen reader calls the row. */
  label: string;
  phoneWidth?: string;
  desktopWidth?: string;
  /** The slide that the row opens with. */
  startIndex?: number;
  /** For a host that steers the row. Then every slide is a stop, also where several are in sight. */
  index?: number;
  hideDots?: boolean;
  onIndexChange?: (index: number) => void;
  swipeable?: boolean;
  /** Each child is a slide. */
  children: ReactNode;
}

/** A row to swipe or drag through, with a dot for each place where it can stop. */
export function Carousel({
  label,
  phoneWidth = '300px',
  desktopWidth = '300px',
  startIndex = 0,
  index,
  hideDots,
  onIndexChange,
  swipeable = true,
  children,
}: Props) {
  const isMobile = useIsMobile();
  // A changed option starts the row anew, which would cut a swipe short for a parent that stores the index.
  const [firstIndex] = useState(index ?? startIndex);
  const [viewport, row] = useEmblaCarousel({
    align: 'start',
    startIndex: firstIndex,
    watchDrag: swipeable,
    containScroll: index === undefined && 'trimSnaps',
  });
  const [{ stops, stop }, setPosition] = useState({ stops: 0, stop: 0 });
  const tell = useEffectEvent((selected: number) => onIndexChange?.(selected));

  useEffect(() => {
    if (!row) return;
    const follow = () => setPosition({ stops: row.scrollSnapList().length, stop: row.selectedScrollSnap() });
    const select = () => {
      follow();
      tell(row.selectedScrollSnap());
    };
    follow();
    row.on('reInit', follow).on('select', select);
    return () => void row.off('reInit', follow).off('select', select);
  }, [row]);

  useEffect(() => {
    if (index !== undefined && index !== row?.selectedScrollSnap()) row?.scrollTo(index, wantsLessMotion());
  }, [row, index]);

  const slides = Children.toArray(children).filter(isValidElement);
  const slideStyle = carouselItemStyle({ phoneWidth, desktopWidth, count: slides.length, isMobile });

  return (
    <Box component="section" aria-roledescription="carousel" aria-label={label} sx={{ minWidth: 0 }}>
      {/* The padding leaves room for the slides' shadows and focus rings. */}
      <Box ref={viewport} sx={{ overflow: 'hidden', padding: '4px 4px 0', margin: '-4px -4px 0' }}>
        <Box sx={{ display: 'flex', touchAction: 'pan-y pinch-zoom' }}>
          {slides.map((slide) => (
            <div key={slide.key} style={slideStyle}>
              {slide}
            </div>
          ))}
        </Box>
      </Box>
      {slides.length > 2 && !hideDots && (
        <DotStepper
          steps={stops}
          fewestSteps={2}
          activeStep={stop}
          handlerSteps={(step) => row?.scrollTo(step, wantsLessMotion())}
          showBackButton
        />
      )}
    </Box>
  );
}
