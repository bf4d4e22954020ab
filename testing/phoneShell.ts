import { beforeEach, vi } from 'vitest';

const PLUGINS = {
  App: ['getInfo', 'getLaunchUrl', 'addListener', 'minimizeApp'],
  Device: ['getInfo'],
  FirebaseMessaging: ['requestPermissions', 'getToken', 'deleteToken'],
  SpeechRecognition: ['available', 'checkPermissions', 'requestPermissions', 'start', 'stop', 'addListener'],
  StatusBar: ['setOverlaysWebView', 'setBackgroundColor', 'setStyle'],
};

/** Runs a file's tests in the phone flavour, on the bridge that the Android shell puts into the page. */
export function phoneShell() {
  const shell = {
    /** What the plugins answer, by "Plugin.method"; any other call fails. */
    answers: {} as Record<string, object | undefined>,
    /** Every call so far, as "Plugin.method". */
    calls: [] as string[],
    /** The options of the latest call, by "Plugin.method". */
    asked: {} as Record<string, unknown>,
    listeners: {} as Record<string, (event: object) => void>,
  };

  vi.stubGlobal('androidBridge', {});
  vi.stubGlobal('Capacitor', {
    PluginHeaders: Object.entries(PLUGINS).map(([name, methods]) => ({
      name,
      methods: methods.map((name) => ({ name, rtype: name === 'addListener' ? 'callback' : 'promise' })),
    })),
    async nativePromise(plugin: string, method: string, options?: object) {
      const call = `${plugin}.${method}`;
      shell.calls.push(call);
      shell.asked[call] = options;
      return shell.answers[call] ?? Promise.reject(new Error('not implemented'));
    },
    nativeCallback(_plugin: string, _method: string, options: { eventName: string }, listener: () => void) {
      shell.listeners[options.eventName] = listener;
    },
  });

  beforeEach(() => {
    vi.stubEnv('DEVICE_PLATFORM', 'PHONE');
    Object.assign(shell, { answers: {}, calls: [], asked: {} });
  });
  return shell;
}
