import { beforeEach, vi } from 'vitest';
import { PLUGIN_HEADERS } from './phonePlugins';

/** Runs a file's tests in the phone flavour, on the bridge that the Android shell puts into the page. */
export function phoneShell() {
  const shell = {
    /**
     * What the plugins answer, by "Plugin.method": a result, an error, or a function that makes one from the call's
     * options. Any other call fails.
     */
    answers: {} as Record<string, object | undefined>,
    /** Every call so far, as "Plugin.method". */
    calls: [] as string[],
    /** The options of the latest call, by "Plugin.method". */
    asked: {} as Record<string, unknown>,
    listeners: {} as Record<string, (event: object) => void>,
  };

  const bridge = {
    PluginHeaders: PLUGIN_HEADERS,
    async nativePromise(plugin: string, method: string, options?: object) {
      const call = `${plugin}.${method}`;
      shell.calls.push(call);
      shell.asked[call] = options;
      const given = shell.answers[call] ?? new Error('not implemented');
      const answer = typeof given === 'function' ? given(options) : given;
      if (answer instanceof Error) throw answer;
      return answer;
    },
    nativeCallback(_plugin: string, _method: string, options: { eventName: string }, listener: () => void) {
      shell.listeners[options.eventName] = listener;
    },
  };

  beforeEach(() => {
    vi.stubGlobal('androidBridge', {});
    vi.stubGlobal('Capacitor', bridge);
    vi.stubEnv('DEVICE_PLATFORM', 'PHONE');
    Object.assign(shell, { answers: {}, calls: [], asked: {} });
  });
  return shell;
}
