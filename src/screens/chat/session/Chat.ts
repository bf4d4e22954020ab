import type { StoreApi } from 'zustand/vanilla';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { WithId } from '@/core/data/gateway/database';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { SessionUser } from '@/core/data/records/user';
import type { Moment } from '@/features/xp/XPProgressBar';
import type { Tips } from '../tips/rankTips';
import type { ChatMessage } from '../transcript/ChatMessage';
import type { Lifetime } from './createLifetime';
import type { Quote } from './pickQuote';

export type Tab = 'Coach' | 'Mentor';
export type Dialogue = WithId<DialogueRecord>;

/** What the cloud says. */
interface Records {
  user: SessionUser;
  dialogue?: Dialogue;
  messages: ChatMessage[];
  /** False while the device's copy is all we have: then a phase or an empty list proves nothing. */
  dialogueConfirmed: boolean;
  messagesConfirmed: boolean;
  /** What has failed and is being tried again. */
  failing: { lookUp?: boolean; dialogue?: boolean; messages?: boolean; opening?: boolean };
}

/** Where the conversation stands, as far as the records do not tell. */
interface Course {
  /** Grows when a session is requested or ended. The opening of an earlier round is dropped. */
  round: number;
  /** The agent's opening is awaited. */
  opening: boolean;
  /** The agent could not hear what was said since the coach's last words. */
  missed: boolean;
  /** The id of the first answer that had to wait for its reply, until all was replied to and the person has answered. */
  firstUnheard?: string;
  tab: Tab;
  /** Unset until the person has chosen how to chat. */
  way?: 'guided' | 'mentor';
  /** The person went on after a session, or asked for the mentor. */
  isAnotherRound: boolean;
  /** The person asked for another round when another dialogue was due. The owner opens that. */
  givesWay?: boolean;
  /** The Coach tab starts a guided session only once. */
  coachTabRequested: boolean;
  changeQuestionAvailable: number;
  promptHistory: string[];
  /** What the experience points play for the person's last answer. */
  moment?: Moment;
  /** A star is to fly into the experience points, as a session begins. Later ones follow the points earned. */
  plusOne?: boolean;
}

/** How far the coach's words are shown, and what the person may do. */
interface Pace {
  /** "skipped" once the person has chosen past it. */
  greeting: 'due' | 'shown' | 'skipped';
  /** The id of the message that is typed out in full. */
  typedMessage?: string;
  /** The person wants to see the coach's words at once. */
  hurried: boolean;
  /** An answer is taken. False from a tap until the reply is shown, so that the same tap counts once. */
  takesAnswer: boolean;
  /** A newcomer has not answered for a while: the aids draw attention to themselves. */
  hesitating: boolean;
  /** The text in the answer field. Only an answer clears it. */
  draft: string;
  /** What was typed for an answer that the device has yet to take. */
  sending?: string;
  draftIsSuggested: boolean;
  /** Something to read while a reply takes long. */
  quote?: Quote;
  shownQuotes: string[];
}

export interface ChatDialog {
  name: 'topics' | 'tutorials' | 'options' | 'inspiration' | 'settings' | 'feedback';
  /** The tutorial to start on. */
  family?: string;
  /** The topics begin with name and life stage. */
  profileFirst?: boolean;
}

export interface ChatState extends Records, Course, Pace {
  /** For the question in play. Unset while those for a new reply are being searched. */
  tips: Tips | undefined;
  /** The person has asked for more detail: a long explanation of a question is no longer cut. */
  explainsInFull: boolean;
  /** What lies over the chat. */
  dialog?: ChatDialog;
}

/** One visit of the chat. The functions of `session/` and `turns/` move it; the screen draws its state. */
export interface Chat extends StoreApi<ChatState> {
  gateway: FirebaseGateway;
  lifetime: Lifetime;
}
