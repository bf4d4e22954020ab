/** What staff see of people's chats, each field of its proper kind. */
import type { WithId } from '@/core/data/gateway/database';
import type { SelectedContent } from '@/core/data/records/content';
import type { DialogueRecord, DialogueStages, DialogueStats } from '@/core/data/records/dialogue';
import type { MessageRecord } from '@/core/data/records/message';
import { recognisedIntent } from '@/core/data/records/recognisedIntent';
import {
  anything,
  flag,
  list,
  mapTo,
  number,
  only,
  recordReader,
  text,
  time,
  withDefaults,
} from '@/core/data/records/recordReader';
import { CONTENT_READERS } from '@/features/content/readContent';

/**
 * Everything but the id may be missing, so code that shows a dialogue needs a substitute for each
 * field.
 */
export type Dialogue = WithId<Partial<DialogueRecord>>;
export type Message = WithId<Partial<MessageRecord>>;

/**
 * Shared by the five stages of a dialogue, of which only the phase is read.
 */
const stage = only({ phase: text });

/**
 * Pairs each field with the reader for its kind. The id is a field like the others, so the caller
 * has to put it into the record, as DialogueMessagesPage does. In `contentSelection` the spread
 * comes first, so the readers named after it win over shared ones of the same name. The maps of
 * `wordCollection` accept any value, and whoever uses one must check its type first.
 */
export const readDialogue = recordReader<Dialogue>({
  id: text,
  userId: text,
  coachId: text,
  dialogueType: text,
  username: text,
  createdAt: time,

  phase: text,
  status: flag,
  extend: text,
  channel: text,
  timezone: text,
  userRoleFilter: text,
  currentCategory: text,
  currentLeadershipQuality: text,
  todaysLeadershipQuality: text,
  title: text,
  lastTitle: text,
  measurement: number,
  currentExplanation: text,
  questioningAIList: list(text),
  connectionError: flag,
  xpStart: number,
  dialogueEnded: flag,
  feedback: text,
  vote: text,

  openTask: flag,
  askHelp: text,
  askReflectionTopic: text,
  askFeedback: text,
  xpEnd: number,
  dialogueStats: only<DialogueStats>({
    counterQuestions: number,
    counterResponses: number,
    counterReflections: number,
  }),

  contentRead: list(only({ id: text, title: text })),
  contentOpened: list(text),
  currentAssessment: text,
  currentAssessmentStatus: text,
  analyzed: flag,
  teamAnalysisFailure: list(text),
  teamAnalysisText: text,
  changedAt: time,

  dialogueStage: only<DialogueStages>({
    mindset: stage,
    awareness: stage,
    activities: stage,
    insights: stage,
    end: stage,
  }),
  contentSelection: list(
    only<Partial<SelectedContent>>({ ...CONTENT_READERS, contentId: text, overlap_length: number }),
  ),
  contentSummary: list(text),
  wordCollection: only({ keys: mapTo(anything), actions: mapTo(anything), intents: mapTo(anything) }),
  lastIntentUser: text,
  sentiments: only({
    total: mapTo(only({ engagements: number })),
    '1stRank': mapTo(only({ value: text, title: text })),
  }),
  lastConclusions: list(text),
  postprocessed: flag,
  askMore: text,
  askMoreProcessed: flag,
});

/**
 * `text` is a list of pieces, which DialogueMessagesPage joins with line breaks, while `message`
 * is a single text. A button without a title or payload gets an empty one, so both can be used as
 * text without a check. A missing `isCoach` reads as false wherever it is tested, and that page
 * then shows the message as the user's.
 */
export const readMessage = recordReader<Message>({
  id: text,
  userId: text,
  dialogueId: text,
  isCoach: flag,
  createdAt: time,
  text: list(text),
  messageFilter: text,
  timezone: text,
  utteranceClass: list(text),
  buttons: list(withDefaults(only({ title: text, payload: text }), { title: '', payload: '' })),
  isBotStart: flag,
  leadership_category: text,
  leadership_quality: list(text),

  vote: text,
  voteSource: text,
  voteUser: list(text),
  voteFeedback: list(text),

  intentClass: text,
  intentQuality: text,
  intentUser: recognisedIntent,
  intentCoach: recognisedIntent,
  intentsList: list(text),

  message: text,
  contentId: text,
  addFollowUp: flag,

  groupId: text,
  coachId: text,
  username: text,

  changedAt: time,
  textOriginal: list(text),
});
