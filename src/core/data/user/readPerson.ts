import { flag, list, map, number, only, recordReader, text, time } from '../records/recordReader';
import type { Features, FutureSelf, Person, UserRecord } from '../records/user';
import { SLOT_FIELDS } from './planFields';

// biome-ignore format: the fields of one kind together
export const readUser = recordReader<UserRecord>([
  [text, 'username', 'email', 'code', 'timezone', 'userBatch', 'program', 'channel', 'news', 'ctaText', 'lastTitle'],
  [text, 'achievementGoal', 'currentCategory', 'currentLeadershipQuality', 'todaysLeadershipQuality'],
  [text, 'currentDialogue', 'currentAssessment', 'dialogueStatus', 'emailNotifications', 'mobileNotifications'],
  [text, 'appVersion', 'mobileDevice', 'mobileDeviceToken', 'mobilePWAToken'],
  [text, 'programCode', 'programLogo', 'groupCompetitionId', ...SLOT_FIELDS],
  [text, 'primingDay', 'reflectionDay', 'emailPrimingReminderTime', 'emailReflectionReminderTime'],
  [number, 'dialogueCounter', 'engagementCounter'],
  [flag, 'hidePublicContent', 'onboardingDone', 'onboardingRequired', 'tutorialChecked', 'muteAudio', 'ratedApp'],
  [flag, 'mobileDevicePushNotificationAllowed', 'mobilePWAPushNotificationAllowed'],
  [time, 'journeyStartedAt', 'lastEngagement', 'lastEmailNotificationSentAt'],
  [time, 'primingSessionStartedAt', 'primingSessionFinishedAt', 'reflectionSessionStartedAt', 'reflectionSessionFinishedAt'],
  [list(text), 'onboardingResponses', 'roles', 'programs', 'adminPrograms', 'groups', 'contentBookmarked', 'contentLiked'],
  [map, 'profile'],
  [only<FutureSelf>({ text, value: text, icon: text, explanationShort: text, definition: text, group: list(text) }), 'achievementSelf'],
  [only<Features>({
    voiceId: text, darkmode: flag, fastmode: flag, mentormode: flag, gamification: flag,
    questioning: flag, onboardFutureSelf: flag, showChallenges: flag,
  }), 'features'],
]);

/** Somebody else's record. The uid is the document's id, whatever the record says. */
export const readPerson = (uid: string, stored: object): Person => Object.assign(readUser(stored), { uid });
