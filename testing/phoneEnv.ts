/** The settings that a phone app needs beyond those of `.env.example`. The two files need only exist. */
export const PHONE_ENV = {
  PHONE_ANDROID_FIREBASE_FILE: 'package.json',
  PHONE_IOS_FIREBASE_FILE: 'package.json',
  VITE_GOOGLE_WEB_CLIENT_ID: '1-web.apps.googleusercontent.com',
  PHONE_GOOGLE_IOS_CLIENT_ID: '1-ios.apps.googleusercontent.com',
  PHONE_FACEBOOK_APP_ID: '12345',
  PHONE_FACEBOOK_CLIENT_TOKEN: 'client-token',
};
