/*
 * Draws a waiting screen that says more the longer it stands. It starts with a spinner or a bar,
 * and a logo or text if asked for; two independent timers then unlock a connection hint and a
 * reload button. Each of these also needs a prop from the caller, so time alone never shows them.
 * The logo is a component of its own that reads the brand and holds its place while that is still
 * pending.
 */
import WifiOffIcon from '@mui/icons-material/WifiOff';
import Box from '@mui/material/Box';
import CircularProgress from '@mui/material/CircularProgress';
import LinearProgress from '@mui/material/LinearProgress';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { useBrand, useBrandPending } from '@/core/data/brand/useBrand';
import { useHasElapsed } from '@/core/platform/useHasElapsed';
import { animatedLogo } from '../media';
import { OutsidePicture } from '../pictures/OutsidePicture';
import { ReloadButton } from './ReloadButton';

const HINT_AFTER_MS = 2000;
const RELOAD_AFTER_MS = 5000;

interface Props {
  type?: 'CircularProgress' | 'LinearProgress' | 'LoadingPageAnimated';
  loadingText?: string;
  /** "light" on a dark ground. */
  color?: 'light';
  /**
   * Only the exact value "low" has an effect, and only once the hint's time has passed; anything
   * else counts as no trouble.
   */
  firebaseConnectionSpeed?: string;
  allowRefresh?: boolean;
  /** Runs before the reload. The circular form only reloads. */
  refreshAction?: () => unknown;
}

/** What a screen shows while it loads, with a hint and a way out once that takes long. */
export function LoadingProgress({
  type = 'CircularProgress',
  loadingText,
  color,
  firebaseConnectionSpeed,
  allowRefresh,
  refreshAction,
}: Props) {
  const { palette, styles } = useTheme();
  // Both waits begin when this component mounts, not when the connection turns slow. If "low"
  // arrives after 3 seconds, the hint shows at once, as its 2 seconds are already over.
  const mayHint = useHasElapsed(HINT_AFTER_MS);
  const mayReload = useHasElapsed(RELOAD_AFTER_MS);
  const isLight = color === 'light';

  return (
    <Box role="status" sx={styles.loadingCenterPadding}>
      {type === 'LoadingPageAnimated' && <Logo />}
      {loadingText && (
        <Typography sx={{ color: isLight ? 'primary.main' : 'supportText' }}>... {loadingText}</Typography>
      )}
      {type === 'LinearProgress' ? (
        <LinearProgress
          aria-label="Loading"
          color="inherit"
          sx={{ width: '100%', color: palette.themeAltTeal }}
        />
      ) : (
        <CircularProgress aria-label="Loading" sx={{ color: palette.themeAltTeal }} />
      )}
      {mayHint && firebaseConnectionSpeed === 'low' && (
        <Typography sx={[styles.textErrorCenterPadding, isLight && { color: 'primary.main' }]}>
          <WifiOffIcon color="error" sx={styles.inlineIconLeft} />
          Checking internet!
        </Typography>
      )}
      {mayReload && allowRefresh && (
        <ReloadButton before={type === 'CircularProgress' ? undefined : refreshAction} />
      )}
    </Box>
  );
}

/**
 * Chooses between an empty square, the brand's logo and the animated one. The square has the
 * logo's width and margin, so the texts below move little when the picture arrives.
 */
function Logo() {
  const { programLogo = '' } = useBrand();
  const { styles } = useTheme();
  const awaitsBrand = useBrandPending();
  // A missing logo becomes an empty text of length 0 and counts as unbranded; so does any text of
  // up to 5 characters.
  const isBranded = programLogo.length > 5;
  const sx = { ...styles.logo, maxWidth: 100, marginTop: '30px' };
  // A brand's people are not to see the product's logo first.
  if (awaitsBrand && !isBranded) return <Box sx={{ ...sx, aspectRatio: 1 }} />;
  return (
    <OutsidePicture
      src={isBranded ? programLogo : undefined}
      fallback={animatedLogo}
      alt={isBranded ? 'Orvana' : 'AI Coaching with Velmo'}
      sx={sx}
    />
  );
}
