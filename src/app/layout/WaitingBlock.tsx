/*
 * Draws a waiting screen over the whole window in two looks: plain while data loads, coloured and
 * headed by a notice while the connection is lost. Whether connectionMessage is given decides the
 * look. ConnectionNotice mounts only in the second look, so the polling inside useWriteWaits runs
 * only then.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { Link } from 'react-router';
import { WAITING_TEXT } from '@/core/data/whenWaiting';
import { useConnection } from '@/core/platform/connection/useConnection';
import { useHasElapsed } from '@/core/platform/useHasElapsed';
import { ROUTES } from '@/core/routes';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { useWriteWaits } from './useWriteWaits';

/**
 * The settings button needs offersProfile, a wait of this length and a connection that is not
 * lost. After 3 seconds it is still absent, after 8 it can appear, and a lost connection takes it
 * away again.
 */
const LONG_MS = 8000;

interface Props {
  /**
   * MainLayout passes this only while the connection state is lost, so undefined means ordinary
   * loading.
   */
  connectionMessage?: string;
  /** Once the wait is long. */
  offersProfile?: boolean;
}

/** Fills the window while the layout lacks something; with a message, what it lacks is the connection. */
export function WaitingBlock({ connectionMessage, offersProfile }: Props) {
  const { speed } = useConnection();
  const isLong = useHasElapsed(LONG_MS);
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
      {offersProfile && isLong && !isLost && (
        <Button component={Link} to={ROUTES.PROFILE} variant="outlined" color="secondary" sx={{ mt: 2 }}>
          Open Settings
        </Button>
      )}
    </Box>
  );
}

function ConnectionNotice({ message }: { message: string }) {
  // The hook's first look gives false and the next comes a second later, so the extra line never
  // appears together with the message.
  const writeWaits = useWriteWaits();
  return (
    <div role="status">
      <Typography sx={{ fontSize: 18, fontWeight: 700 }}>{message}</Typography>
      {writeWaits && <Typography sx={{ mt: 1 }}>{WAITING_TEXT}</Typography>}
    </div>
  );
}
