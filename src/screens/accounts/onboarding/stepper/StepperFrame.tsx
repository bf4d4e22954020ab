import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { Link } from 'react-router';
import type { Live } from '@/core/data/live/useLive';
import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import { RECONNECTING_TEXT } from '@/core/platform/connection/connectionTexts';
import { useConnection } from '@/core/platform/connection/useConnection';
import { setStatusBar } from '@/core/platform/phone/statusBar';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { ROUTES, type RoutePath } from '@/core/routes';
import { animatedLogo, logoImage } from '@/core/widgets/media';
import { BrandLogo } from '@/core/widgets/pictures/BrandLogo';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { authPageStyles } from '@/screens/accounts/pages/authPageStyles';
import { type Backdrop, useGround } from '@/screens/accounts/pages/useGround';
import { PageHeadings } from './PageHeadings';

interface Props {
  pages: Live<OnboardingPageRecord[]>;
  step: number;
  /** What the headings call the person. */
  name: string;
  logoLeadsTo?: RoutePath;
  backdrop?: Backdrop;
  /** In place of the logo and the headings. It is told which page is in sight, if any. */
  header?(page?: OnboardingPageRecord): ReactNode;
  /** Where the series ends. It is offered at once when there is no page, unless there is something else to say. */
  end: RoutePath;
  empty?: ReactNode;
  /** The bar and the pages. They stay mounted, out of sight, while the connection is lost. */
  children: ReactNode;
}

/** The screen around a series of pages: the logo, the headings of the current page, and the faces of waiting. */
export function StepperFrame(props: Props) {
  const { pages, step, name, logoLeadsTo = ROUTES.HOME, backdrop, header, end, empty, children } = props;
  const theme = useTheme();
  const ground = useGround(backdrop);
  const isMobile = useIsMobile();
  const { card, sheet } = authPageStyles(theme);
  const { state, speed } = useConnection();
  const hasNetwork = useSyncExternalStore(followNetwork, () => navigator.onLine);
  useEffect(() => setStatusBar(theme.palette.themeAltLoading), [theme]);

  const isLost = state === 'lost';
  const status = isLost ? 'loading' : pages.status;
  const page = isLost ? undefined : pages.data[step];

  return (
    <Box {...ground}>
      <Box component="main" sx={[isMobile ? sheet : card, COLUMN, isMobile ? ON_PHONE : ON_DESKTOP]}>
        {header ? header(page) : <LogoHeader page={page} name={name} leadsTo={logoLeadsTo} />}
        {status === 'loading' && <LoadingProgress loadingText="loading" firebaseConnectionSpeed={speed} />}
        {status === 'failed' && <LoadFailure what="These pages" onRetry={pages.retry} />}
        {status === 'ready' &&
          !page &&
          (empty || (
            <Button component={Link} to={end} size="large" sx={{ justifySelf: 'center' }}>
              Let’s start
            </Button>
          ))}
        {pages.data.length > 0 && <Box sx={{ display: isLost ? 'none' : 'contents' }}>{children}</Box>}
        {(isLost || !hasNetwork) && <Typography align="center">{RECONNECTING_TEXT}</Typography>}
      </Box>
    </Box>
  );
}

function LogoHeader({
  page,
  name,
  leadsTo,
}: {
  page?: OnboardingPageRecord;
  name: string;
  leadsTo: RoutePath;
}) {
  return (
    <Box component="header" sx={{ display: 'grid', justifyItems: 'center', gap: 1.5 }}>
      <Link to={leadsTo}>
        <BrandLogo
          fallback={page ? logoImage : animatedLogo}
          alt="AI Coaching Chatbot Journaling"
          sx={LOGO}
        />
      </Link>
      {page && <PageHeadings page={page} name={name} />}
    </Box>
  );
}

const COLUMN = { maxWidth: 500, alignContent: 'start', gap: 2 };
// The headings keep their place at the top, however long a page is.
const ON_PHONE = { marginBottom: 'auto', padding: '0 8px' };
const ON_DESKTOP = { marginTop: 'max(0px, 50dvh - 400px)', marginBottom: 'auto' };
const LOGO = { display: 'block', height: 56, maxWidth: '100%', borderRadius: '12px', objectFit: 'contain' };

function followNetwork(onChange: () => void) {
  const following = new AbortController();
  for (const change of ['online', 'offline'])
    window.addEventListener(change, onChange, { signal: following.signal });
  return () => following.abort();
}
