import type { FirebaseGateway } from '../gateway/createGateway';
import {
  batch,
  type CollectionReference,
  deleteField,
  documentIn,
  get,
  getAll,
  query,
  remove,
  transaction,
  where,
} from '../gateway/database';
import { isDocumentId } from '../isDocumentId';
import type { UserRecord } from '../records/user';
import { isStaff } from '../session/roles';
import { withdraw } from './owners';

const WRITES_PER_BATCH = 400;

/**
 * Deletes a person's chats, badges, rankings, notifications and record, but not the account. It fails with a sentence for
 * the screen, or with the database's error; the record goes last, so that a broken run can be repeated.
 */
export async function deleteUserData(gateway: FirebaseGateway, uid: string): Promise<void> {
  if (!isDocumentId(uid) || uid.length <= 4) throw new Error('This is not the id of a user.');
  if (isStaff(await get(gateway.user(uid)))) {
    throw new Error('The data of staff accounts cannot be deleted.');
  }

  await removeChats(gateway, uid);
  await removeAll(gateway, gateway.userCollection(uid, 'badges'));
  await remove(gateway.user(uid));
}

const DELETED = {
  username: 'DELETED ACCOUNT',
  email: 'DELETED ACCOUNT',
  mobileNotificationsInitiated: true,
  emailNotificationsInitiated: true,
  mobileNotifications: 'never',
  emailNotifications: 'never',
  mobileDeviceToken: '',
} satisfies UserRecord;

/** Fields on which rights rest. The rules let nobody empty them all. */
const GUARDED = ['roles', 'ownedGroups', 'adminPrograms', 'adminIntents', 'adminValues'];

/**
 * Deletes what people may delete of themselves, and leaves a record that says so. That starts the back end on the
 * rest. It can be repeated.
 */
export async function deleteOwnData(gateway: FirebaseGateway, uid: string): Promise<void> {
  const record = await get(gateway.user(uid));
  const owned = await getAll(query(gateway.groups(), where('owner', 'array-contains', uid)));
  for (const team of owned) await withdraw(gateway, { ...record, uid }, team);
  await removeChats(gateway, uid);
  // By the newest record, since no later write can take away what another device has put there meanwhile.
  await transaction(gateway, async (step) => {
    const left = await step.get(gateway.user(uid));
    if (!left) return;
    const telling = Object.keys(left).filter((field) => !GUARDED.includes(field));
    step.merge(gateway.user(uid), {
      ...Object.fromEntries(telling.map((field) => [field, deleteField()])),
      ...DELETED,
    });
  });
}

/** The messages go first: a coach could read those of a dialogue that is missing, by opening one in its place. */
async function removeChats(gateway: FirebaseGateway, uid: string) {
  const theirs = where('userId', '==', uid);
  await removeAll(gateway, gateway.messages(), theirs);
  await removeAll(gateway, gateway.dialogues(), theirs);
  for (const name of ['rankings', 'notificationsScheduled', 'notificationsSent'] as const) {
    await removeAll(gateway, gateway.userCollection(uid, name));
  }
}

async function removeAll<T>(
  gateway: FirebaseGateway,
  collection: CollectionReference<T>,
  ...filters: ReturnType<typeof where>[]
) {
  const rows = await getAll(query(collection, ...filters));
  for (let start = 0; start < rows.length; start += WRITES_PER_BATCH) {
    await batch(gateway, (writes) => {
      for (const { id } of rows.slice(start, start + WRITES_PER_BATCH))
        writes.remove(documentIn(collection, id));
    });
  }
}
