import IconButton from '@mui/material/IconButton';
import Stack from '@mui/material/Stack';
import { useEffect } from 'react';
import { attempt } from '@/core/platform/attempt';
import { isBrowser } from '@/core/platform/flavour';
import { settings } from '@/core/settings';
import { facebookLogoImage, googleLogoImage } from '@/core/widgets/media';
import type { Entrance } from '../entry/enter';
import { prepareWindows } from '../entry/enterAtProvider';
import { type SocialOptions, signInWithProvider } from '../entry/signInWithProvider';
import { authPageStyles } from '../pages/authPageStyles';
import { Separator } from '../pages/Separator';

const OFFERED = settings.socialProviders;
const LOGOS = { google: googleLogoImage, facebook: facebookLogoImage };
const LABELS = { google: 'Sign in with Google', facebook: 'Sign in with Facebook' };

interface Props extends SocialOptions {
  entrance: Entrance;
  /** The words that part the buttons from what stands above or below them. */
  above?: string;
  below?: string;
}

export function SocialSignInButtons({ entrance, above, below, ...options }: Props) {
  const { gateway } = entrance;
  useEffect(() => {
    if (isBrowser() && OFFERED.length > 0)
      void attempt('prepare the social sign-in', () => prepareWindows(gateway));
  }, [gateway]);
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
