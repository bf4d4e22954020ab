/*
 * Defines the cells of the users table: each column has a header, a width and a function or field
 * name that takes its value from one record. Records may lack any of these fields, so most cells
 * have a substitute text. The helpers cover the cells that depend on more than one field.
 */
import type { UserRecord } from '@/core/data/records/user';
import { type Column, column, fieldColumn } from '@/screens/admin/frames/list/columns';
import { deviceOf, timeText } from '../facts';
import { allowsPush } from './funnel';

/**
 * Goes by truthiness: an empty text gives 'N', just as a missing field does.
 */
const yesOrNo = (value: unknown) => (value ? 'Y' : 'N');

/**
 * Reads the app's state from the token: missing means never installed, empty means removed, and
 * any other text means installed. An installed app with pushes allowed and daily reminders gives
 * '(Y) daily'.
 */
function phoneStatus({ mobileDeviceToken: token, ...user }: UserRecord) {
  if (token === undefined) return 'not installed';
  const reminders = token === '' ? 'deinstalled' : (user.mobileNotifications ?? '');
  // Looks at the app's permission alone, whereas the Alert column also counts pushes in the
  // browser.
  return `(${yesOrNo(user.mobileDevicePushNotificationAllowed)}) ${reminders}`;
}

function audioStatus({ dialogueStatus, muteAudio }: UserRecord) {
  // Comes first, so a person without a dialogue status gets 'n/a' even if `muteAudio` is set.
  if (dialogueStatus === undefined) return 'n/a';
  // Must precede the last line, where a missing choice would pass for sound switched on.
  if (muteAudio === undefined) return 'X';
  return muteAudio ? 'M' : 'Y';
}

/** A person's row. */
// biome-ignore format: one line a column
export const USER_COLUMNS: Column<UserRecord>[] = [
  column('Email', 85, ({ email }) => (email ? `${email.slice(0, 3)}****` : '-')),
  column('Role', 110, (user) => user.onboardingResponses?.at(-1) || 'n/a'),
  column('Self', 135, (user) => user.achievementSelf?.value || 'n/a'),
  fieldColumn('Category', 125, 'currentCategory'),
  fieldColumn('Quality', 125, 'currentLeadershipQuality'),
  fieldColumn('Code', 110, 'code'),
  fieldColumn('Timezone', 165, 'timezone'),
  column('OS', 80, deviceOf),
  column('Alert', 70, (user) => yesOrNo(allowsPush(user))),
  column('Mail', 85, (user) => user.emailNotifications),
  column('Mobile', 125, phoneStatus),
  column('Ver', 65, (user) => user.appVersion ?? 'n/a'),
  column('Last', 150, (user) => timeText(user.lastEngagement ?? user.journeyStartedAt)),
  column('First', 150, (user) => timeText(user.journeyStartedAt)),
  column('Onboard', 95, (user) => yesOrNo(user.onboardingDone)),
  column('Chats', 75, (user) => user.dialogueCounter ?? '-'),
  fieldColumn('Eng', 65, 'engagementCounter'),
  column('Content', 90, (user) => (user.contentBookmarked?.length ?? 0) + (user.contentLiked?.length ?? 0)),
  column('Tuto', 65, (user) => (user.tutorialChecked ? 'Y' : '')),
  column('Quiz', 65, (user) => yesOrNo(user.currentAssessment)),
  column('A+M', 70, audioStatus),
  column('D+M', 70, (user) => (user.features?.darkmode ? 'B' : 'W')),
  column('F+M', 70, (user) => (user.features?.mentormode === false ? 'F' : 'M')),
];
