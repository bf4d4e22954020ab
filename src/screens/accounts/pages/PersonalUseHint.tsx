import Box from '@mui/material/Box';
import Link from '@mui/material/Link';
import { isBrowser } from '@/core/platform/flavour';
import { ROUTES } from '@/core/routes';
import { settings } from '@/core/settings';

/** In a browser the user app lives on the first main host, under the scheme and port of this page. */
function userAppAddress() {
  if (!isBrowser()) return `#${ROUTES.HOME}`;
  const [hostname] = settings.mainHosts;
  return Object.assign(new URL(location.origin), { hostname }).href;
}

/** For somebody who has strayed onto a page for coaches. `here` leads to the user app, or to its sign-up. */
export function PersonalUseHint({ to }: { to: 'userApp' | 'signUp' }) {
  return (
    <Box component="p" sx={{ margin: '12px 0 0', typography: 'body1', color: 'mutedText' }}>
      Or click{' '}
      <Link href={to === 'userApp' ? userAppAddress() : `#${ROUTES.SIGN_UP}`} underline="always">
        here
      </Link>{' '}
      if you want to use Velmo only for yourself!
    </Box>
  );
}
