/** The editors of the reminder settings, which a client and a team hold in the same fields. */
import { SESSION_KINDS } from '@/core/data/records/dialogue';
import type { MemberDefaults } from '@/core/data/records/group';
import { defaultNewUserData } from '@/core/data/user/newUserData';
import type { EditorCard } from '@/features/editors/EditorCards';
import { optionsOf } from '@/features/editors/options';
import { timeRefusal, WEEKDAYS } from '@/features/profile/notifications/reminderSettings';

export const hasFixedDays = ({ emailNotifications, mobileNotifications }: MemberDefaults) =>
  emailNotifications === 'fixed' || mobileNotifications === 'fixed';

export const BOTH_CHANNELS = {
  editor: 'select',
  params: ['emailNotifications', 'mobileNotifications'],
  labels: ['Emails', 'Mobile alerts'],
} as const;

export const DAYS_CARD = {
  editor: 'select',
  title: 'Notification days for fixed reminders:',
  params: ['primingDay', 'reflectionDay'],
  labels: ['Day of morning mindset', 'Day of evening reflection'],
  selectOptions: optionsOf(WEEKDAYS),
  when: hasFixedDays,
} as const satisfies EditorCard<MemberDefaults>;

/** What the person's own form says. A team has no hours of its own: new members start with everybody's. */
const refusal = (record: MemberDefaults, field: string, time: string) =>
  SESSION_KINDS.map((kind) =>
    timeRefusal({ ...defaultNewUserData, ...record }, { [field]: time }, kind),
  ).find(Boolean);

export const TIMES_CARD = {
  editor: 'time',
  title: 'Notification time:',
  params: ['emailPrimingReminderTime', 'emailReflectionReminderTime'],
  labels: ['Morning reminder', 'Evening reminder (after 3pm)'],
  refusal,
} as const satisfies EditorCard<MemberDefaults>;
