import { list, recordReader, text } from '../records/recordReader';
import type { UserRecord } from '../records/user';
import { SLOT_FIELDS } from '../user/planFields';

/** The own record. These fields a coach may write too, and one that no screen can draw would lock the person out. */
// biome-ignore format: the fields of one kind together
export const readOwnRecord = recordReader<UserRecord>([
  [text, 'currentCategory', 'currentLeadershipQuality', 'todaysLeadershipQuality', ...SLOT_FIELDS],
  [text, 'achievementGoal', 'ctaText', 'code', 'programCode', 'programLogo', 'groupCompetitionId'],
  [text, 'emailNotifications', 'mobileNotifications', 'primingDay', 'reflectionDay'],
  [text, 'emailPrimingReminderTime', 'emailReflectionReminderTime'],
  [list(text), 'onboardingResponses', 'roles', 'groups', 'programs', 'adminPrograms'],
]);
