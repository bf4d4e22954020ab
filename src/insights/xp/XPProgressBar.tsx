import Bolt from '@mui/icons-material/BoltRounded';
import Box from '@mui/material/Box';
import { useSessionUser } from '@/core/data/session/useSessionUser';

/** The person's experience points, live. Takes the text colour of the bar that it stands on. */
export function XPProgressBar() {
  const { engagementCounter = 0 } = useSessionUser();
  return (
    <Box sx={{ display: 'flex', alignItems: 'center', gap: 0.5, fontWeight: 700, whiteSpace: 'nowrap' }}>
      <Bolt sx={{ color: 'themeGold' }} />
      {engagementCounter} XP
    </Box>
  );
}
