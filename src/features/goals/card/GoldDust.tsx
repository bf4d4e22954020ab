import Box from '@mui/material/Box';
import { keyframes, type Theme } from '@mui/material/styles';

/** Each grain's place in per cent, and its radius. */
// biome-ignore format: a table
const GRAINS = [[6, 14, 2], [8, 84, 3], [30, 90, 2], [38, 13, 3], [58, 26, 2], [62, 84, 3], [80, 15, 3], [92, 78, 2]];

const rise = keyframes({ from: { opacity: 0, transform: 'translateY(40%)' } });

/** Marks the newest goal. It rises once and rests: a moving picture is painted anew for every frame, and slows a swipe. */
export function GoldDust() {
  return <Box component="span" className="aside" sx={dust} />;
}

const dust = ({ palette }: Theme) =>
  ({
    position: 'absolute',
    inset: '0 70% 0 0',
    backgroundImage: GRAINS.map(
      ([x, y, radius]) =>
        `radial-gradient(circle ${radius}px at ${x}% ${y}%, ${palette.themeGold} 75%, transparent)`,
    ).join(),
    '@media (prefers-reduced-motion: no-preference)': { animation: `${rise} 2s ease-out` },
  }) as const;
