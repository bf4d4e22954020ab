import type { LifeStageRequirement } from './catalogue';
import type { SelectedContent } from './content';
import type { SentimentSummary } from './insight';
import type { Timestamp } from './Timestamp';

/** The two chats of a day: priming in the morning, reflection in the evening. */
export type SessionKind = 'priming' | 'reflection';
export const SESSION_KINDS: readonly SessionKind[] = ['priming', 'reflection'];

/** "feedback", "ended" and "open" stand only in old records. */
type DialoguePhase =
  | 'created'
  | 'session_requested'
  | 'utterance_sent'
  | 'running'
  | 'session_ended'
  | 'session_ended_earlier'
  | 'feedback'
  | 'ended'
  | 'open';

export type StageName = 'mindset' | 'awareness' | 'activities' | 'insights' | 'end';
/** In the order in which a chat passes them. */
export const STAGES: StageName[] = ['mindset', 'awareness', 'activities', 'insights', 'end'];
/** A stage's phase is "started", then "ended". */
export type DialogueStages = Partial<Record<StageName, { phase?: string }>>;

export interface DialogueStats {
  /** Messages of the coach. */
  counterQuestions?: number;
  /** Answers of more than 15 characters. */
  counterResponses?: number;
  /** Answers of more than 50 characters. */
  counterReflections?: number;
}

/** dialogues/{id}/postprocess/dialogueEnded: writing it starts the back end's analysis. The dialogue gets the same fields. */
export interface DialoguePostprocessRecord {
  phase: 'session_ended' | 'session_ended_earlier';
  dialogueEnded: true;
  /** The person answered a question for help, a topic or feedback. */
  openTask?: boolean;
  askHelp?: string;
  askReflectionTopic?: string;
  askFeedback?: string;
  xpEnd?: number;
  dialogueStats?: DialogueStats;
}

interface Course {
  phase: DialoguePhase;
  status: boolean;
  /** "add" for a finished session that was opened again, "running" for one that was continued. */
  extend: 'add' | 'running';
  channel: 'browser' | 'mobile' | 'alexa';
  timezone: string;
  userRoleFilter: LifeStageRequirement;
  currentCategory: string;
  currentLeadershipQuality: string;
  todaysLeadershipQuality: string;
  title: string;
  /** The title of the session before. */
  lastTitle: string;
  /** The first answer, 1 to 5. */
  measurement: number;
  /** Why the coach asks the present question. */
  currentExplanation: string;
  /** What the questioning function has asked so far. */
  questioningAIList: string[];
  /** An exchange with the agent has failed. */
  connectionError: boolean;
  xpStart: number;
  dialogueEnded: boolean;
  feedback: string;
  vote: 'up' | 'down' | '';
}

interface FromOtherScreens {
  contentRead: { id?: string; title?: string }[];
  contentOpened: string[];
  currentAssessment: string;
  currentAssessmentStatus: 'created' | 'running' | 'ended';
  /** Staff have opened it. */
  analyzed: boolean;
  /** Why it failed, as staff see it. */
  teamAnalysisFailure: string[];
  teamAnalysisText: string;
  changedAt: Timestamp;
}

interface FromBackEnd {
  dialogueStage: DialogueStages;
  /** Old entries may lack any of the content's fields. */
  contentSelection: Partial<SelectedContent>[];
  /** One idea for each entry of `contentSelection`. */
  contentSummary: string[];
  wordCollection: Partial<Record<'keys' | 'actions' | 'intents', Record<string, unknown>>>;
  /** The intent of the person's latest answer. */
  lastIntentUser: string;
  sentiments: SentimentSummary;
  lastConclusions: string[];
  postprocessed: boolean;
  /** Only in old records. */
  askMore: string;
  askMoreProcessed: boolean;
}

type Ending = Omit<DialoguePostprocessRecord, 'phase' | 'dialogueEnded'>;

/** dialogues/{id}: one chat session or one support conversation. */
export interface DialogueRecord extends Partial<Course & Ending & FromOtherScreens & FromBackEnd> {
  userId: string;
  /** "agent" for the bot; in support conversations a team code or "default". */
  coachId: string;
  dialogueType: SessionKind | 'SUPPORT';
  /** In support conversations: the name of the user. */
  username?: string;
  createdAt: Timestamp;
}
