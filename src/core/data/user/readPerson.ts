import { flag, list, map, number, only, recordReader, text, time } from '../records/recordReader';
import type { Person, UserRecord } from '../records/user';
import { SLOT_FIELDS } from './planFields';

// biome-ignore format: the fields of one kind together
const readUser = recordReader<UserRecord>([
  [text, 'username', 'email', 'code', 'timezone', 'userBatch', 'program', 'channel', 'news', 'ctaText', 'lastTitle'],
  [text, 'achievementGoal', 'currentCategory', 'currentLeadershipQuality', 'todaysLeadershipQuality'],
  [text, 'currentDialogue', 'currentAssessment', 'dialogueStatus', 'emailNotifications', 'mobileNotifications'],
  [text, 'appVersion', 'mobileDevice', 'mobileDeviceToken', 'mobilePWAToken'],
  [text, 'programCode', 'programLogo', ...SLOT_FIELDS],
  [number, 'dialogueCounter', 'engagementCounter'],
  [flag, 'onboardingDone', 'onboardingRequired', 'tutorialChecked', 'muteAudio', 'ratedApp'],
  [flag, 'mobileDevicePushNotificationAllowed', 'mobilePWAPushNotificationAllowed'],
  [time, 'journeyStartedAt', 'lastEngagement', 'lastEmailNotificationSentAt'],
  [time, 'primingSessionStartedAt', 'primingSessionFinishedAt', 'reflectionSessionStartedAt', 'reflectionSessionFinishedAt'],
  [list(text), 'onboardingResponses', 'roles', 'programs', 'groups', 'contentBookmarked', 'contentLiked'],
  [map, 'profile'],
  [only({ value: text }), 'achievementSelf'],
  [only({ darkmode: flag, mentormode: flag }), 'features'],
]);

/** Somebody else's record. The uid is the document's id, whatever the record says. */
export const readPerson = (uid: string, stored: object): Person => Object.assign(readUser(stored), { uid });
