import type { Reading } from '../parser/createParser';
import type { Conversation } from './Conversation';
import type { Turn } from './Turn';

/** Shows that the answer was heard: by its intent's own response, else by a line of the classes that it names. */
export function acknowledge(turn: Turn, { candidates, intent: name, sentiment }: Reading) {
  const byContext = sentiment === 'inform_neutral_long' && contextClass(turn.conversation);
  if (byContext && turn.say(byContext)) return;

  const intent = candidates.find((candidate) => candidate.intent.intent === name)?.intent;
  const [utteranceClass = 'utter_affirm_indicator'] = intent?.responseUtterances ?? [];
  const response = intent?.responses?.find(
    (text) => turn.isFresh(text) && !turn.scene.saidLately.includes(text),
  );
  if (response) turn.addText(response, utteranceClass);
  else turn.say(utteranceClass);
}

/** Plain words take their tone from the question: "The baby was awake" is no neutral reason for a bad morning. */
function contextClass({ step, mood, question }: Conversation) {
  if (question?.attachment.utterance_class === 'utter_ask_habit_insight') return 'utter_affirm_understanding';
  // Here the answer names a task, and a remark on a word in it would miss the point.
  if (step === 'activity' || step === 'deepening') return 'utter_affirm_rapport_extended';
  if (step !== 'mindset' || mood === 'default') return undefined;
  return mood === 'positive' ? 'utter_compliment_accomplishments' : 'utter_affirm_understanding';
}
