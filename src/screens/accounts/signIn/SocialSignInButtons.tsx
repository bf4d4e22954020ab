/*
 * Draws one logo button for each provider in the settings and starts the sign-in with the one that
 * is tapped. Whatever props remain after the entrance and the two separator texts go unchanged to
 * signInWithProvider, so callers can add sign-up data.
 */
import IconButton from '@mui/material/IconButton';
import Stack from '@mui/material/Stack';
import { settings } from '@/core/settings';
import { facebookLogoImage, googleLogoImage } from '@/core/widgets/media';
import type { Entrance } from '../entry/enter';
import { type SocialOptions, signInWithProvider } from '../entry/signInWithProvider';
import { authPageStyles } from '../pages/authPageStyles';
import { Separator } from '../pages/Separator';
import { usePreparedWindows } from './usePreparedWindows';

const OFFERED = settings.socialProviders;
/**
 * Each offered provider needs an entry in both maps, or its button has no picture and no readable
 * name.
 */
const LOGOS = { google: googleLogoImage, facebook: facebookLogoImage };
const LABELS = { google: 'Sign in with Google', facebook: 'Sign in with Facebook' };

interface Props extends SocialOptions {
  entrance: Entrance;
  /** The words that part the buttons from what stands above or below them. */
  above?: string;
  below?: string;
}

export function SocialSignInButtons({ entrance, above, below, ...options }: Props) {
  // Stands above the early return because hooks must run on each render. With no provider offered,
  // the hook's default for isNeeded is false and nothing is prepared.
  usePreparedWindows(entrance.gateway);
  if (OFFERED.length === 0) return null;

  return (
    <>
      {above && <Separator>{above}</Separator>}
      <Stack direction="row" sx={{ justifyContent: 'center', gap: 2 }}>
        {OFFERED.map((provider) => (
          <IconButton
            key={provider}
            sx={(theme) => authPageStyles(theme).socialButton}
            onClick={() => signInWithProvider(entrance, provider, options)}
          >
            <img src={LOGOS[provider]} alt={LABELS[provider]} />
          </IconButton>
        ))}
      </Stack>
      {below && <Separator>{below}</Separator>}
    </>
  );
}
