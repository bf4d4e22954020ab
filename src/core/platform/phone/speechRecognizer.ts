import { isBrowser } from '../flavour';
import { phoneInfo } from './phoneInfo';

interface Hearing {
  /** All that was understood so far in this run, in its likeliest reading. */
  onPhrase(phrase: string): void;
  /** It has stopped listening. */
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
let isRunning = false;
/** Hears of the end of the run that goes on. */
let noteEnd: (() => void) | undefined;

const plugin = () => import('@capgo/capacitor-speech-recognition');

/** The phone's speech recognition; nothing in a browser. Fails where the shell lacks the plugin. */
export async function speechRecognizer(): Promise<SpeechRecognizer | undefined> {
  if (isBrowser()) return undefined;
  const { SpeechRecognition } = await plugin();
  // Some phones answer "not available" and recognise all the same: only a missing answer counts.
  await SpeechRecognition.available();
  const phone = await phoneInfo().catch(() => undefined);

  const recognizer: SpeechRecognizer = {
    needsStop: phone?.platform === 'iOS',
    hasPermission: async () => (await SpeechRecognition.checkPermissions()).speechRecognition === 'granted',
    requestPermission: async () =>
      (await SpeechRecognition.requestPermissions()).speechRecognition === 'granted',
    async start(hearing) {
      subscribed ??= subscribe();
      await subscribed;
      await endRun();
      listening = { owner: recognizer, hearing };
      await SpeechRecognition.start({ language: 'en-US', partialResults: true, popup: false });
    },
    stop: () => SpeechRecognition.stop(),
    release() {
      if (listening?.owner === recognizer) listening = undefined;
    },
  };
  return recognizer;
}

async function subscribe() {
  const { SpeechRecognition } = await plugin();
  await SpeechRecognition.addListener('partialResults', ({ matches }) =>
    listening?.hearing.onPhrase(matches?.[0] ?? ''),
  );
  await SpeechRecognition.addListener('listeningState', ({ state }) => {
    isRunning = state !== 'stopped';
    if (isRunning) return;
    noteEnd?.();
    listening?.hearing.onEnd();
  });
}

/** The plugin refuses to start while a run goes on, as one may long after the button has come to rest. */
async function endRun() {
  if (!isRunning) return;
  // Its last words would join the text once more.
  listening = undefined;
  const end = new Promise<void>((resolve) => {
    noteEnd = resolve;
  });
  const { SpeechRecognition } = await plugin();
  await SpeechRecognition.stop();
  await end;
}
