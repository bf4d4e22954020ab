import { LAYOUT, PAGE_PADDING, RADIUS, safe } from '../measures';
import type { AppPalette } from '../themePalette';

/** The frames of sign-in, welcome and onboarding. The welcome frames are light by day and dark by night. */
export function welcomeStyles(palette: AppPalette, hour: number) {
  const isDay = hour >= 9 && hour <= 17;
  const welcome = isDay
    ? { background: 'rgba(241,240,238,.7)', color: palette.black }
    : { background: 'rgba(63,66,87,.9)', color: '#FEFFEE' };
  const onboard = { backgroundColor: palette.backPaper, color: palette.paperText };
  const mobile = { maxWidth: LAYOUT.maxWidthDialog, margin: '0 auto', borderRadius: 0 };
  const desktop = { ...mobile, margin: '2% auto', borderRadius: RADIUS };
  const login = {
    display: 'grid',
    alignContent: 'space-between',
    maxWidth: LAYOUT.maxWidthDialog,
    minHeight: `calc(100dvh - ${safe('top', 60)} - ${safe('bottom')})`,
    marginInline: 'auto',
    paddingBottom: safe('bottom', 20),
    borderRadius: RADIUS,
    background: `linear-gradient(230deg, ${palette.backPaper}77 0%, ${palette.backPaper} 66%)`,
    color: palette.paperText,
  };

  return {
    WelcomeLogin: login,
    WelcomeLoginDT: { ...login, paddingInline: PAGE_PADDING },
    WelcomeDesktop: { ...desktop, ...welcome },
    WelcomeMobile: { ...mobile, ...welcome },
    /** Whether the two welcome frames are in their light form. */
    buttonTextDark: isDay,
    OnboardDesktop: { ...desktop, ...onboard, opacity: 0.96 },
    OnboardMobile: { ...mobile, ...onboard },
  } as const;
}
