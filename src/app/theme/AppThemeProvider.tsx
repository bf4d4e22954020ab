/*
 * Builds the theme from a branding set and a mode, and puts the baseline and the global styles
 * inside its provider, because `globalStyles` is a function that receives the theme from there.
 * Without props the theme is light and unbranded.
 */
import CssBaseline from '@mui/material/CssBaseline';
import GlobalStyles from '@mui/material/GlobalStyles';
import { ThemeProvider } from '@mui/material/styles';
import type { ReactNode } from 'react';
import type { DefaultSet } from '@/core/data/records/signupCode';
import { appTheme } from './appTheme';
import { globalStyles } from './globalStyles';

interface Props {
  defaultSet?: DefaultSet;
  darkMode?: boolean;
  children: ReactNode;
}

/** Hands the theme to everything inside, and paints the page with it. */
export function AppThemeProvider({ defaultSet = {}, darkMode = false, children }: Props) {
  return (
    <ThemeProvider theme={appTheme(defaultSet, darkMode)}>
      <CssBaseline enableColorScheme />
      <GlobalStyles styles={globalStyles} />
      {children}
    </ThemeProvider>
  );
}
