import { sayingWhy } from '@/core/data/errors/sayingWhy';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { deleteField, set, update } from '@/core/data/gateway/database';

const SPACING_MS = 20_000;

/** With `reset` the item also becomes active, and loses the date of its last analysis. */
export function startAITagging(gateway: FirebaseGateway, contentId: string, reset = false) {
  const trigger = gateway.taggerTrigger(contentId);
  // Single writes, since only the change to true starts the tagger. They leave the device in order.
  const writes = [
    reset && update(gateway.content(contentId), { active: true, analyzedDate: deleteField() }),
    set(trigger, { triggerStartSearch: false }),
    set(trigger, { triggerStartSearch: true }),
  ];
  return sayingWhy('The AI curation was not started.', Promise.all(writes));
}

/** Starts one item after the other, to spare the tagger. It ends with the last start, and outlives its screen. */
export async function startInTurn(contentIds: string[], start: (contentId: string) => void) {
  for (const [place, id] of contentIds.entries()) {
    if (place > 0) await new Promise((resolve) => setTimeout(resolve, SPACING_MS));
    start(id);
  }
}
