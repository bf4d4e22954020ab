/*
 * Posts a sentence and a persona to the speech function with the user's token, and returns the
 * audio.
 */
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { serviceAddresses } from '@/core/settings';
import type { Persona } from './personas';

/** A sentence as mp3, from the speech function. */
export async function fetchSpeech(
  gateway: FirebaseGateway,
  text: string,
  voice: Persona,
  signal?: AbortSignal,
) {
  const token = await gateway.auth.currentUser?.getIdToken();
  const response = await fetch(serviceAddresses(gateway.localCloud).speech, {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: `Bearer ${token}` },
    body: JSON.stringify({ text, voice }),
    signal,
  });
  // `fetch` rejects only when no response comes, so a refusal such as 401 has to be turned into an
  // error here.
  if (!response.ok) throw new Error(`The speech function answered ${response.status}`);
  return response.blob();
}
