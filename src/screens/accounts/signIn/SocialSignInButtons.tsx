import IconButton from '@mui/material/IconButton';
import Stack from '@mui/material/Stack';
import { facebookLogoImage, googleLogoImage } from '@/core/widgets/media';
import type { Entrance } from '../entry/enter';
import { type SocialOptions, signInWithProvider } from '../entry/signInWithProvider';
import { authPageStyles } from '../pages/authPageStyles';

const PROVIDERS = [
  { provider: 'google', logo: googleLogoImage, label: 'Sign in with Google' },
  { provider: 'facebook', logo: facebookLogoImage, label: 'Sign in with Facebook' },
] as const;

export function SocialSignInButtons({ entrance, ...options }: SocialOptions & { entrance: Entrance }) {
  return (
    <Stack direction="row" sx={{ justifyContent: 'center', gap: 2 }}>
      {PROVIDERS.map(({ provider, logo, label }) => (
        <IconButton
          key={provider}
          sx={(theme) => authPageStyles(theme).socialButton}
          onClick={() => signInWithProvider(entrance, provider, options)}
        >
          <img src={logo} alt={label} />
        </IconButton>
      ))}
    </Stack>
  );
}
