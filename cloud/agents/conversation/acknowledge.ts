import { type Reading, responsesOf } from '../parser/createParser';
import type { Conversation } from './Conversation';
import { promiseOutcome } from './promiseOutcome';
import type { Turn } from './Turn';

const PLAIN_CLASS = 'utter_affirm_indicator';

/** Shows that the answer was heard: by its intent's own response, else by a line of the classes that it names. */
export function acknowledge(turn: Turn, reading: Reading) {
  const { scene, conversation } = turn;
  const { best, sentiment } = reading;
  const outcome = promiseOutcome(conversation, reading);
  if (outcome === 'missed' && turn.say('utter_affirm_missed_promise')) return;
  // "I was nervous but I said it anyway" wants no consolation.
  if (outcome && sentiment.includes('negative') && turn.say('utter_affirm_rapport_extended')) return;

  const classes = best?.intent.responseUtterances?.length ? best.intent.responseUtterances : [PLAIN_CLASS];
  const response =
    best && responsesOf(best).find((text) => turn.isFresh(text) && !scene.saidLately.includes(text));

  // An example is what staff have taught, which goes before a guess from the context.
  const isTaught = response && best.matchedTense;
  // Asked for what is hard, people name what they miss or must do: "A good night" is no good news, "I have to present"
  // no plan.
  const isWish =
    !best?.matchedTense &&
    conversation.step === 'mindset' &&
    conversation.rated === 'negative' &&
    /positive|intention/.test(sentiment);
  // In the morning a task is still to be done: "Two pages would be nice" is no success.
  const isAhead =
    scene.kind === 'priming' &&
    /^(activity|deepening)$/.test(conversation.step) &&
    sentiment.includes('positive');
  const hasLittleTone = isWish || isAhead || sentiment === 'inform_neutral_long';
  const byContext = !isTaught && hasLittleTone && contextClass(conversation, !!response);
  if (byContext && turn.say(byContext)) return;
  if (response) return turn.addText(response, classes[0] ?? PLAIN_CLASS);

  const first = Math.floor(scene.random() * classes.length);
  for (const name of [...classes.slice(first), ...classes.slice(0, first), PLAIN_CLASS]) {
    if (turn.say(name)) return;
  }
}

/**
 * Plain words may take their tone from the question: "The baby was awake" is no neutral reason for a bad morning.
 * They are never praised for it, since they may hold a trouble that the parser has missed.
 */
function contextClass({ step, mood, rated, question }: Conversation, hasResponse: boolean) {
  if (question?.attachment.utterance_class === 'utter_ask_habit_insight') return 'utter_affirm_understanding';
  // Here the answer names a task, and a remark on a word in it would miss the point.
  if (step === 'activity' || step === 'deepening') return 'utter_affirm_rapport_extended';
  const isLow = mood === 'negative' || rated === 'negative';
  if (step !== 'mindset' && !(step === 'awareness' && isLow)) return undefined;
  return isLow || (mood === 'positive' && !hasResponse) ? 'utter_affirm_understanding' : undefined;
}
