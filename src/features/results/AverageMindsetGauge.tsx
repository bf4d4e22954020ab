/*
 * Draws the average mindset as a half-circle dial with three coloured arcs and a needle, with the
 * word and emoji of the same score below.
 */
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { MindsetFrame, type MindsetProps } from './MindsetFrame';
import { mindsetOf, mindsetScore } from './mindset';

/**
 * Fractions of the half circle. Without a score the needle stands upright at 90 degrees. A higher
 * score stops at 0.9, or 162 degrees, though the label still reads out the real number.
 */
const NEEDLE = { withoutScore: 0.5, farthest: 0.9 };
const DIAL = 'M-80 0A80 80 0 0 1 80 0';

export function AverageMindsetGauge({ sentiments, ...frame }: MindsetProps) {
  const { palette } = useTheme();
  const score = mindsetScore(sentiments);
  const { emoji, word, color } = mindsetOf(score);
  // `??` keeps a score of 0, which points to the far left.
  const needle = Math.min(score ?? NEEDLE.withoutScore, NEEDLE.farthest);
  // Percent of the dial, as `pathLength` is 100. The dashes leave 0.4 free at either end: the
  // first arc runs from 0.4 to 19.6 and the second starts at 20.4.
  const arcs = [
    { from: 0, to: 20, stroke: palette.themeCoral },
    { from: 20, to: 50, stroke: palette.themeAlertOrange },
    { from: 50, to: 100, stroke: palette.themeAlertGreen },
  ];

  return (
    <MindsetFrame {...frame}>
      <svg
        viewBox="-100 -100 200 110"
        width={190}
        role="img"
        aria-label={score === undefined ? 'No mindset score yet' : `Mindset score ${score.toFixed(2)} of 1.4`}
      >
        {arcs.map(({ from, to, stroke }) => (
          <path
            key={from}
            d={DIAL}
            pathLength={100}
            fill="none"
            stroke={stroke}
            strokeWidth={40}
            strokeDasharray={`0 ${from + 0.4} ${to - from - 0.8} 100`}
          />
        ))}
        <path
          d="M0-8a8 8 0 1 1 0 16L-76 0Z"
          fill={palette.themeBlue}
          stroke={palette.backPaper}
          strokeWidth={2}
          strokeLinejoin="round"
          style={{ rotate: `${needle * 180}deg`, transition: 'rotate 0.6s ease-out' }}
        />
      </svg>
      <Typography sx={{ color, fontWeight: 700 }}>
        {emoji} {word} Mindset
      </Typography>
    </MindsetFrame>
  );
}
