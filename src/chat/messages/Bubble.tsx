/*
 * Draws a bubble that fades in while it moves up 6px; a person who prefers reduced motion gets it
 * at once.
 */
import { keyframes } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';

const rise = keyframes({ from: { opacity: 0, transform: 'translateY(6px)' } });

/** One sentence of the bot. It appears `delay` milliseconds after it is first drawn. */
export function Bubble({ delay, children }: { delay: number; children: ReactNode }) {
  // Held from the first render: a changed `delay` would otherwise shift an animation already under
  // way. `backwards` applies the hidden start of `rise` during the wait, so the bubble does not
  // flash before its turn.
  const [firstDelay] = useState(delay);
  return (
    <Typography
      sx={({ palette }) => ({
        maxWidth: '90%',
        padding: '9px 16px',
        borderRadius: '4px 18px 18px 18px',
        backgroundColor: palette.darkMode ? palette.backPrimary : palette.backTertiary,
        color: palette.barText,
        fontSize: 18,
        lineHeight: 1.35,
        whiteSpace: 'pre-line',
        overflowWrap: 'anywhere',
        '@media (prefers-reduced-motion: no-preference)': {
          animation: `${rise} 250ms ease-out ${firstDelay}ms backwards`,
        },
      })}
    >
      {children}
    </Typography>
  );
}
