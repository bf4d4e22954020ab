import type { AgentMessage } from '@/features/conversation/agent/wire';
import type { Concern } from '../concern/readConcern';
import { isCommitment } from '../isCommitment';
import { asksMentor, type Reading } from '../parser/createParser';
import { partRemark } from '../parser/partRemark';
import { type Command, commandOf, ratingOf } from '../parser/readAnswer';
import {
  CARE_CLASS,
  FOLLOW_UP_CLASSES,
  OPEN_CHAT_CLASS,
  PROMISE_CLASS,
  SMALLER_COMMITMENT_CLASS,
} from '../questionClasses';
import { acknowledge } from './acknowledge';
import { adviseOn, guide, MENTOR_INTENT } from './advise';
import { askAgain, askStep, end, moveOn, open } from './agenda';
import { type Conversation, isAsked, type Mood, moodOf, NEW_CONVERSATION } from './Conversation';
import { askWhetherSafe, hearConcern, isAskedForMore, isWatchful, takeCare } from './care';
import { hearGrief } from './grief';
import type { Scene } from './Scene';
import { Turn } from './Turn';

/** More would turn six rounds into an interrogation. */
const MOST_FOLLOW_UPS = 2;
/** Asked of somebody who does not know the answer. */
const GUESS_CLASS = 'utter_ask_guess';

/** After these the chat ends by itself, once the answer has been heard. */
const LAST_STEPS: Conversation['step'][] = ['commitment', 'feedback'];

const AFFIRMED_BY = {
  refuse: 'utter_affirm_refusal',
  thanks: 'utter_affirm_thanks',
  safe: 'utter_affirm_safety',
};
/** There is no story behind "none". */
const NAMES_NOTHING = /^(none|nobody|no ?one|nothing|never|nowhere)\b.{0,12}$/i;
const PREPARATION_CLASS = 'utter_ask_preparation';

type Incoming = Omit<AgentMessage, 'sender'>;

/** The agent's reply to one message, and the conversation after it. Changes nothing that it is given. */
export function respond(before: Conversation, incoming: Incoming, scene: Scene) {
  const starts = /^\/request_\w+_session$/.test(incoming.message);
  const turn = new Turn(scene, starts ? NEW_CONVERSATION : before);

  if (starts) begin(turn, incoming.message === '/request_continue_session');
  else hear(turn, incoming);
  // Authors can switch off the last line of any class.
  while (!turn.conversation.question && !turn.conversation.danger) moveOn(turn);

  const { conversation, reply, intent } = turn;
  return {
    conversation,
    reply: reply.map((item) => ({ ...item, attachment: { ...item.attachment, intent } })),
  };
}

function begin(turn: Turn, isOpenChat: boolean) {
  if (isOpenChat) turn.conversation.step = 'openChat';
  if (turn.scene.isInDanger) askWhetherSafe(turn);
  else if (isOpenChat) turn.ask(OPEN_CHAT_CLASS, 'mentor');
  else open(turn);
}

/**
 * What an answer is taken for, the first that fits:
 * 1. a rating, where one was asked for;
 * 2. danger, or what the person says while she is in danger;
 * 3. grief. (A hint of harm only puts a line of help before what follows.)
 * 4. a command or a complaint about the chat, if the answer says nothing else, or a goodbye at its end;
 * 5. a question to the mentor;
 * 6. a hint of harm that wants a question for more;
 * 7. an answer to the question that waits, perhaps a promise.
 */
function hear(turn: Turn, { message, metadata }: Incoming) {
  // On the Coach tab the message may be only the last clause of what was written.
  let text = (metadata?.mode === 'Coach' && metadata.extraPrompt) || message;
  const { conversation, scene } = turn;
  // Read as late as can be: on a slow line the first answer gets here before the choice is stored.
  if (conversation.step === 'opening' || conversation.step === 'mindset')
    conversation.isSmallTalk = scene.isSmallTalk;
  if (conversation.step === 'end') Object.assign(conversation, { step: 'openChat', question: undefined });

  let command = commandOf(text);
  // Asked for more, "No" and "Stop" leave the matter, not the chat.
  const leaves = command === 'decline' || (command === 'goodbye' && /\bstop\b/i.test(text));
  if (leaves && isAskedForMore(conversation)) command = 'refuse';
  const rating = conversation.step === 'opening' && !conversation.danger && ratingOf(text);
  if (rating) return hearRating(turn, rating);
  const { remark, rest } = partRemark(text);
  // "This is pointless" is grave where it is said of life, but not of the chat.
  const concern = hearConcern(turn, remark === 'rebuff' && rest ? rest : text, command);
  if (!concern && !LAST_STEPS.includes(conversation.step) && endsInGoodbye(text)) command ??= 'goodbye';
  if (takeCare(turn, text, command, concern) || hearGrief(turn, text, command, concern)) return;
  if (command || (remark === 'rebuff' && !concern)) return obey(turn, command ?? 'rebuff');
  if (remark === 'correct') turn.say('utter_affirm_correction');
  if (remark) text = rest;

  const reading = scene.parse(text);
  turn.reading = reading;
  const asks = asksMentor(reading);
  // After danger no tip is right for "How do I get out of here?"
  const seeksAdvice = concern
    ? asks && !isWatchful(turn)
    : asks || wantsAdvice(turn, reading, metadata?.mode === 'Mentor');
  if (seeksAdvice) {
    turn.intent = MENTOR_INTENT;
    adviseOn(turn, text);
  } else if (concern) askForMore(turn, concern);
  else hearAnswer(turn, text, reading);
  conversation.lastAnswer = text;
}

/** "Nothing. My tram is here. Bye!" */
const endsInGoodbye = (text: string) =>
  commandOf(text.split(/[.!\n]/).findLast((sentence) => sentence.trim()) ?? '') === 'goodbye';

function hearRating(turn: Turn, rating: number) {
  const mood = rating < 3 ? 'negative' : rating > 3 ? 'positive' : 'default';
  Object.assign(turn.conversation, { mood, rated: mood });
  if (rating > 3) turn.intent = 'inform_sentiment';
  turn.say(turn.scene.isLaterRound ? 'utter_confirm_assessment' : 'utter_affirm_assessment');
  moveOn(turn);
}

/** What is told to the mentor wants advice, too. */
function wantsAdvice({ conversation }: Turn, { sentiment, topic }: Reading, isOnMentorTab: boolean) {
  if (!isOnMentorTab && conversation.step !== 'openChat') return false;
  const askedForConcern = !isAsked(conversation, 'utter_recommend_advice_ask_further');
  return sentiment.includes('negative') || (askedForConcern && !!topic && !sentiment.includes('positive'));
}

/** The agenda waits, since there may be more to say. What sounds like harm is no promise: another is asked for. */
function askForMore(turn: Turn, concern?: Concern) {
  const lacksPromise = turn.conversation.step === 'commitment';
  if (lacksPromise && concern === 'body') askStep(turn);
  else turn.ask(CARE_CLASS, lacksPromise ? 'mentor' : 'followUp');
}

function hearAnswer(turn: Turn, text: string, reading: Reading) {
  const { conversation } = turn;
  const { step, detour, question } = conversation;
  if (step === 'opening' || step === 'mindset') conversation.mood = moodWith(conversation, moodOf(reading));
  // After a first answer the app would take a failure for a call for the mentor.
  if (step !== 'opening') turn.intent = reading.intent;

  if (step === 'feedback') {
    turn.say('utter_affirm_feedback');
    return moveOn(turn);
  }
  const commits = step === 'commitment' && isCommitment(text, reading, question?.attachment.utterance_class);
  if (commits) {
    conversation.commitment = text.trim();
    turn.say('utter_confirm_commitment');
  } else if (turn.reply.length === 0) acknowledge(turn, reading);

  if (step === 'openChat') {
    turn.intent = MENTOR_INTENT;
    return askStep(turn);
  }
  if (step === 'commitment' && detour === 'mentor' && !commits) return askStep(turn);
  const followUp = commits || detour ? undefined : followUpClass(conversation, reading, text);
  if (!followUp || !turn.followUp(followUp, step === 'commitment' ? [] : FOLLOW_UP_CLASSES)) moveOn(turn);
  else conversation.followUps += 1;
}

/** The rating has the last word: words against it, which may be misread, make it a mixed day at most. */
function moodWith({ mood, rated = 'default' }: Conversation, said: Mood): Mood {
  if (said === 'default') return mood;
  return rated === 'default' || said === rated ? said : 'default';
}

function followUpClass(conversation: Conversation, { sentiment }: Reading, text: string) {
  const { step, followUps } = conversation;
  if (step === 'opening' || followUps >= MOST_FOLLOW_UPS) return undefined;
  // What comes next asks on by itself, and "When will there be a quiet moment?" has no longer answer than "Tonight".
  if (isAsked(conversation, PROMISE_CLASS) || isAsked(conversation, PREPARATION_CLASS)) return undefined;
  if (step === 'commitment') return SMALLER_COMMITMENT_CLASS;
  if (NAMES_NOTHING.test(text.trim())) return undefined;
  // Later questions ask for difficulties, so naming one there is no sign of a low mood.
  if (sentiment === 'inform_negative_short' || (sentiment === 'inform_negative_long' && step === 'mindset')) {
    return 'utter_ask_habit_insight';
  }
  return sentiment.endsWith('_long') ? undefined : 'utter_ask_rapport_extended';
}

function obey(turn: Turn, command: Command) {
  const { question, detour, step } = turn.conversation;
  switch (command) {
    case 'goodbye':
      return end(turn, 'utter_goodbye_early');
    case 'decline':
      // "No" to "How did it go?"
      if (isAsked(turn.conversation, PROMISE_CLASS) && turn.say('utter_affirm_missed_promise'))
        return moveOn(turn);
      return step === 'openChat' ? end(turn, 'utter_goodbye_early') : skip(turn);
    case 'repeat':
      return askAgain(turn);
    case 'guide':
      return guide(turn);
    case 'mentor':
      turn.intent = MENTOR_INTENT;
      return void turn.ask('utter_ask_help', 'mentor');
    case 'next':
      return skip(turn);
    case 'why':
    case 'explain':
      if (question?.attachment.explanation)
        turn.addText(question.attachment.explanation, 'utter_inform_advice');
      return command === 'why' ? askAgain(turn) : rephrase(turn);
    case 'change':
      return rephrase(turn);
    case 'identify':
      turn.say('utter_inform_identity');
      return askStep(turn);
    case 'greet':
      turn.say('utter_affirm_greeting');
      return askStep(turn);
    case 'correct':
      turn.say('utter_affirm_correction');
      return askAgain(turn);
    case 'privacy':
      turn.say('utter_inform_privacy');
      return askStep(turn);
    case 'rebuff':
      return giveWay(turn);
    case 'unsure':
      turn.say('utter_affirm_unsure');
      if (detour || step === 'opening' || step === 'feedback' || isAsked(turn.conversation, PROMISE_CLASS))
        return moveOn(turn);
      if (!turn.followUp(step === 'commitment' ? SMALLER_COMMITMENT_CLASS : GUESS_CLASS)) moveOn(turn);
      return;
    case 'refuse':
    case 'thanks':
    case 'safe':
      turn.say(AFFIRMED_BY[command]);
      return step === 'openChat' ? askStep(turn) : leaveQuestion(turn);
    case 'needHelp':
      return askForMore(turn);
    default:
      return command satisfies never;
  }
}

function skip(turn: Turn) {
  turn.say(turn.conversation.detour === 'mentor' ? 'utter_affirm_continue' : 'utter_affirm_skip');
  leaveQuestion(turn);
}

function leaveQuestion(turn: Turn) {
  const { detour, step } = turn.conversation;
  // Coming back from the mentor, the person still has the step's question before them.
  if (detour === 'mentor' && step !== 'openChat' && step !== 'opening') askStep(turn);
  else moveOn(turn);
}

/** The first rebuff is met with the way out. After a second the coach does not press on. */
function giveWay(turn: Turn) {
  if (turn.conversation.wasRebuffed) return end(turn, 'utter_goodbye_early');
  turn.conversation.wasRebuffed = true;
  turn.say('utter_affirm_rebuff');
  moveOn(turn);
}

function rephrase(turn: Turn) {
  if (turn.conversation.step === 'opening') return moveOn(turn);
  turn.say('utter_affirm_change');
  askStep(turn);
}
