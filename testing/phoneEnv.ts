/** The settings of a phone app, over those of `.env.example`. */
export const PHONE_ENV = {
  VITE_MAIN_HOSTS: 'app.example.com',
  VITE_BRANDED_EDITIONS: '{"acme":{"code":"#ACME","url":"acme.example.com"}}',
  PHONE_ANDROID_FIREBASE_FILE: 'testing/firebase/android.json',
  PHONE_IOS_FIREBASE_FILE: 'testing/firebase/apple.plist',
  VITE_GOOGLE_WEB_CLIENT_ID: '1-web.apps.googleusercontent.com',
  PHONE_GOOGLE_IOS_CLIENT_ID: '1-ios.apps.googleusercontent.com',
  PHONE_FACEBOOK_APP_ID: '12345',
  PHONE_FACEBOOK_CLIENT_TOKEN: 'client-token',
};
