import { createStore } from 'zustand/vanilla';
import type { SpeechRecognizer } from '@/core/platform/phone/speechRecognizer';
import { mergePhrase } from './mergePhrase';

const LONGEST_SILENCE_MS = 10_000;
const AFTER_PHRASE_MS = 4500;
const AFTER_END_MS = 1500;

interface DictationState {
  access: 'unavailable' | 'needsPermission' | 'granted';
  isListening: boolean;
  /** The latest attempt to listen has failed. */
  hasFailed: boolean;
}

interface DictatedField {
  read(): string;
  write(text: string): void;
}

/** Speaking into one text field. */
export function createDictation(findRecognizer: () => Promise<SpeechRecognizer | undefined>) {
  const state = createStore<DictationState>(() => ({
    access: 'unavailable',
    isListening: false,
    hasFailed: false,
  }));
  let recognizer: SpeechRecognizer | undefined;
  let countdown: ReturnType<typeof setTimeout> | undefined;
  let endsAt = Infinity;
  let isOpen = false;

  async function open() {
    isOpen = true;
    recognizer = await findRecognizer().catch((error) => void console.warn('error speech module', error));
    const isGranted = await recognizer
      ?.hasPermission()
      .catch((error) => void console.warn('error with permission check', error));
    if (isGranted !== undefined) state.setState({ access: isGranted ? 'granted' : 'needsPermission' });
  }

  function finish() {
    clearTimeout(countdown);
    endsAt = Infinity;
    if (state.getState().isListening) stop();
    state.setState({ isListening: false });
  }

  function stop() {
    if (recognizer?.needsStop)
      recognizer.stop().catch((error) => console.warn('failed stop listening', error));
  }

  /** Where the recognizer has to be stopped, each phrase earns more time. Elsewhere the earliest end holds. */
  function finishIn(delay: number) {
    const end = performance.now() + delay;
    if (!recognizer?.needsStop && end > endsAt) return;
    endsAt = end;
    clearTimeout(countdown);
    countdown = setTimeout(finish, delay);
  }

  async function askPermission() {
    const isGranted = await recognizer?.requestPermission().catch(() => false);
    if (!isGranted) console.warn('failed permission request');
    state.setState(isGranted ? { access: 'granted' } : { hasFailed: true });
    return isGranted;
  }

  async function listen(field: DictatedField) {
    if (state.getState().access !== 'granted' && !(await askPermission())) return;
    if (!isOpen || state.getState().isListening) return;
    // The end of an earlier run may be counted still.
    finish();
    state.setState({ isListening: true, hasFailed: false });
    // Each partial result holds the whole phrase so far, so all of them join the same text.
    const base = field.read();
    try {
      await recognizer?.start({
        onPhrase(phrase) {
          field.write(mergePhrase(base, phrase));
          finishIn(AFTER_PHRASE_MS);
        },
        onEnd: () => finishIn(AFTER_END_MS),
      });
      if (isOpen) finishIn(LONGEST_SILENCE_MS);
      else {
        // The field has closed while the phone was getting ready.
        stop();
        recognizer?.release();
      }
    } catch (error) {
      console.warn('error with recognition', error);
      state.setState({ isListening: false, hasFailed: true });
    }
  }

  function close() {
    isOpen = false;
    finish();
    recognizer?.release();
  }

  return { state, open, listen, close, dismissFailure: () => state.setState({ hasFailed: false }) };
}
