import type { FirebaseGateway } from '../gateway/createGateway';
import {
  batch,
  type CollectionReference,
  documentIn,
  get,
  getAll,
  query,
  remove,
  where,
} from '../gateway/database';
import { isDocumentId } from '../isDocumentId';
import { isStaff } from '../session/roles';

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

  const theirs = where('userId', '==', uid);
  await removeAll(gateway, gateway.messages(), theirs);
  await removeAll(gateway, gateway.dialogues(), theirs);
  for (const name of ['badges', 'rankings', 'notificationsScheduled', 'notificationsSent'] as const) {
    await removeAll(gateway, gateway.userCollection(uid, name));
  }
  await remove(gateway.user(uid));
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
