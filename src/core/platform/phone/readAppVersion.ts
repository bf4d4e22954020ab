import { isBrowser } from '../flavour';

/** The version of the installed phone app. Nothing in a browser, or where the plugin is missing. */
export async function readAppVersion(): Promise<string | undefined> {
  if (isBrowser()) return undefined;
  try {
    const { App } = await import('@capacitor/app');
    return (await App.getInfo()).version || undefined;
  } catch {
    return undefined;
  }
}
