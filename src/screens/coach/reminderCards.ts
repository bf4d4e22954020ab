/** The editors of the reminder settings, which a client and a team hold in the same fields. */
import type { MemberDefaults } from '@/core/data/records/group';
import type { EditorCard } from '@/features/editors/EditorCards';
import { optionsOf } from '@/features/editors/options';
import { WEEKDAYS } from '@/features/profile/notifications/reminderSettings';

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

export const TIMES_CARD = {
  editor: 'time',
  title: 'Notification time:',
  params: ['emailPrimingReminderTime', 'emailReflectionReminderTime'],
  labels: ['Morning reminder', 'Evening reminder (after 3pm)'],
} as const satisfies EditorCard<MemberDefaults>;
