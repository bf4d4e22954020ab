import StarIcon from '@mui/icons-material/StarRounded';
import Box from '@mui/material/Box';
import { keyframes } from '@mui/material/styles';

const COLORS = ['themeGold', 'themeAlertGreen', 'themeAlertRed'];

// Only what the browser can move by itself: the star flies while the coach types.
const fly = keyframes({
  from: { transform: 'translateX(-72px) rotate(-144deg) scale(1.4)', opacity: 0 },
  '25%, 85%': { opacity: 1 },
  '70%': { transform: 'none' },
  to: { transform: 'scale(0.8)', opacity: 0 },
});

/** Flies onto the chip's picture. Its colour tells how many points are still to come. */
export function FlyingStar({ points, duration }: { points: number; duration: number }) {
  return (
    <Box
      sx={{
        position: 'absolute',
        top: 'calc(50% - 15px)',
        left: 1,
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
