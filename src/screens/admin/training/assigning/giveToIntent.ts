import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import {
  arrayRemove,
  arrayUnion,
  batch,
  type DocumentReference,
  getAll,
  query,
  where,
} from '@/core/data/gateway/database';
import { portionsOf } from '@/core/data/gateway/fitList';
import type { Tense } from '@/core/data/records/training';
import { TENSE_FIELDS, TENSE_LISTS, type TenseList } from '@/features/conversation/vocabulary/tenses';
import { trainingId } from '@/features/conversation/vocabulary/trainingId';
import { takenHere } from '../data/holdRows';

export interface IntentKey {
  sentiment: string;
  intent: string;
}

export interface IntentTarget extends IntentKey {
  tense: Tense;
}

/** One list of texts in a record of any kind. */
export interface StoredList {
  ref: DocumentReference<object>;
  field: string;
}

export interface Gift {
  text: string;
  /** In place of the list of the target's tense. */
  list?: TenseList;
  /** The wording under which the text has stood so far, where it has been edited. */
  replaces?: string;
}

export interface Origin {
  /** The list that the texts leave. */
  list?: StoredList;
  /** Records of the training data that go too, whatever their ids. */
  trainingIds?: string[];
}

/** A text stands in these lists of one intent only. Automatic examples are left alone. */
const EXCLUSIVE_LISTS = [...TENSE_LISTS, 'examplesLow', 'examplesFalse'] as const;

export const intentsAt = (gateway: FirebaseGateway, { sentiment, intent, tense }: IntentTarget) =>
  query(
    gateway.agentIntentClasses(),
    where('sentiment', '==', sentiment),
    where('intent', '==', intent),
    where('tenses', 'array-contains', tense),
  );

/** The last gift of each text. */
const lastGifts = new Map<string, Promise<unknown>>();

/**
 * Makes texts examples of an intent. In the same write they leave every other intent, the training data and their
 * origin, so that a refusal loses nothing. `response` joins the intent's responses. Gives the line that tells of it.
 */
export function giveToIntent(...gift: Parameters<typeof give>): Promise<string> {
  const texts = gift[2].map(({ text }) => text.trim());
  // A text that is given twice leaves its first intent only if it has arrived there.
  const given = Promise.allSettled(texts.map((text) => lastGifts.get(text))).then(() => give(...gift));
  for (const text of texts) lastGifts.set(text, given);
  return given;
}

async function give(
  gateway: FirebaseGateway,
  target: IntentTarget,
  offered: Gift[],
  { origin = {}, response = '' }: { origin?: Origin; response?: string } = {},
): Promise<string> {
  const gifts = offered
    .filter(({ text }) => text.trim())
    .map(({ text, list = TENSE_FIELDS[target.tense].examples, replaces = text }) => ({
      text,
      list,
      replaces,
    }));
  const last = gifts.at(-1);
  if (!last) throw new Error('There is no text to add.');

  const spellings = [...new Set(gifts.flatMap(({ text }) => [text, text.trim()]))];
  const [targets, holders] = await Promise.all([
    getAll(intentsAt(gateway, target)),
    findHolders(gateway, spellings),
  ]);
  const place = `(${target.tense}) ${target.intent}`;
  if (targets.length === 0) throw new Error(`There is no intent ${place} in ${target.sentiment}.`);
  const refs = targets.map(({ id }) => gateway.agentIntent(id));

  await batch(gateway, (writes) => {
    for (const { id, list } of holders.filter(({ id }) => !targets.some((kept) => kept.id === id))) {
      writes.update(gateway.agentIntent(id), { [list]: arrayRemove(...spellings) });
    }

    if (origin.list) {
      const { ref, field } = origin.list;
      const isTarget = refs.some(({ path }) => path === ref.path);
      const leaving = gifts.flatMap(({ text, list, replaces }) => {
        if (!isTarget || list !== field) return [replaces, replaces.trim()];
        // Given to its own list, an entry stays, unless it is about to stand there a second time, trimmed.
        return replaces === text && text !== text.trim() ? [text] : [];
      });
      if (leaving.length > 0) writes.update(ref, { [field]: arrayRemove(...leaving) });
    }

    const additions = TENSE_LISTS.flatMap((list): [string, unknown][] => {
      const texts = gifts.filter((gift) => gift.list === list).map(({ text }) => text.trim());
      return texts.length > 0 ? [[list, arrayUnion(...texts)]] : [];
    });
    if (response.trim()) additions.push(['responses', arrayUnion(response.trim())]);
    for (const ref of refs) writes.update(ref, Object.fromEntries(additions));

    const derived = gifts.flatMap(({ text, replaces }) => [trainingId(text), trainingId(replaces)]);
    for (const id of new Set([...derived, ...(origin.trainingIds ?? [])])) {
      if (!id) continue;
      takenHere.add(id);
      writes.remove(gateway.trainingDataItem(id));
    }
  });

  return `Added ${last.text.trim()} to ${place}${gifts.length > 1 ? `, and ${gifts.length - 1} more` : ''}`;
}

/** The lists of intents that hold any of the texts. */
async function findHolders(gateway: FirebaseGateway, texts: string[]) {
  const holders = EXCLUSIVE_LISTS.map(async (list) => {
    const found = await Promise.all(
      portionsOf(texts).map((some) =>
        getAll(query(gateway.agentIntentClasses(), where(list, 'array-contains-any', some))),
      ),
    );
    return [...new Set(found.flat().map(({ id }) => id))].map((id) => ({ id, list }));
  });
  return (await Promise.all(holders)).flat();
}
