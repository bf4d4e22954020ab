import StarIcon from '@mui/icons-material/StarRounded';
import Box from '@mui/material/Box';
import { keyframes } from '@mui/material/styles';
import { screenScroller } from '@/core/platform/screen/scroller';

const COLORS = ['themeGold', 'themeAlertGreen', 'themeAlertRed'];

// Only what the browser can move by itself: the star flies while the coach types.
const fly = keyframes({
  from: { transform: 'translateX(-72px) rotate(-144deg) scale(1.4)', opacity: 0 },
  '25%, 85%': { opacity: 1 },
  '70%': { transform: 'none' },
  to: { transform: 'scale(0.8)', opacity: 0 },
});

/** Where the chip has scrolled away with its header, the star flies to the place that it had. */
function keepInSight(star: HTMLElement | null) {
  if (!star?.parentElement) return;
  const { top, left } = star.parentElement.getBoundingClientRect();
  if (top >= 0) return;
  const usualTop = top + star.offsetTop + (screenScroller()?.scrollTop ?? 0);
  Object.assign(star.style, { position: 'fixed', top: `${usualTop}px`, left: `${left}px` });
}

/** Flies onto the chip's picture. Its colour tells how many points are still to come. */
export function FlyingStar({ points, duration }: { points: number; duration: number }) {
  return (
    <Box
      ref={keepInSight}
      sx={{
        position: 'absolute',
        top: 'calc(50% - 15px)',
        left: 1,
        zIndex: 'appBar',
        display: 'flex',
        color: COLORS[points - 1],
        pointerEvents: 'none',
        animation: `${fly} ${duration}ms ease-out`,
      }}
    >
      <StarIcon sx={{ fontSize: 30 }} />
    </Box>
  );
}
