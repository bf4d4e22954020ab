/*
 * Derives the styles of the account pages from the theme. Two bases carry them: `bare` fills the
 * window and centres its content, and `column` sizes the box inside it. The root variants add a
 * background to `bare`, while `card` and `sheet` dress `column` for a picture behind it or for a
 * phone.
 */
import { alpha, type Theme } from '@mui/material/styles';
import { cssUrl } from '@/core/data/storedText';
import { backgroundlogin_velmo3, bluerunningtrack3, loginBackground } from '@/core/widgets/media';

/**
 * Used twice and has to agree: as the column's minimum height, and halved in rootGrowing. In a
 * window 1000px high, 500 - 380 leaves 120px on top, just where a centred column of 760px would
 * begin.
 */
const COLUMN_HEIGHT = 760;

const picture = (address: string) => `${cssUrl(address)} center / cover fixed`;

export function authPageStyles({ palette, styles }: Theme) {
  const bare = {
    display: 'flex',
    flexDirection: 'column',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2.5,
    minHeight: '100dvh',
    padding: 'calc(20px + env(safe-area-inset-top)) 12px calc(20px + env(safe-area-inset-bottom))',
  } as const;
  // The theme's own style comes first so that the values here win. The minimum height is 760px in
  // a window of 900px, but 560px in one of 600px, where the 40px match the root's padding above
  // and below.
  const column = {
    ...styles.WelcomeLogin,
    position: 'relative',
    gridTemplateColumns: 'minmax(0, 1fr)',
    gap: 2.5,
    width: '100%',
    minHeight: `min(${COLUMN_HEIGHT}px, calc(100dvh - 40px))`,
    margin: 0,
    padding: { xs: '24px 20px 16px', sm: '32px 44px 20px' },
  } as const;

  // A theme whose two blues differ gets a fade of its own colours; with equal blues the picture is
  // used.
  const hasOwnAccent = palette.themeAltBlue !== palette.themeBlue;
  const accentFade = `linear-gradient(-20deg, ${palette.themeAltBlue}, ${palette.themeAltLightGrey})`;

  return {
    rootAnimated: bare,
    root: { ...bare, background: hasOwnAccent ? accentFade : picture(bluerunningtrack3) },
    rootWelcome: { ...bare, background: picture(loginBackground) },
    rootSignupCoach: { ...bare, background: picture(backgroundlogin_velmo3) },
    /** The column begins where a centred one would, and grows downward only. */
    rootGrowing: {
      justifyContent: 'start',
      paddingTop: `max(20px + env(safe-area-inset-top), 50dvh - ${COLUMN_HEIGHT / 2}px)`,
    },
    /** Frosted, so that text stays readable whatever part of the picture lies behind it. */
    card: {
      ...column,
      backgroundColor: alpha(palette.backPaper, 0.8),
      backdropFilter: 'blur(18px)',
      boxShadow: 8,
    },
    /** On a phone the page itself is the card. */
    sheet: { ...column, background: 'none', color: 'pageText', padding: '4px 8px' },
    socialButton: {
      width: 60,
      height: 60,
      border: `1px solid ${palette.hairline}`,
      '& img': { width: 40, height: 40, borderRadius: '50%' },
    },
  } as const;
}
