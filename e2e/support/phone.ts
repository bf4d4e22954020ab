import type { Page } from '@playwright/test';
import { PLUGIN_HEADERS } from '@testing/phonePlugins';

interface Call {
  callbackId: string;
  pluginId: string;
  methodName: string;
  options: { eventName?: string };
}

/** What the page finds as globals. */
declare const askPhone: (call: string) => Promise<string | undefined>;
declare const androidBridge: { onmessage(message: { data: string }): void };

const nameOf = ({ pluginId, methodName }: Call) => `${pluginId}.${methodName}`;

type Outcome = { success: boolean; data?: object; error?: { message: string; code?: string } };

const BRIDGE = 'node_modules/@capacitor/android/capacitor/src/main/assets/native-bridge.js';

/** Runs in the page, and takes the place of the object that Android's web view puts there. */
function connect(headers: typeof PLUGIN_HEADERS) {
  const bridge = {
    onmessage: (_message: { data: string }) => {},
    async postMessage(call: string) {
      const outcome = await askPhone(call);
      if (outcome) bridge.onmessage({ data: outcome });
    },
  };
  Object.assign(window, { androidBridge: bridge, Capacitor: { PluginHeaders: headers } });
}

/** Puts a page on a phone whose plugins say what the test tells them. Everything else is Capacitor's own. */
export async function phoneAround(page: Page) {
  const listeners = new Map<string, string>();
  const calls: Call[] = [];
  const phone = {
    /**
     * By "Plugin.method": a result, an error with its `code`, or a function that gives one. Any other call succeeds
     * without a result.
     */
    answers: {} as Record<string, object | undefined>,
    /** The options of each call of a plugin's method so far. */
    callsOf: (name: string) => calls.filter((call) => nameOf(call) === name).map(({ options }) => options),
    /** Has a plugin report something. */
    tell(event: string, data: object) {
      const message = JSON.stringify({ callbackId: listeners.get(event), success: true, save: true, data });
      return page.evaluate((data) => androidBridge.onmessage({ data }), message);
    },
  };

  function outcomeOf(call: Call): Outcome {
    calls.push(call);
    const given = phone.answers[nameOf(call)];
    const answer = typeof given === 'function' ? given() : given;
    return answer instanceof Error
      ? { success: false, error: { ...answer, message: answer.message } }
      : { success: true, data: answer };
  }

  await page.exposeFunction('askPhone', (text: string) => {
    const call: Call = JSON.parse(text);
    if (call.methodName !== 'addListener') return JSON.stringify({ ...call, ...outcomeOf(call) });
    listeners.set(call.options.eventName ?? '', call.callbackId);
  });
  await page.addInitScript(connect, PLUGIN_HEADERS);
  await page.addInitScript({ path: BRIDGE });
  return phone;
}
