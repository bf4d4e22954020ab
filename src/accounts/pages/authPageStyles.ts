/*
 * Makes the styles of the sign-in pages from the theme: three page roots that share one centred
 * layout, a blurred column and a round-picture button.
 */
import type { Theme } from '@mui/material/styles';
import { backgroundlogin_velmo3, bluerunningtrack3 } from '@/core/widgets/media';

const picture = (address: string) => `url("${address}") center / cover fixed`;

export function authPageStyles({ palette, styles }: Theme) {
  // `as const` keeps values such as 'column' as literal types, which style props ask for in place
  // of a plain string.
  const bare = {
    display: 'flex',
    flexDirection: 'column',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2.5,
    minHeight: '100dvh',
    padding: 'calc(20px + env(safe-area-inset-top)) 12px calc(20px + env(safe-area-inset-bottom))',
  } as const;

  // In `column` the theme's WelcomeLogin is spread first, so the entries after it win.
  return {
    rootAnimated: bare,
    root: { ...bare, background: picture(bluerunningtrack3) },
    rootSignupCoach: { ...bare, background: picture(backgroundlogin_velmo3) },
    column: {
      ...styles.WelcomeLogin,
      position: 'relative',
      gridTemplateColumns: 'minmax(0, 1fr)',
      gap: 3,
      width: '100%',
      minHeight: 'min(720px, calc(100dvh - 40px))',
      margin: 0,
      padding: { xs: '28px 20px 20px', sm: '36px 44px 24px' },
      backdropFilter: 'blur(18px)',
    },
    socialButton: {
      width: 60,
      height: 60,
      border: `1px solid ${palette.hairline}`,
      '& img': { width: 40, height: 40, borderRadius: '50%' },
    },
  } as const;
}
