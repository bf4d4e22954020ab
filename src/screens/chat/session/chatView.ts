/** What the state of a chat means for the screen. */
import type { DialogueRecord } from '@/core/data/records/dialogue';
import { isGrave, isInDanger } from '@/features/conversation/distress';
import { hasClass, lastCoachMessage } from '../transcript/ChatMessage';
import { ratingScaleOf } from '../transcript/ratingScaleOf';
import type { ChatState } from './Chat';

const END_PHASES = ['session_ended', 'session_ended_earlier', 'feedback', 'ended'];

export const hasEnded = (dialogue: DialogueRecord | undefined): boolean =>
  END_PHASES.includes(dialogue?.phase ?? '');

/** The session's first answer has not been given. */
export const awaitsFirstAnswer = ({ dialogue }: ChatState): boolean =>
  dialogue?.phase === 'session_requested';

type ChatView = 'loading' | 'intro' | 'rating' | 'conversation' | 'ended';

export function chatView(state: ChatState): ChatView {
  const { dialogue, messages, opening, way, messagesConfirmed } = state;
  if (!dialogue || opening) return 'loading';
  if (hasEnded(dialogue)) return messages.length > 0 || messagesConfirmed ? 'ended' : 'loading';
  if (!dialogue.phase || dialogue.phase === 'created' || messages.length === 0) return 'loading';
  if (!ratingScaleOf(messages.at(-1))) return 'conversation';
  return !way && awaitsFirstAnswer(state) ? 'intro' : 'rating';
}

export const isFailing = ({ failing }: ChatState): boolean => Object.values(failing).includes(true);

const wasLastToSpeak = ({ messages }: ChatState) => messages.at(-1)?.isCoach === false;

/** The agent could not hear the person, and no coach has spoken since. */
export const missedNow = (state: ChatState): boolean => wasLastToSpeak(state) && state.missed;

/** The session has ended on words that the coach could not hear. */
export const endedUnheard = (state: ChatState): boolean =>
  hasEnded(state.dialogue) && wasLastToSpeak(state) && state.dialogue?.connectionError === true;

export const awaitsReply = (state: ChatState): boolean => wasLastToSpeak(state) && !state.missed;

/** This is no moment for tips, topics and quick answers: it may be a cry for help that the coach did not answer. */
export const needsCare = (state: ChatState): boolean =>
  missedNow(state) || isGrave(lastCoachMessage(state.messages));

/** The back end notes the stages a moment after the reply to the first answer. An open chat gets none. */
export const awaitsStages = ({ dialogue, messages, tab }: ChatState): boolean =>
  !dialogue?.dialogueStage &&
  tab === 'Coach' &&
  messages.findIndex(({ isCoach }) => !isCoach) === messages.length - 2 &&
  !hasClass(messages.at(-1), 'utter_inform_openchat');

export function isCoachTyping(state: ChatState): boolean {
  const view = chatView(state);
  if (view === 'intro') return state.greeting === 'due';
  const last = state.messages.at(-1);
  return view !== 'loading' && last?.isCoach === true && last.uid !== state.typedMessage;
}

/** The question stands there in full, and the buttons that answer it may be offered. */
export const isQuestionOpen = (state: ChatState): boolean =>
  state.takesAnswer && !awaitsReply(state) && !isCoachTyping(state);

export const showsAtOnce = ({ user, hurried }: ChatState): boolean => user.features?.fastmode || hurried;

/** How far the reflection has come, from 0 to 10. */
export function getChatResultScore(dialogue: DialogueRecord | undefined): number {
  const { keys, actions = {} } = dialogue?.wordCollection ?? {};
  const { mindset, awareness, activities } = dialogue?.dialogueStage ?? {};
  const score = keys ? (Object.keys(keys).length + Object.keys(actions).length) / 10 : 0;
  if (score > 10) return 9;
  if (activities?.phase === 'ended' && score < 7.5) return 7.5;
  if (awareness?.phase === 'ended' && score < 5) return 5;
  if (mindset?.phase === 'ended' && score < 3) return 3;
  return mindset?.phase === 'started' && score < 1 ? 1.5 : score;
}

/**
 * What the button for leaving does. A session that has begun is ended first, so that its results come; but not that of
 * somebody in danger, who finds it again as she left it.
 */
export function wayOut(state: ChatState): 'close' | 'endEarly' | 'leave' {
  const { dialogue, messages } = state;
  if (hasEnded(dialogue)) return 'leave';
  if (!dialogue || messages.length === 0 || isInDanger(messages)) return 'close';
  return dialogue.dialogueStage?.mindset?.phase || !awaitsFirstAnswer(state) ? 'endEarly' : 'close';
}
