import { attemptOnPhone } from './attempt';

/** The shade of the text and icons on a bar. */
type Content = 'light' | 'dark';

/** Colours the phone's status bar and keeps it from covering the page. */
export function setStatusBar(color: string, content: Content): void {
  void attemptOnPhone('colour the status bar', async () => {
    const { StatusBar, Style } = await import('@capacitor/status-bar');
    await Promise.all([
      StatusBar.setOverlaysWebView({ overlay: false }),
      StatusBar.setBackgroundColor({ color }),
      // The plugin names a style after the ground that it suits.
      StatusBar.setStyle({ style: content === 'light' ? Style.Dark : Style.Light }),
    ]);
  });
}

/** Colours the system's own bar at the bottom of the phone. */
export function setNavigationBar(color: string, content: Content = 'light'): void {
  void attemptOnPhone('colour the navigation bar', async () => {
    const { NavigationBar } = await import('./phonePlugins');
    await NavigationBar.setNavigationBarColor({ color, darkButtons: content === 'dark' });
  });
}
