import useEmblaCarousel from 'embla-carousel-react';
import {
  Children,
  isValidElement,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useReducer,
  useState,
} from 'react';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { wantsLessMotion } from '@/core/platform/screen/motion';
import { carouselItemStyle } from './carouselItemStyle';
import { DotStepper } from './DotStepper';
import { stayPut } from './stayPut';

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

/** The padding leaves room for the slides' shadows and focus rings. */
const VIEWPORT = { overflow: 'hidden', padding: '4px 4px 0', margin: '-4px -4px 0' };
const ROW = { display: 'flex', touchAction: 'pan-y pinch-zoom' };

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
  const [, redraw] = useReducer((turn: number) => turn + 1, 0);
  const tell = useEffectEvent((selected: number) => onIndexChange?.(selected));

  useEffect(() => {
    if (!row) return;
    const select = () => {
      redraw();
      tell(row.selectedScrollSnap());
    };
    row.on('reInit', redraw).on('select', select);
    return () => void row.off('reInit', redraw).off('select', select);
  }, [row]);

  useEffect(() => row && stayPut(row.rootNode()), [row]);

  useEffect(() => {
    if (index !== undefined && index !== row?.selectedScrollSnap()) row?.scrollTo(index, wantsLessMotion());
  }, [row, index]);

  const slides = Children.toArray(children).filter(isValidElement);
  const slideStyle = carouselItemStyle({ phoneWidth, desktopWidth, count: slides.length, isMobile });

  return (
    <section aria-roledescription="carousel" aria-label={label} style={{ minWidth: 0 }}>
      <div ref={viewport} style={VIEWPORT}>
        <div style={ROW}>
          {slides.map((slide) => (
            <div key={slide.key} style={slideStyle}>
              {slide}
            </div>
          ))}
        </div>
      </div>
      {slides.length > 2 && !hideDots && (
        <DotStepper
          steps={row?.scrollSnapList().length ?? 0}
          fewestSteps={2}
          activeStep={row?.selectedScrollSnap()}
          handlerSteps={(step) => row?.scrollTo(step, wantsLessMotion())}
          showBackButton
        />
      )}
    </section>
  );
}
