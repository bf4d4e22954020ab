import type { CapacitorConfig } from '@capacitor/cli';
import type { PhoneSettings } from './phoneSettings';

/** What both projects need to know of the page and of its plugins. */
export const capacitorConfig = (
  { appId, name, socialProviders }: PhoneSettings,
  isDemo: boolean,
): CapacitorConfig => ({
  appId,
  appName: name,
  webDir: 'www',
  // On Android the shell answers for the whole host of the page, and the local cloud is at "localhost".
  server: isDemo ? { hostname: 'app.localhost', androidScheme: 'http', cleartext: true } : {},
  plugins: {
    FirebaseMessaging: { presentationOptions: ['alert', 'badge', 'sound'] },
    LocalNotifications: { smallIcon: 'ic_notification' },
    SocialLogin: {
      providers: {
        google: socialProviders.includes('google'),
        facebook: socialProviders.includes('facebook'),
        apple: false,
        twitter: false,
      },
    },
    SystemBars: { initialViewportFitValueHint: 'cover' },
  },
  experimental: {
    ios: {
      spm: {
        // Otherwise Xcode takes these packages for Firebase's own, whose folders have the same names.
        packageOptions: {
          '@capacitor-firebase/analytics': { symlink: true },
          '@capacitor-firebase/messaging': { symlink: true },
        },
      },
    },
  },
});
