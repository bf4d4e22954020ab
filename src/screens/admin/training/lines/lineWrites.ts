/** Lines are never deleted. One that is released leaves a free slot, which staff fill with a later line. */
import { createObjectId } from '@/core/data/createObjectId';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import {
  batch,
  type Changes,
  deleteField,
  getAll,
  query,
  type Transaction,
  transaction,
  update,
  type Writes,
  where,
} from '@/core/data/gateway/database';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { UtteranceRecord } from '@/core/data/records/training';
import type { UserRecord } from '@/core/data/records/user';
import { isStaff } from '@/core/data/session/roles';
import { EMPTY_TEXT, UNFILTERED } from '@/features/conversation/vocabulary/lineDefaults';
import { authorName } from '@/screens/admin/frames/record/authorName';
import { classAt, isFreeSlot, type Line, type LineFields, type LineRef, readLine } from './Line';
import { copyOf, type NewLine, newLine } from './newLine';

export const addedText = (utteranceClass: string) => `Added item: ${utteranceClass}`;

/** A class may have been typed, and becomes part of a path. */
function checkClass(utteranceClass: string) {
  if (!utteranceClass) throw new Error('Source or class are missing');
  if (!isDocumentId(utteranceClass)) throw new Error(`"${utteranceClass}" cannot be the name of a class.`);
}

/** Adds a line to a batch or transaction. It replaces all that a slot has held. */
export function writeLine(writes: Writes, gateway: FirebaseGateway, line: NewLine, id = createObjectId()) {
  checkClass(line.utterance_class);
  const ref = gateway.agentUtter(line.utterance_class, id);
  writes.set(ref, { ...line, mongodb_id: id });
  return ref;
}

/** Stores lines under new ids, all or none. */
export const addLines = (gateway: FirebaseGateway, lines: NewLine[]) =>
  batch(gateway, (writes) => {
    for (const line of lines) writeLine(writes, gateway, line);
  });

type SlotRule = (line: LineFields) => boolean;

/**
 * Looks for a slot, and gives the step of a transaction that claims it. That step finds nothing where another
 * writer was quicker. Of the rules the first that a document meets counts.
 */
async function findSlot(
  gateway: FirebaseGateway,
  user: UserRecord,
  utteranceClass: string,
  rules: SlotRule[],
) {
  checkClass(utteranceClass);
  // The access rules let only staff write into a line that is not theirs.
  if (!isStaff(user)) return undefined;
  const blanks = await getAll(
    query(gateway.agentUtters(utteranceClass), where('template.text', '==', EMPTY_TEXT)),
  );
  const [slot] = rules.flatMap((rule) => blanks.filter(rule));
  if (!slot) return undefined;
  return async (running: Transaction) => {
    const now = await running.get(gateway.agentUtter(utteranceClass, slot.id));
    return now?.template?.text === EMPTY_TEXT && rules.some((rule) => rule(now)) ? slot.id : undefined;
  };
}

/** Stores a line in a free slot of its class, or else under a new id. `replaces` names a placeholder to take first. */
export async function storeLine(
  gateway: FirebaseGateway,
  user: UserRecord,
  line: NewLine,
  replaces?: SlotRule,
) {
  const claim = await findSlot(
    gateway,
    user,
    line.utterance_class,
    replaces ? [replaces, isFreeSlot] : [isFreeSlot],
  );
  if (!claim) return addLines(gateway, [line]);
  await transaction(gateway, async (running) => writeLine(running, gateway, line, await claim(running)));
}

export async function duplicateLine(gateway: FirebaseGateway, user: UserRecord, line: Line) {
  const utteranceClass = classAt(line.ref);
  await storeLine(gateway, user, copyOf(line, utteranceClass, authorName(user)));
  return addedText(utteranceClass);
}

/** Copies a line as it is now into a class, and releases it in the same write. Gives the copy's place. */
export async function moveLine(gateway: FirebaseGateway, user: UserRecord, ref: LineRef, target: string) {
  const claim = await findSlot(gateway, user, target, [isFreeSlot]);
  return transaction(gateway, async (running) => {
    const stored = await running.get(ref);
    const source = stored && readLine(stored, ref);
    if (!source || isFreeSlot(source)) throw new Error('This line has been moved or released already.');
    const copy = writeLine(
      running,
      gateway,
      copyOf(source, target, authorName(user)),
      await claim?.(running),
    );
    running.update(ref, released(source));
    return copy;
  });
}

export const releaseLine = (line: Line) => update(line.ref, released(line));

const released = (line: Line): Changes<UtteranceRecord> => ({
  ...UNFILTERED,
  status: 'inactive',
  template: newLine(classAt(line.ref), { text: EMPTY_TEXT, buttons: line.template?.buttons && [] }, {})
    .template,
  requirements: ['default'],
  category: [],
  leadership: [],
  author: [],
  agent: [],
  intents: deleteField(),
  mindset_type: deleteField(),
  vote: deleteField(),
  voteCount: deleteField(),
});
