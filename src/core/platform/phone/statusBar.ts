import { getContrastRatio } from '@mui/material/styles';
import { attemptOnPhone } from '../attempt';

/** A brand may give a bar any colour, so the shade of its clock and buttons follows from that. */
const isDark = (color: string) => getContrastRatio(color, '#FFFFFF') >= getContrastRatio(color, '#000000');

/** Dialogs, notices and rewards too. */
const ABOVE_ALL = 2000;

/** Colours the phone's status bar and keeps it from covering the page. */
export function setStatusBar(color: string): void {
  void attemptOnPhone('colour the status bar', async () => {
    const { StatusBar, Style } = await import('@capacitor/status-bar');
    colourStrip('top', color);
    await Promise.all([
      StatusBar.setOverlaysWebView({ overlay: false }),
      StatusBar.setBackgroundColor({ color }),
      // The plugin names a style after the ground that it suits.
      StatusBar.setStyle({ style: isDark(color) ? Style.Dark : Style.Light }),
    ]);
  });
}

/** Colours Android's own bar at the bottom of the phone. */
export function setNavigationBar(color: string): void {
  void attemptOnPhone('colour the navigation bar', async () => {
    const { Capacitor } = await import('@capacitor/core');
    if (Capacitor.getPlatform() !== 'android') return;
    colourStrip('bottom', color);
    const { NavigationBar } = await import('@capgo/capacitor-navigation-bar');
    await NavigationBar.setNavigationBarColor({ color, darkButtons: !isDark(color) });
  });
}

/**
 * From Android 15 on the page reaches under the bars, whose colour is then the page's own. On all other phones the
 * strip has no height.
 */
function colourStrip(edge: 'top' | 'bottom', backgroundColor: string) {
  const id = `${edge}-strip`;
  const strip = document.getElementById(id) ?? document.body.appendChild(document.createElement('div'));
  strip.id = id;
  Object.assign(strip.style, {
    position: 'fixed',
    [edge]: 0,
    left: 0,
    right: 0,
    zIndex: ABOVE_ALL,
    height: `env(safe-area-inset-${edge})`,
    backgroundColor,
  });
}
