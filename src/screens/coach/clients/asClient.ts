import type { Person, UserRecord } from '@/core/data/records/user';
import { SLOT_FIELDS } from '@/core/data/user/planFields';

const isText = (value: unknown) => typeof value === 'string';

// biome-ignore format: one kind a line
const KINDS: [fits: (value: unknown) => boolean, fields: (keyof UserRecord)[]][] = [
  [isText, ['username', 'email', 'code', 'timezone', 'programCode', 'programLogo', 'ctaText', 'achievementGoal']],
  [isText, ['currentCategory', 'currentLeadershipQuality', 'todaysLeadershipQuality', ...SLOT_FIELDS]],
  [isText, ['mobileDevice', 'mobileDeviceToken', 'emailNotifications', 'mobileNotifications']],
  [(value) => Array.isArray(value) && value.every(isText), ['roles', 'groups', 'programs', 'onboardingResponses']],
  [(value) => typeof value === 'number', ['dialogueCounter', 'engagementCounter']],
];

/** People write their own records. A field of the wrong kind counts as missing, or one client could break the panel. */
export function asClient(record: UserRecord, uid: string): Person {
  const client: Person = { ...record, uid };
  for (const [fits, fields] of KINDS) {
    for (const field of fields) if (!fits(client[field])) delete client[field];
  }
  return client;
}
