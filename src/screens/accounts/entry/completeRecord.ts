import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { transaction } from '@/core/data/gateway/database';
import type { UserRecord } from '@/core/data/records/user';
import { isUsableRecord } from '@/core/data/session/isUsableRecord';
import { isBlank } from '@/core/data/storedValues';
import { defaultNewUserData } from '@/core/data/user/newUserData';
import { readUser } from '@/core/data/user/readPerson';

const isGap = (value: unknown) => isBlank(value) || (Array.isArray(value) && value.length === 0);

/** Fills the gaps of half a record from the template. The server's state decides: the device's copy may be old. */
export function completeRecord(gateway: FirebaseGateway, uid: string): Promise<void> {
  return transaction(gateway, async (step) => {
    const stored = await step.get(gateway.user(uid));
    const record = stored && readUser(stored);
    if (!record || isUsableRecord(record)) return;
    const lacksModule = isGap(record.currentLeadershipQuality);
    const gaps = Object.entries(defaultNewUserData).filter(
      // The program goes with its module.
      ([field]) => isGap(record[field as keyof UserRecord]) || (lacksModule && field === 'currentCategory'),
    );
    step.update(gateway.user(uid), Object.fromEntries(gaps));
  });
}
