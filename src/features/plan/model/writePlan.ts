import { tellOfLoss } from '@/core/data/errors/tellOfLoss';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import {
  batch,
  type Changes,
  deleteField,
  documentIn,
  getHeld,
  serverTimestamp,
} from '@/core/data/gateway/database';
import { isSignedInAs } from '@/core/data/gateway/isSignedInAs';
import { inBackground } from '@/core/data/inBackground';
import type { TopicChoiceRecord } from '@/core/data/records/topicChoice';
import type { Person, UserRecord } from '@/core/data/records/user';
import { SLOT_FIELDS } from '@/core/data/user/planFields';
import { readUser } from '@/core/data/user/readPerson';
import { PLAN_REFUSED_TEXT } from './planTexts';

export interface PlanChange {
  /**
   * From `rankModules`: the main module first. Slots beyond the list are emptied. Without it the modules stay. What hangs
   * on the old plan is a function of it.
   */
  modules?: readonly string[] | ((plan: UserRecord) => readonly string[]);
  /** The value of the main module's program. */
  program?: string;
  /** What else changes in the person's record, in the same write. It has the last word. */
  fields?: Changes<UserRecord>;
  /** Entries for the log of choices, which holds only the person's own. */
  topics?: Omit<TopicChoiceRecord, 'createdAt'>[];
}

/** The record as the device holds it by now. On a slow one the screens are seconds behind. */
const heldPlan = (gateway: FirebaseGateway, user: Person): Promise<UserRecord> =>
  getHeld(gateway.user(user.uid)).then(
    (record) => (record ? readUser(record) : user),
    () => user,
  );

/** The latest reading. The next one begins when the change that waits for this one is made. */
let reading: Promise<unknown> = Promise.resolve();

/**
 * The one writer of the coaching plan: all of the change or nothing. Today's module goes when the main module changes.
 *
 * The change shows on this device at once and may wait long for a connection, so screens move on without waiting.
 * A refusal is therefore told to the person from here; the promise never rejects, and says whether it was stored.
 */
export function writePlan(
  gateway: FirebaseGateway,
  user: Person,
  { modules = [], program, fields, topics = [] }: PlanChange,
): Promise<boolean> {
  const held = reading.then(() => heldPlan(gateway, user));
  reading = held;
  const write = held.then((plan) =>
    batch(gateway, (writes) => {
      writes.update(gateway.user(user.uid), {
        ...moduleFields(plan, typeof modules === 'function' ? modules(plan) : modules),
        ...(program ? { currentCategory: program } : {}),
        ...fields,
      });
      for (const topic of isSignedInAs(gateway, user.uid) ? topics : []) {
        writes.set(documentIn(gateway.userCollection(user.uid, 'topics')), {
          ...topic,
          createdAt: serverTimestamp(),
        });
      }
    }),
  );
  inBackground(gateway, write, 'writePlan');

  return write.then(
    () => true,
    async (error) => {
      await tellOfLoss(gateway, error, PLAN_REFUSED_TEXT);
      return false;
    },
  );
}

function moduleFields(user: UserRecord, [main, ...additional]: readonly string[]): Changes<UserRecord> {
  if (!main) return {};
  return {
    currentLeadershipQuality: main,
    ...(main === user.currentLeadershipQuality ? {} : { todaysLeadershipQuality: deleteField() }),
    ...Object.fromEntries(SLOT_FIELDS.map((field, index) => [field, additional[index] ?? deleteField()])),
  };
}
