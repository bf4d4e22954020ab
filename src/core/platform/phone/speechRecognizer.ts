import { isBrowser } from '../flavour';
import { phoneInfo } from './phoneInfo';

interface Hearing {
  /** All that was understood so far in this run, in its likeliest reading. */
  onPhrase(phrase: string): void;
  /** It has stopped listening. Android does not tell when nobody has spoken. */
  onEnd(): void;
}

export interface SpeechRecognizer {
  /** On iOS it listens until it is stopped; elsewhere it ends by itself. */
  needsStop: boolean;
  hasPermission(): Promise<boolean>;
  requestPermission(): Promise<boolean>;
  /** Takes the place of an earlier run. Fails when recognition cannot be started. */
  start(hearing: Hearing): Promise<void>;
  stop(): Promise<void>;
  /** Nothing more is delivered. */
  release(): void;
}

/** There is one microphone: its words go to whoever started it last. */
let listening: { owner: SpeechRecognizer; hearing: Hearing } | undefined;
let subscribed: Promise<unknown> | undefined;

/** The phone's speech recognition; nothing in a browser. Fails where the shell lacks the plugin. */
export async function speechRecognizer(): Promise<SpeechRecognizer | undefined> {
  if (isBrowser()) return undefined;
  const { SpeechRecognition } = await import('./phonePlugins');
  // Some phones answer "not available" and recognise all the same: only a missing answer counts.
  await SpeechRecognition.available();
  const phone = await phoneInfo().catch(() => undefined);

  const recognizer: SpeechRecognizer = {
    needsStop: phone?.platform === 'iOS',
    hasPermission: async () => (await SpeechRecognition.checkPermissions()).speechRecognition === 'granted',
    requestPermission: async () =>
      (await SpeechRecognition.requestPermissions()).speechRecognition === 'granted',
    async start(hearing) {
      listening = { owner: recognizer, hearing };
      subscribed ??= Promise.all([
        SpeechRecognition.addListener('partialResults', ({ matches }) =>
          listening?.hearing.onPhrase(matches?.[0] ?? ''),
        ),
        SpeechRecognition.addListener(
          'listeningState',
          ({ status }) => status === 'stopped' && listening?.hearing.onEnd(),
        ),
      ]);
      await subscribed;
      await SpeechRecognition.start({ language: 'en-US', partialResults: true, popup: false });
    },
    stop: () => SpeechRecognition.stop(),
    release() {
      if (listening?.owner === recognizer) listening = undefined;
    },
  };
  return recognizer;
}
