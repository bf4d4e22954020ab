/*
 * Builds the list of plugin headers by which the simulated phone bridge in `phoneShell` makes its
 * plugins known. The interface ties each plugin name to its type, the table picks methods from
 * that type, and the last step flattens the table into one header per plugin. All the imports are
 * types, so loading this runs no plugin code.
 */
import type { AppPlugin } from '@capacitor/app';
import type { BrowserPlugin } from '@capacitor/browser';
import type { DevicePlugin } from '@capacitor/device';
import type { LocalNotificationsPlugin } from '@capacitor/local-notifications';
import type { StatusBarPlugin } from '@capacitor/status-bar';
import type { FirebaseAnalyticsPlugin } from '@capacitor-firebase/analytics';
import type { FirebaseMessagingPlugin } from '@capacitor-firebase/messaging';
import type { CapgoInAppReviewPlugin } from '@capgo/capacitor-in-app-review';
import type { NavigationBarPlugin } from '@capgo/capacitor-navigation-bar';
import type { SocialLoginPlugin } from '@capgo/capacitor-social-login';
import type { SpeechRecognitionPlugin } from '@capgo/capacitor-speech-recognition';
import type { SecureStoragePluginPlugin } from 'capacitor-secure-storage-plugin';

/**
 * The keys are the names that go over the bridge, so `phoneShell` records a call as
 * "Device.getInfo", for example. A key added here also needs a row in `METHODS`, or the type check
 * fails.
 */
interface Plugins {
  App: AppPlugin;
  Browser: BrowserPlugin;
  CapgoInAppReview: CapgoInAppReviewPlugin;
  Device: DevicePlugin;
  FirebaseAnalytics: FirebaseAnalyticsPlugin;
  FirebaseMessaging: FirebaseMessagingPlugin;
  LocalNotifications: LocalNotificationsPlugin;
  NavigationBar: NavigationBarPlugin;
  SecureStoragePlugin: SecureStoragePluginPlugin;
  SocialLogin: SocialLoginPlugin;
  SpeechRecognition: SpeechRecognitionPlugin;
  StatusBar: StatusBarPlugin;
}

/**
 * A name that the plugin's type lacks fails the type check, but a method left out of a row does
 * not. Capacitor sends methods marked "promise" to `nativePromise` and `addListener`, marked
 * "callback", to `nativeCallback`.
 */
const METHODS: { [Name in keyof Plugins]: (keyof Plugins[Name])[] } = {
  App: ['getInfo', 'getLaunchUrl', 'addListener', 'minimizeApp'],
  Browser: ['open'],
  CapgoInAppReview: ['requestReview'],
  Device: ['getInfo'],
  FirebaseAnalytics: ['logEvent', 'setCurrentScreen'],
  FirebaseMessaging: ['requestPermissions', 'getToken', 'deleteToken', 'addListener'],
  LocalNotifications: ['schedule'],
  NavigationBar: ['setNavigationBarColor'],
  SecureStoragePlugin: ['get', 'set', 'remove'],
  SocialLogin: ['initialize', 'login', 'logout'],
  SpeechRecognition: ['available', 'checkPermissions', 'requestPermissions', 'start', 'stop', 'addListener'],
  StatusBar: ['setOverlaysWebView', 'setBackgroundColor', 'setStyle'],
};

/** How a phone's shell announces its plugins to the page. */
export const PLUGIN_HEADERS = Object.entries(METHODS).map(([name, methods]) => ({
  name,
  methods: methods.map((name) => ({ name, rtype: name === 'addListener' ? 'callback' : 'promise' })),
}));
