import type { Ref } from 'react';
import type { LAYOUT } from './measures';
import type { AppThemeStyles } from './styles/namedStyles';
import type { AppColors } from './themePalette';

type Layout = typeof LAYOUT;

// Teaches the control kit's types the app's own entries, for every file of the project.
declare module '@mui/material/styles' {
  interface Palette extends AppColors {}
  interface PaletteOptions extends Partial<AppColors> {}
  interface TypeText {
    link: string;
  }
  interface Theme extends Layout {
    styles: AppThemeStyles;
  }
  interface ThemeOptions extends Partial<Layout> {
    styles?: AppThemeStyles;
  }
}

declare module '@mui/material/InputBase' {
  interface InputBaseComponentsPropsOverrides {
    ref?: Ref<HTMLElement>;
  }
}
