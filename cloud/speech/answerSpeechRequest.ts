import { type Mp3, type SpeechServices, speak, speechTextOf } from './speak.ts';
import { VOICES } from './voices.ts';

const LONGEST_SPOKEN = 399;

export interface SpeechRequest {
  /** The header "Authorization". */
  authorization: string | undefined;
  /** Should be `{ text, voice }`. */
  body: unknown;
}

interface SpeechAnswer {
  status: number;
  type: string;
  body: Mp3 | string;
}

const refusal = (status: number, body: string): SpeechAnswer => ({ status, type: 'text/plain', body });

/** The whole speech function, apart from where it runs. */
export async function answerSpeechRequest(
  { authorization = '', body }: SpeechRequest,
  services: SpeechServices,
  isValidIdToken: (token: string) => boolean | Promise<boolean>,
): Promise<SpeechAnswer> {
  const token = /^Bearer (.+)$/i.exec(authorization)?.[1];
  if (!token || !(await isValidIdToken(token))) return refusal(401, 'Sign in first.');

  const { text, voice: persona }: Record<string, unknown> = Object(body);
  const voice = typeof persona === 'string' && VOICES.get(persona);
  if (!voice) return refusal(400, 'There is no such voice.');
  if (typeof text !== 'string' || text.length > LONGEST_SPOKEN || speechTextOf(text).length < 2) {
    return refusal(400, `The text needs 2 to ${LONGEST_SPOKEN} characters that can be spoken.`);
  }

  try {
    return { status: 200, type: 'audio/mp3', body: await speak(services, text, voice) };
  } catch (error) {
    console.error('err synthesizeSpeech', error);
    return refusal(502, 'The speech service failed.');
  }
}
