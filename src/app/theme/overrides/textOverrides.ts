/*
 * Sets how the kit's text and links look and behave by default. A small table of colour names is
 * turned into style variants, which Typography then applies, so a named colour in a screen
 * resolves to a shade meant for reading.
 */
import type { ThemeOptions } from '@mui/material/styles';
import type { AppPalette } from '../themePalette';

export function textOverrides(palette: AppPalette): ThemeOptions['components'] {
  // Each pair becomes a variant: error turns into { props: { color: 'error' }, style: { color:
  // palette.errorText } }. Names without an entry, such as primary, keep the kit's colour.
  const readableColors = Object.entries({
    secondary: palette.accentText,
    info: palette.supportText,
    error: palette.errorText,
    success: palette.successText,
    warning: palette.warningText,
  }).map(([name, color]) => ({ props: { color: name }, style: { color } }));

  return {
    MuiTypography: {
      defaultProps: {
        // People write in any language, and their words stand among ours.
        dir: 'auto',
        // Subtitles are no headings to a screen reader.
        variantMapping: { subtitle1: 'p', subtitle2: 'p' },
      },
      styleOverrides: {
        root: {
          textWrapStyle: 'pretty',
          // People type words of any length.
          overflowWrap: 'anywhere',
          variants: readableColors,
        },
        gutterBottom: { marginBottom: 8 },
      },
    },
    MuiLink: {
      defaultProps: { color: 'secondary', underline: 'hover' },
      styleOverrides: {
        root: { cursor: 'pointer', fontWeight: 600, '&:active': { color: palette.supportText } },
        button: {
          fontFamily: 'inherit',
          fontSize: 'inherit',
          verticalAlign: 'baseline',
          '&.Mui-focusVisible': { outline: '2px solid var(--focus-ring)' },
        },
      },
    },
  };
}
