import { getContrastRatio } from '@mui/material/styles';
import { attemptOnPhone } from '../attempt';

/** A brand may give a bar any colour, so the shade of its clock and buttons follows from that. */
const isDark = (color: string) => getContrastRatio(color, '#FFFFFF') >= getContrastRatio(color, '#000000');

const STRIP_ID = 'status-strip';

/** Colours the phone's status bar and keeps it from covering the page. */
export function setStatusBar(color: string): void {
  void attemptOnPhone('colour the status bar', async () => {
    const { StatusBar, Style } = await import('@capacitor/status-bar');
    colourStrip(color);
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
    const { NavigationBar } = await import('@capgo/capacitor-navigation-bar');
    await NavigationBar.setNavigationBarColor({ color, darkButtons: !isDark(color) });
  });
}

/**
 * From Android 15 on the page reaches under the status bar, whose colour is then the page's own. On all other phones
 * the strip has no height.
 */
function colourStrip(backgroundColor: string) {
  const strip = document.getElementById(STRIP_ID) ?? document.body.appendChild(document.createElement('div'));
  strip.id = STRIP_ID;
  Object.assign(strip.style, {
    position: 'fixed',
    inset: '0 0 auto',
    zIndex: 2000,
    height: 'env(safe-area-inset-top)',
    backgroundColor,
  });
}
