/**
 * Plugins that the phone shell brings, with as much of their interface as the app uses.
 * Load this file by `import()`, in the phone flavour only.
 */
import { registerPlugin } from '@capacitor/core';
import type { SocialPlugins } from './socialPlugins';

export const Analytics = registerPlugin<{
  logEvent(event: { name: string; params: Record<string, string> }): Promise<void>;
}>('FirebaseAnalytics');

export const Messaging = registerPlugin<{
  /** `forceShow` shows notifications also while the app is in the foreground. */
  requestPermissions(options: { forceShow: boolean }): Promise<{ receive: string }>;
  getToken(): Promise<{ token: string }>;
  deleteToken(): Promise<void>;
}>('FirebaseMessaging');

export const GoogleSignIn = registerPlugin<SocialPlugins['google']>('GoogleSignIn');

export const FacebookSignIn = registerPlugin<SocialPlugins['facebook']>('FacebookSignIn');

export const Badge = registerPlugin<{ set(options: { count: number }): Promise<void> }>('Badge');

export const NavigationBar = registerPlugin<{
  setNavigationBarColor(options: { color: string; darkButtons: boolean }): Promise<void>;
}>('NavigationBar');

export const SpeechRecognition = registerPlugin<{
  available(): Promise<{ available: boolean }>;
  checkPermissions(): Promise<{ speechRecognition: string }>;
  requestPermissions(): Promise<{ speechRecognition: string }>;
  start(options: { language: string; partialResults: boolean; popup: boolean }): Promise<void>;
  stop(): Promise<void>;
  addListener(
    event: 'partialResults' | 'listeningState',
    listener: (event: { matches?: string[]; status?: 'started' | 'stopped' }) => void,
  ): Promise<unknown>;
}>('SpeechRecognition');

export const AppRate = registerPlugin<{
  setPreferences(preferences: object): Promise<void>;
  /** Settles when the person has answered. */
  promptForRating(options: { immediately: boolean }): Promise<{ negativeFeedback?: boolean }>;
}>('AppRate');

/** The keychain or key store. `get` fails for a key that it does not hold. */
export const SecureStorage = registerPlugin<{
  set(entry: { key: string; value: string }): Promise<unknown>;
  get(entry: { key: string }): Promise<{ value: string }>;
  remove(entry: { key: string }): Promise<unknown>;
}>('SecureStoragePlugin');
