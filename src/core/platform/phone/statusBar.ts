import { getContrastRatio } from '@mui/material/styles';
import { attemptOnPhone } from '../attempt';

/** A brand may give a bar any colour, so the shade of its clock and buttons follows from that. */
const isDark = (color: string) => getContrastRatio(color, '#FFFFFF') >= getContrastRatio(color, '#000000');

/** Colours the phone's status bar and keeps it from covering the page. */
export function setStatusBar(color: string): void {
  void attemptOnPhone('colour the status bar', async () => {
    const { StatusBar, Style } = await import('@capacitor/status-bar');
    await Promise.all([
      StatusBar.setOverlaysWebView({ overlay: false }),
      StatusBar.setBackgroundColor({ color }),
      // The plugin names a style after the ground that it suits.
      StatusBar.setStyle({ style: isDark(color) ? Style.Dark : Style.Light }),
    ]);
  });
}

/** Colours the system's own bar at the bottom of the phone. */
export function setNavigationBar(color: string): void {
  void attemptOnPhone('colour the navigation bar', async () => {
    const { NavigationBar } = await import('./phonePlugins');
    await NavigationBar.setNavigationBarColor({ color, darkButtons: !isDark(color) });
  });
}
