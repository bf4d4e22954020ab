/** The same sources build a web app and the bundle for the phone's web view; `DEVICE_PLATFORM` chooses. */
export const isBrowser = (): boolean => import.meta.env.DEVICE_PLATFORM === 'BROWSER';
