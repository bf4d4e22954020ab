import Bolt from '@mui/icons-material/BoltRounded';
import Box from '@mui/material/Box';
import { keyframes } from '@mui/material/styles';
import { useSessionUser } from '@/core/data/session/useSessionUser';

const MOMENTS = {
  intention: keyframes({ '50%': { scale: 1.8 } }),
  accomplishment: keyframes({ '50%': { scale: 1.8 } }),
  happiness: keyframes({ '25%': { rotate: '-25deg', scale: 1.3 }, '75%': { rotate: '25deg', scale: 1.3 } }),
  spin: keyframes({ to: { rotate: '360deg' } }),
};

export type Moment = keyof typeof MOMENTS;

interface Props {
  /** Played once. The owner takes it back in `onMomentDone`, so that the same one can come again. */
  moment?: Moment;
  onMomentDone?(): void;
}

/** The person's experience points, live. Takes the text colour of the bar that it stands on. */
export function XPProgressBar({ moment, onMomentDone }: Props) {
  const { engagementCounter = 0 } = useSessionUser();
  const motion = { animation: moment && `${MOMENTS[moment]} 900ms ease-in-out` };
  return (
    <Box sx={{ display: 'flex', alignItems: 'center', gap: 0.5, fontWeight: 700, whiteSpace: 'nowrap' }}>
      <Bolt
        onAnimationEnd={onMomentDone}
        sx={{ color: 'themeGold', '@media (prefers-reduced-motion: no-preference)': motion }}
      />
      {engagementCounter} XP
    </Box>
  );
}
