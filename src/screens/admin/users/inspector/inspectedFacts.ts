/*
 * Builds the labelled facts that staff see beside an inspected dialogue, joining the person's
 * record with the dialogue's own fields. It reads nothing from the database and only shapes the
 * two records that it is handed.
 */
import type { UserRecord } from '@/core/data/records/user';
import type { Facts } from '../FactLines';
import { deviceOf, localTimeText, timeText } from '../facts';
import type { Dialogue } from '../readRecords';

/** What staff learn of a person and a dialogue at a glance. */
export function inspectedFacts(user: UserRecord, dialogue: Dialogue): Facts {
  const { mobileDeviceToken: token } = user;
  // An empty token still counts as a phone: undefined gives false for both app lines, whereas ''
  // gives the app version and 'deinstalled'. A plain truthiness check would merge the two cases.
  const hadPhone = token !== undefined;
  // Missing parts of the composed texts become empty, so a dialogue d1 without a type reads 'd1
  // ()'.
  return {
    'Username:': user.username,
    'Email:': user.email,
    'ID:': dialogue.userId,
    'Dial. ID:': `${dialogue.id} (${dialogue.dialogueType ?? ''})`,
    'Timezone:': user.timezone,
    'Local Time:': localTimeText(dialogue.createdAt, user),
    'Server Time:': timeText(dialogue.createdAt),
    'Chats:': user.dialogueCounter,
    'Last Reminder Sent:': localTimeText(user.lastEmailNotificationSentAt, user),
    'XP:': user.engagementCounter,
    'User current Module:': user.currentLeadershipQuality,
    'Dialogue Module:': `${dialogue.currentLeadershipQuality ?? ''} / ${dialogue.todaysLeadershipQuality ?? ''}`,
    'Rating:': user.ratedApp ? 'YES' : '-',
    'Device:': deviceOf(user),
    'Tutorial:': user.tutorialChecked ? 'Seen' : 'not opened',
    'Onboarding Feedback:': user.onboardingResponses,
    'App Ver.:': hadPhone && (user.appVersion ?? 'n/a'),
    'App Status.:':
      hadPhone && (token === '' ? 'deinstalled' : `${user.mobileNotifications ?? ''} - reminders`),
  };
}
