import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { arrayUnion, update } from '@/core/data/gateway/database';

/** Labels a content with an intent, whatever its tense. Gives the label. */
export async function addIntentToContent(gateway: FirebaseGateway, contentId: string, intent: string) {
  const label = intent.replace(intent.includes('_past') ? '_past' : '_future', '');
  await update(gateway.content(contentId), { utteranceClass: arrayUnion(label) });
  return label;
}
