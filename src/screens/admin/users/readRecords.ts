/** What staff see of people's chats and goals, each field of its proper kind. */
import type { WithId } from '@/core/data/gateway/database';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { FollowUpRecord } from '@/core/data/records/followUp';
import type { MessageRecord } from '@/core/data/records/message';
import { flag, list, map, number, only, recordReader, text, time } from '@/core/data/records/recordReader';
import { listOf } from '@/core/data/storedValues';

export type Dialogue = WithId<Partial<DialogueRecord>>;
export type Message = WithId<Partial<MessageRecord>>;
export type FollowUp = WithId<Partial<FollowUpRecord>>;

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
  [text, 'intentClass', 'intentQuality', 'messageFilter'],
  [flag, 'isCoach'],
  [list(text), 'text', 'leadership_quality', 'utteranceClass'],
  [listOf, 'buttons'],
  [only({ intent: text, sentiment: text, text, accuracy: number }), 'intentUser', 'intentCoach'],
]);

export const readFollowUp = recordReader<FollowUp>([
  [text, 'intention', 'message', 'question'],
  [flag, 'important', 'urgent', 'onTrack', 'offTrack', 'done'],
]);
