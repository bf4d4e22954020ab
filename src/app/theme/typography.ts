import type { TypographyVariantsOptions } from '@mui/material/styles';

const SANS =
  '"Figtree Variable", system-ui, sans-serif, "Apple Color Emoji", "Segoe UI Emoji", "Segoe UI Symbol"';
const SERIF = '"Source Serif 4", Georgia, serif';

export const HEADINGS = {
  // By its height alone, a tall phone would break every title in two.
  h1: { fontSize: 'clamp(1.75rem, min(4.34782vh, 7.4vw), 2.5rem)', fontWeight: 700, lineHeight: 1.15 },
  h2: { fontSize: 'clamp(1.5rem, 3.5326vh, 2rem)', fontWeight: 700, lineHeight: 1.2 },
  h3: { fontSize: '1.6rem', fontFamily: SERIF, fontWeight: 400, lineHeight: 1.25 },
  h4: { fontSize: '1.40625rem', fontWeight: 700, lineHeight: 1.25 },
  h5: { fontSize: '1.171875rem', fontWeight: 700, lineHeight: 1.3 },
  h6: { fontSize: '0.9375rem', fontWeight: 700, lineHeight: 1.4 },
};

const finePrint = { fontSize: '0.6875rem', letterSpacing: '0.33px', lineHeight: 13 / 11 };

/** No variant has a colour: text takes the one that its ground (page, paper, bar, button) has made readable. */
export const typography: TypographyVariantsOptions = {
  fontFamily: SANS,
  ...HEADINGS,
  subtitle1: { fontSize: '1rem', letterSpacing: '-0.05px', lineHeight: 25 / 16 },
  subtitle2: { fontSize: '0.875rem', fontWeight: 400, letterSpacing: '-0.05px', lineHeight: 1.5 },
  body1: { fontSize: '0.875rem', letterSpacing: '-0.05px', lineHeight: 1.5 },
  body2: { fontSize: '0.75rem', letterSpacing: '-0.04px', lineHeight: 1.5 },
  button: { fontSize: '0.875rem', fontWeight: 700, textTransform: 'none' },
  caption: finePrint,
  overline: { ...finePrint, fontWeight: 500, textTransform: 'uppercase' },
};
