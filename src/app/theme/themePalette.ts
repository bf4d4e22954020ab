/*
 * Turns the mode and a brand's colours into the palette that the style builders read. Brand
 * colours first fill slots with fallbacks, the slots and the mode then give the grounds, and the
 * text roles are shaded against those grounds, so the steps can't be reordered. The last step maps
 * the result onto the control kit's own roles.
 */
import { blue, orange, red } from '@mui/material/colors';
import { lighten } from '@mui/material/styles';
import { readableColor, textOn } from '@/core/widgets/readableColor';
import type { BrandColors } from './brandColors';

/**
 * Keep these as six-digit hex. Some are joined with a two-digit alpha, as in hairline, where
 * #8E8F91 becomes #8E8F9147, about 28% opaque.
 */
const FIXED = {
  white: '#FEFFFE',
  black: '#38372E',
  themeGold: '#FCD750',
  themeSilver: '#A9B0B8',
  themeBronze: '#C98548',
  themeCoral: '#FF5F6D',
  themePink: '#F48FD0',
  themeTeal: '#39CCCC',
  themeBlue: '#20A5E6',
  themeGrey: '#8E8F91',
  themeRed: '#CC3939',
  themeLightGrey: '#F5F5F6',
  themeNaviGrey: '#F1F0EE',
  themeDarkBlue: '#3F4257',
  themeAlertGreen: '#57A728',
  themeAlertOrange: '#F5A81A',
  themeAlertRed: '#CC3939',
  themeAlertBlue: '#7FC9FF',
  themeNotice: '#FCD730',
  moodMorning: '#C0E9FC',
  moodEvening: '#7394C6',
  moodMorningBar: '#00897B',
};
const NIGHT = '#051313';
const CHARCOAL = '#2f3132';

/** Dark mode keeps its own grounds and takes only the accents of a brand. */
function brandingSlots(darkMode: boolean, brand: BrandColors) {
  // With an empty object, front, back and primary fall back to the fixed colours in dark mode,
  // while info and button are still read from the brand itself.
  const grounds = darkMode ? {} : brand;
  return {
    themeAltTeal: brand.info ?? FIXED.themeTeal,
    themeAltBlue: brand.button ?? FIXED.themeBlue,
    themeAltLightGrey: grounds.front ?? FIXED.themeLightGrey,
    themeAltDarkBlue: grounds.back ?? FIXED.themeDarkBlue,
    // Waiting pages write in white on it.
    themeAltLoading: readableColor(grounds.back ?? FIXED.themeDarkBlue, FIXED.white),
    themeAltNaviGrey: grounds.primary ?? FIXED.themeNaviGrey,
  };
}
type Slots = ReturnType<typeof brandingSlots>;

/**
 * Picks each ground by mode; the Inv entries hold the other mode's ground. Without a brand, light
 * mode has backPrimary #F1F0EE and backPrimaryInv #051313, and dark mode swaps them.
 */
function modeRoles(darkMode: boolean, slots: Slots) {
  return {
    darkMode,
    backPrimary: darkMode ? NIGHT : slots.themeAltNaviGrey,
    backPrimaryInv: darkMode ? slots.themeAltNaviGrey : NIGHT,
    backTertiary: darkMode ? CHARCOAL : slots.themeAltDarkBlue,
    backTertiaryInv: darkMode ? slots.themeAltDarkBlue : CHARCOAL,
    backPaper: darkMode ? CHARCOAL : slots.themeAltLightGrey,
    backPaperSecondary: darkMode ? '#a0a9ac' : '#dddfdd',
    themeText: darkMode ? slots.themeAltLightGrey : FIXED.black,
    themeTextSecondary: darkMode ? FIXED.white : slots.themeAltDarkBlue,
  };
}
type ModeRoles = ReturnType<typeof modeRoles>;

/** The palette's colours, each shaded as far as it takes to be read on its ground, whatever a brand chose. */
function readableRoles(
  slots: Slots,
  { darkMode, themeText, backPrimary, backPaper, backTertiary }: ModeRoles,
) {
  // In the dark, a striped row or one under the pointer is a good deal lighter than its card.
  const tinted = darkMode ? [lighten(backPaper, 0.08)] : [];
  // Passes the page, the card and, in dark mode, the lightened card together, so one shade serves
  // on all of them. Lightening #2f3132 by 0.08 gives about rgb(63, 65, 66). pageText and paperText
  // are checked against a single ground and belong there.
  const onContent = (color: string) => readableColor(color, backPrimary, backPaper, ...tinted);
  return {
    pageText: readableColor(themeText, backPrimary),
    paperText: readableColor(themeText, backPaper),
    subtitleText: onContent(darkMode ? FIXED.white : slots.themeAltDarkBlue),
    accentText: onContent(slots.themeAltBlue),
    supportText: onContent(slots.themeAltTeal),
    mutedText: onContent(darkMode ? '#B4B6B8' : '#626366'),
    errorText: onContent(FIXED.themeRed),
    successText: onContent(FIXED.themeAlertGreen),
    warningText: onContent(FIXED.themeAlertOrange),
    barText: textOn(backTertiary),
    barAccent: readableColor(slots.themeAltTeal, backTertiary),
    onSecondary: textOn(slots.themeAltBlue),
    onSecondaryLight: textOn(slots.themeAltTeal),
    hairline: `${FIXED.themeGrey}47`,
  };
}

/**
 * Later spreads win, so a new key that repeats an earlier name would silently replace it.
 */
function appColors(darkMode: boolean, brand: BrandColors) {
  const slots = brandingSlots(darkMode, brand);
  const roles = modeRoles(darkMode, slots);
  return { ...FIXED, ...slots, ...roles, ...readableRoles(slots, roles), icon: slots.themeAltBlue };
}
export type AppColors = ReturnType<typeof appColors>;

/**
 * Status colours come from the kit's hues and ignore the brand. Text in these colours should use
 * errorText or warningText, which are shaded for the grounds.
 */
const signal = (hue: Record<400 | 600 | 900, string>) => ({
  main: hue[600],
  light: hue[400],
  dark: hue[900],
  contrastText: FIXED.white,
});

/** The app's own colours, and the control kit's roles filled from them. */
export function themePalette(darkMode: boolean, brand: BrandColors) {
  // The kit's roles are added after the app's colours. secondary.main is the button colour as
  // chosen, meant for fills with onSecondary on top, whereas accentText is the same colour shaded
  // for text. primary.main is white and primary.dark is gold, so primary suits grounds under dark
  // text.
  const colors = appColors(darkMode, brand);
  const { white, black, backPrimary, backPaper } = colors;
  return {
    ...colors,
    mode: darkMode ? ('dark' as const) : ('light' as const),
    primary: { main: white, light: colors.themeAltLightGrey, dark: colors.themeGold, contrastText: black },
    secondary: { main: colors.themeAltBlue, light: colors.themeAltTeal, dark: black, contrastText: white },
    info: signal(blue),
    warning: signal(orange),
    error: signal(red),
    text: {
      primary: readableColor(colors.themeText, backPrimary, backPaper),
      secondary: colors.mutedText,
      link: colors.themeAltTeal,
    },
    background: { default: backPrimary, paper: backPaper },
    divider: colors.themeGrey,
  };
}
/**
 * Derived from the return value, so removing or renaming a colour shows up as a type error in the
 * builders that use it.
 */
export type AppPalette = ReturnType<typeof themePalette>;
