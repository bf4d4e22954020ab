import { answerSpeechRequest } from '@cloud/speech/answerSpeechRequest';
import type { Recording, SpeechServices } from '@cloud/speech/speak';
import { readJson } from '../http/body';
import type { Routes } from '../http/router';
import { hum } from './hum';

/** The speech function, with a hum for a voice and its cache in memory. */
export function speechRoutes(isValidIdToken: (token: string) => boolean): Routes {
  const cache = new Map<string, Recording>();
  const services: SpeechServices = {
    synthesize: async (text, voiceId) => hum(text, voiceId),
    load: async (key) => cache.get(key),
    store: async (key, recording) => void cache.set(key, recording),
  };

  return {
    'POST /speech': async ({ request }) => {
      const asked = { authorization: request.headers.authorization, body: await readJson(request) };
      const { status, type, body } = await answerSpeechRequest(asked, services, isValidIdToken);
      return { status, body, headers: { 'content-type': type } };
    },
  };
}
