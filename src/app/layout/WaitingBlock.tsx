import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { WAITING_TEXT } from '@/core/data/whenWaiting';
import { useConnection } from '@/core/platform/connection/useConnection';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { useWriteWaits } from './useWriteWaits';

/** Fills the window while the layout lacks something; with a message, what it lacks is the connection. */
export function WaitingBlock({ connectionMessage }: { connectionMessage?: string }) {
  const { speed } = useConnection();
  const isLost = connectionMessage !== undefined;

  return (
    <Box
      sx={[
        { position: 'fixed', inset: 0, overflowY: 'auto', textAlign: 'center' },
        isLost && {
          pt: 12,
          pb: 10,
          px: 3,
          bgcolor: 'themeAltLoading',
          color: 'white',
          '--focus-ring': 'currentColor',
        },
      ]}
    >
      {isLost && <ConnectionNotice message={connectionMessage} />}
      <LoadingProgress
        type="LoadingPageAnimated"
        loadingText="I'm getting ready"
        color={isLost ? 'light' : undefined}
        firebaseConnectionSpeed={speed}
        allowRefresh
      />
    </Box>
  );
}

function ConnectionNotice({ message }: { message: string }) {
  const writeWaits = useWriteWaits();
  return (
    <div role="status">
      <Typography sx={{ fontSize: 18, fontWeight: 700 }}>{message}</Typography>
      {writeWaits && <Typography sx={{ mt: 1 }}>{WAITING_TEXT}</Typography>}
    </div>
  );
}
