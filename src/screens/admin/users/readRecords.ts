/**
 * People write their own records, and the database checks few types. So whatever staff see of them passes through
 * here: a field that is not what it should be counts as missing, and the rest of the record stays.
 */
import type { WithId } from '@/core/data/gateway/database';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { FollowUpRecord } from '@/core/data/records/followUp';
import type { MessageRecord } from '@/core/data/records/message';
import type { Person, UserRecord } from '@/core/data/records/user';
import { isMap, listOf, mapOf } from '@/features/editors/frame/storedValues';

export type Dialogue = WithId<Partial<DialogueRecord>>;
export type Message = WithId<Partial<MessageRecord>>;
export type FollowUp = WithId<Partial<FollowUpRecord>>;

/** Gives what can be read of a stored value, or nothing. */
type Reader = (stored: unknown) => unknown;

const text: Reader = (stored) => (['string', 'number'].includes(typeof stored) ? String(stored) : undefined);
const number: Reader = (stored) => (Number.isFinite(stored) ? stored : undefined);
const flag: Reader = (stored) => (typeof stored === 'boolean' ? stored : undefined);
const time: Reader = (stored) => (typeof mapOf(stored).toDate === 'function' ? stored : undefined);
const map: Reader = (stored) => (isMap(stored) ? stored : undefined);

/** A single value counts as a list of one. */
const list =
  (read: Reader): Reader =>
  (stored) =>
    [stored].flat().flatMap((entry) => read(entry) ?? []);

/** A map of these fields alone. */
const only =
  (readers: Record<string, Reader>): Reader =>
  (stored) =>
    isMap(stored)
      ? Object.fromEntries(Object.entries(readers).map(([name, read]) => [name, read(stored[name])]))
      : undefined;

function recordReader<T>(table: [read: Reader, ...fields: (keyof T & string)[]][]) {
  const readers = new Map<string, Reader>(
    table.flatMap(([read, ...fields]) => fields.map((field) => [field, read] as const)),
  );
  return (stored: object): T => {
    const record: Record<string, unknown> = { ...stored };
    for (const field of Object.keys(record)) {
      const read = readers.get(field);
      if (read) record[field] = read(record[field]);
    }
    return record as T;
  };
}

// biome-ignore format: the fields of one kind together
const readUser = recordReader<UserRecord>([
  [text, 'username', 'email', 'code', 'timezone', 'userBatch', 'program', 'channel', 'news', 'ctaText', 'lastTitle'],
  [text, 'achievementGoal', 'currentCategory', 'currentLeadershipQuality', 'todaysLeadershipQuality'],
  [text, 'currentDialogue', 'currentAssessment', 'dialogueStatus', 'emailNotifications', 'mobileNotifications'],
  [text, 'appVersion', 'mobileDevice', 'mobileDeviceToken', 'mobilePWAToken'],
  [number, 'dialogueCounter', 'engagementCounter'],
  [flag, 'onboardingDone', 'onboardingRequired', 'tutorialChecked', 'muteAudio', 'ratedApp'],
  [flag, 'mobileDevicePushNotificationAllowed', 'mobilePWAPushNotificationAllowed'],
  [time, 'journeyStartedAt', 'lastEngagement', 'lastEmailNotificationSentAt'],
  [time, 'primingSessionStartedAt', 'primingSessionFinishedAt', 'reflectionSessionStartedAt', 'reflectionSessionFinishedAt'],
  [list(text), 'onboardingResponses', 'roles', 'programs', 'groups', 'contentBookmarked', 'contentLiked'],
  [only({ value: text }), 'achievementSelf'],
  [only({ darkmode: flag, mentormode: flag }), 'features'],
]);

/** The uid is the document's id, whatever the record says. */
export const readPerson = (uid: string, stored: object): Person => Object.assign(readUser(stored), { uid });

// biome-ignore format: the fields of one kind together
export const readDialogue = recordReader<Dialogue>([
  [text, 'userId', 'coachId', 'dialogueType', 'phase', 'channel', 'timezone', 'title', 'lastIntentUser'],
  [text, 'currentCategory', 'currentLeadershipQuality', 'todaysLeadershipQuality', 'teamAnalysisText'],
  [text, 'vote', 'feedback', 'askHelp', 'askReflectionTopic', 'askFeedback'],
  [number, 'xpStart', 'xpEnd'],
  [flag, 'connectionError', 'postprocessed', 'dialogueEnded', 'analyzed'],
  [time, 'createdAt'],
  [map, 'dialogueStage', 'sentiments'],
  [list(text), 'teamAnalysisFailure'],
  [list(only({ title: text, contentId: text, overlap_length: number, leadership_category: text })), 'contentSelection'],
  [only({ keys: map, actions: map, intents: map }), 'wordCollection'],
]);

export const readMessage = recordReader<Message>([
  [text, 'intentClass', 'intentQuality'],
  [flag, 'isCoach'],
  [list(text), 'text', 'leadership_quality'],
  [listOf, 'buttons'],
  [only({ intent: text, sentiment: text, text, accuracy: number }), 'intentUser', 'intentCoach'],
]);

export const readFollowUp = recordReader<FollowUp>([
  [text, 'intention', 'message', 'question'],
  [flag, 'important', 'urgent', 'onTrack', 'offTrack', 'done'],
]);
