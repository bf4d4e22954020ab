import { useEffect } from 'react';
import type { Speech } from '../speech/createSpeech';

/** The voice ends with the view that started it, and when that view loses the word. */
export function useSilenceOnLeave(speech: Speech | undefined) {
  useEffect(() => speech?.cancel, [speech]);
}
