import type { Reading } from '../parser/createParser';
import type { Turn } from './Turn';

/** Shows that the answer was heard: by its intent's own response, else by a line of the classes that it names. */
export function acknowledge(turn: Turn, { candidates, intent: name }: Reading) {
  const intent = candidates.find((candidate) => candidate.intent.intent === name)?.intent;
  const [utteranceClass = 'utter_affirm_indicator'] = intent?.responseUtterances ?? [];
  const response = intent?.responses?.find(
    (text) => turn.isFresh(text) && !turn.scene.saidLately.includes(text),
  );
  if (response) turn.addText(response, utteranceClass);
  else turn.say(utteranceClass);
}
