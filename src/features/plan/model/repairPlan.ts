import { catalogueRequest } from '@/core/data/catalogue/catalogueRequest';
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { fetchCategoriesAndQualities } from '@/core/data/catalogue/fetchCategoriesAndQualities';
import { findByValue } from '@/core/data/catalogue/lookups';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { transaction } from '@/core/data/gateway/database';
import type { UserRecord } from '@/core/data/records/user';
import { SLOT_FIELDS } from '@/core/data/user/planFields';

const MODULE_FIELDS = ['currentLeadershipQuality', 'todaysLeadershipQuality', ...SLOT_FIELDS] as const;

/** The new values of modules whose stored value is gone, as when a module got another mother. */
export function planRepairs(user: UserRecord, catalogue: readonly ModuleEntry[]): UserRecord | undefined {
  const repairs = MODULE_FIELDS.flatMap((field) => {
    const value = findByValue(catalogue, user[field])?.value;
    return value && value !== user[field] ? [[field, value]] : [];
  });
  return repairs.length > 0 ? Object.fromEntries(repairs) : undefined;
}

/** Asks the server for both record and catalogue: the device's copy may lack a module that a coach just assigned. */
export function repairPlan(gateway: FirebaseGateway, uid: string): Promise<void> {
  return transaction(gateway, async ({ get, update }) => {
    const record = (await get(gateway.user(uid))) ?? {};
    const { leadershipQualities } = await fetchCategoriesAndQualities(gateway, catalogueRequest(record));
    const repairs = planRepairs(record, leadershipQualities);
    if (repairs) update(gateway.user(uid), repairs);
  });
}
