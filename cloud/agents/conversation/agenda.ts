/** The guided part of a session: which question comes when. */
import {
  COMMITMENT_CLASS,
  FURTHER_DEEPENING_CLASSES,
  PROMISE_CLASS,
  STEP_ORDER,
  type Step,
} from '../questionClasses';
import { exampleButton } from './exampleButton';
import { promiseOutcome } from './promiseOutcome';
import type { Turn } from './Turn';

const FEEDBACK_EVERY_CHATS = 7;
/** A chat must be able to end, also when every farewell is switched off. */
const LAST_WORDS = 'Thank you for today.';
/** The app cuts a longer last message short. A goodbye that nobody reads is worse than a missing remark. */
const LAST_WORDS_SHOWN = 60;

export function open(turn: Turn) {
  const { kind, isLaterRound, finishedChats, saidLately } = turn.scene;
  if (isLaterRound) return turn.ask(kind === 'priming' ? 'utter_ask_assessment' : 'utter_ask_progress');
  // A first chat may have been left without an end.
  if (finishedChats === 0 && saidLately.length === 0) turn.say('utter_welcome_to_program');
  return turn.ask(kind === 'priming' ? 'utter_ask_energy_level' : 'utter_ask_satisfaction_level');
}

export function moveOn(turn: Turn) {
  const { conversation, scene } = turn;
  conversation.step = nextStep(turn);
  if (conversation.step === 'end') return end(turn, 'utter_goodbye');
  if (conversation.step === 'awareness' && !conversation.isSmallTalk && scene.moduleName) {
    turn.say('utter_inform_leadership_quality_phase');
  }
  askStep(turn);
}

/** Asks the present step's question, in words that have not been used yet. */
export function askStep(turn: Turn) {
  const { step } = turn.conversation;
  if (step === 'opening') return void open(turn);
  if (step === 'openChat' || step === 'end') return void turn.ask('utter_ask_help', 'mentor');
  if (step === 'activity' && asksForPromise(turn)) return;
  const rivals = step === 'deepening' && !turn.conversation.isSmallTalk ? FURTHER_DEEPENING_CLASSES : [];
  const question = turn.ask([questionClass(step, turn), ...rivals]);
  if (question && step === 'commitment')
    question.buttons = [...suggestion(turn), ...(question.buttons ?? [])];
}

/** In the same words. */
export function askAgain(turn: Turn) {
  const { question } = turn.conversation;
  return question ? turn.add(question) : askStep(turn);
}

/** One of the module's goals, another each time. */
function suggestion({ scene: { goalSuggestions, finishedChats } }: Turn) {
  const goal = goalSuggestions[finishedChats % goalSuggestions.length];
  return goal ? [exampleButton(`I will ${goal.charAt(0).toLowerCase()}${goal.slice(1)}`)] : [];
}

/** The evening looks back at what was promised for the day, unless the person wants another question. */
function asksForPromise(turn: Turn) {
  const { question, isSmallTalk } = turn.conversation;
  const wasAsked = question?.attachment.utterance_class === PROMISE_CLASS;
  return !!turn.scene.promise && !isSmallTalk && !wasAsked && !!turn.ask(PROMISE_CLASS);
}

export function end(turn: Turn, farewellClass: string) {
  turn.conversation.step = 'end';

  let farewell = turn.ask(farewellClass);
  if (!farewell) {
    farewell = { text: LAST_WORDS, attachment: { utterance_class: farewellClass } };
    turn.add(farewell);
    turn.conversation.question = farewell;
  }
  farewell.attachment.event = 'dialogue_end';
  if (turn.reply.map(({ text }) => text).join('  ').length > LAST_WORDS_SHOWN)
    turn.reply.splice(0, turn.reply.length - 1);
}

function nextStep({ conversation: { step }, scene }: Turn): Step {
  // A person who has been talking already is not asked again how the day is.
  if (step === 'opening') return scene.isLaterRound ? 'awareness' : 'mindset';
  if (step === 'openChat' || step === 'end') return 'awareness';
  const wantsFeedback = scene.finishedChats % FEEDBACK_EVERY_CHATS === 2 && !scene.isLaterRound;
  const next = STEP_ORDER[STEP_ORDER.indexOf(step) + 1] ?? 'end';
  return next === 'feedback' && !wantsFeedback ? 'end' : next;
}

function questionClass(step: Exclude<Step, 'end'>, { conversation, scene, reading }: Turn) {
  const { sentiment = '' } = reading ?? {};
  const outcome = reading && promiseOutcome(conversation, reading);
  const isWell = outcome
    ? outcome === 'kept'
    : sentiment.includes('positive') || conversation.mood === 'positive';
  // Whoever skipped the question has told of nothing that could have gone well.
  const wentWell = !!reading && isWell && !sentiment.includes('negative');
  switch (step) {
    case 'mindset':
      return 'utter_ask_mindset';
    case 'awareness':
      return conversation.isSmallTalk ? 'utter_ask_reflection_topic' : 'utter_ask_awareness';
    case 'activity':
      return conversation.isSmallTalk ? 'utter_ask_quiz' : 'utter_ask_activity';
    case 'deepening':
      if (conversation.isSmallTalk) return 'utter_ask_highlight';
      if (scene.kind === 'reflection') return wentWell ? 'utter_ask_highlight' : 'utter_ask_improvement';
      // Someone who feels low needs a first step, not a list of obstacles.
      return reading?.sentiment === 'inform_intention_long' && conversation.mood !== 'negative'
        ? 'utter_ask_challenges'
        : 'utter_ask_preparation';
    case 'commitment':
      return COMMITMENT_CLASS;
    case 'feedback':
      return 'utter_ask_feedback';
  }
}
