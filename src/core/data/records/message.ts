import type { Timestamp } from './Timestamp';
import type { RecognisedIntent } from './training';

/** A suggested answer. A payload that begins with "/" is a command for the agent. */
export interface AnswerButton {
  title: string;
  payload: string;
}

/** messages/{id}: one message of a chat session, a diary statement or a support conversation. */
export interface MessageRecord {
  /** The person whose conversation it is, also in messages of the coach. */
  userId: string;
  dialogueId: string;
  isCoach: boolean;
  createdAt: Timestamp;
  /** The person's text as one entry; for the coach one entry a sentence. */
  text?: string[];
  /** "bot" for the chat itself, "extendedMessage" for the question of a diary statement. */
  messageFilter?: 'bot' | 'extendedMessage';
  timezone?: string;
  /** The classes of the coach's sentences. The person's request for an open chat carries a single text. */
  utteranceClass?: string[] | string;
  buttons?: AnswerButton[];
  /** This message opens the running part of a session. */
  isBotStart?: boolean;
  leadership_category?: string;
  leadership_quality?: string[];

  /** How the person took a question, told from the answer. */
  vote?: 'up' | 'down';
  voteSource?: 'response' | '>50' | 'skip' | 'left' | 'direct';
  /** Thumbs and comments, one entry a sentence. */
  voteUser?: ('up' | 'down' | '')[];
  voteFeedback?: string[];

  /** Written by the back end. */
  intentClass?: string;
  /** The module that the intent names. */
  intentQuality?: string;
  intentUser?: RecognisedIntent;
  intentCoach?: RecognisedIntent;
  /** For each sentence the intent to find tips by, or "". */
  intentsList?: string[];

  /** Diary statements: the text once more, the content it concerns, and false where it must not become a goal. */
  message?: string;
  contentId?: string;
  addFollowUp?: boolean;

  /** Support conversations. `coachId` marks the words of a human coach. */
  groupId?: string;
  coachId?: string;
  username?: string;

  /** Edits from the journal. */
  changedAt?: Timestamp;
  textOriginal?: string[];
}
