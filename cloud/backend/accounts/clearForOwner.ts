import type { LinkedAccountRecord } from '@/core/data/records/linkedAccount';
import type { UserRecord } from '@/core/data/records/user';
import type { WriteDuty } from '../Duty';
import { CHANNELS, scheduleReminders } from './reminders';

const provenAddress = (user: UserRecord | undefined) =>
  user?.emailProof?.invited ? undefined : user?.emailProof?.email;

/**
 * Somebody else may have used an account before its owner proved the address. A voice assistant that he has linked would
 * outlast her new password, and notifications that he has scheduled would reach her as her own.
 */
export const clearForOwner: WriteDuty = {
  on: 'write',
  path: 'users/{uid}',
  run(backend, { path, before, after, params: { uid = '' } }) {
    const address = provenAddress(after);
    if (!before || !address || address === provenAddress(before) || !after?.teamsUnconfirmed) return;

    const links = backend.query<LinkedAccountRecord>(`${path}/accounts`);
    for (const link of links) if (link.data.codeTempAmazon) backend.remove(link.path);
    for (const planted of backend.query(`${path}/notificationsScheduled`)) backend.remove(planted.path);
    for (const channel of CHANNELS) scheduleReminders(backend, uid, after, channel);
    if (after.linkedAccounts) backend.update(path, { linkedAccounts: undefined });
  },
};
