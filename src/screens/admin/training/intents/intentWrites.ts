/*
 * Holds the writes that the intent editor makes beyond plain field edits. During a check,
 * moveAside takes examples out of their list and marks the intent as not clean, and storeAccuracy
 * then decides on `clean` from the new figure and the stored lists. copyIntentText is separate and
 * spreads descriptive fields to related intents.
 */
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import {
  arrayRemove,
  arrayUnion,
  batch,
  deleteField,
  getAll,
  query,
  serverTimestamp,
  transaction,
  update,
  type WithId,
  where,
} from '@/core/data/gateway/database';
import type { IntentRecord } from '@/core/data/records/training';
import { correspondingIntents } from '@/features/conversation/vocabulary/intentName';
import type { TenseList } from '@/features/conversation/vocabulary/tenses';

type Intent = WithId<IntentRecord>;

/**
 * The values are field names of the record, and moveAside uses them directly as keys of its
 * update.
 */
export type IntentList = TenseList | 'examplesAuto' | 'examplesLow' | 'examplesFalse';

/**
 * Maps a check's verdict to the list that takes the example.
 */
export const LIST_ASIDE = { low: 'examplesLow', false: 'examplesFalse' } as const;

/**
 * The figure has to exceed this: 0.71 passes, 0.70 does not.
 */
const CLEAN_ABOVE = 0.7;

/** The record is read anew, since the check that ends here may just have moved examples aside. */
export function storeAccuracy(gateway: FirebaseGateway, id: string, list: TenseList, figure: string) {
  const ref = gateway.agentIntent(id);
  return transaction(gateway, async (steps) => {
    const { examplesFalse, examplesBad } = (await steps.get(ref)) ?? {};
    // The dotted keys change single entries of `accuracy`, so figures of the other tenses stay.
    // The figure is stored as text and converted just for the comparison. Low examples do not
    // stand against `clean`, while false and bad ones do.
    steps.update(ref, {
      [`accuracy.${list}`]: figure,
      'accuracy.updatedAt': serverTimestamp(),
      clean: Number(figure) > CLEAN_ABOVE && !examplesFalse?.length && !examplesBad?.length,
    });
  });
}

export function moveAside(
  gateway: FirebaseGateway,
  id: string,
  text: string,
  from: IntentList,
  to: IntentList,
) {
  // Both lists change in one update, so the example cannot get lost between them, and arrayUnion
  // adds no duplicate. The two lists must differ: with equal names the second key would replace
  // the first.
  return update(gateway.agentIntent(id), { [from]: arrayRemove(text), [to]: arrayUnion(text), clean: false });
}

const COPIED_FIELDS = ['intentText', 'intentTitle', 'category', 'qualities'] as const;

/** Hands text, title, program and modules on to the active intents of the same path. Gives how many have changed. */
export async function copyIntentText(gateway: FirebaseGateway, source: Intent, overwrite: boolean) {
  const names = correspondingIntents(source.intent);
  // Firestore refuses an `in` condition with an empty list.
  if (names.length === 0) return 0;
  const others = await getAll(
    query(gateway.agentIntentClasses(), where('intent', 'in', names), where('active', '==', true)),
  );
  const copies = others.flatMap((other) => {
    // Without overwrite, a field is copied if the other intent has none and the source has one.
    const fields = COPIED_FIELDS.filter((field) => overwrite || (!other[field] && source[field]));
    // Under overwrite the source may lack a field. It is then deleted from the other intent, which
    // makes the two agree.
    const changes = Object.fromEntries(fields.map((field) => [field, source[field] ?? deleteField()]));
    // An intent with nothing to change is neither written nor counted.
    return fields.length > 0 ? [{ id: other.id, changes }] : [];
  });
  await batch(gateway, (writes) => {
    for (const { id, changes } of copies) writes.update(gateway.agentIntent(id), changes);
  });
  return copies.length;
}
