/*
 * Repaints the bars in an effect whenever the connection state, the option or the theme's palette
 * changes.
 */
import { useTheme } from '@mui/material/styles';
import { useEffect } from 'react';
import { setNavigationBar, setStatusBar } from '@/core/platform/phone/statusBar';

/** Colours the phone's own bars like the page between them. */
export function useSystemBars(isConnectionLost: boolean, coloursNavigationBar: boolean): void {
  const { palette } = useTheme();

  useEffect(() => {
    // Returning here leaves the navigation bar in whatever colour it last had.
    if (isConnectionLost) {
      setStatusBar(palette.themeAltLoading);
      return;
    }
    setStatusBar(palette.backPrimary);
    if (coloursNavigationBar) setNavigationBar(palette.backTertiary);
  }, [isConnectionLost, coloursNavigationBar, palette]);
}
