/*
 * Puts together the prompt for new examples from an intent's title, text and sentiment.
 * IntentLists hands it to the editor of the general examples, not to those of the other tenses.
 */
import type { IntentRecord } from '@/core/data/records/training';
import { countsAsFilled } from '@/core/data/storedText';

/**
 * The first entry contained in the intent's sentiment wins, so a longer sentiment that includes
 * one of these names matches too.
 */
const TASKS = [
  { sentiment: 'inform_negative_long', task: ' describe a failure using the words ', isPersonal: true },
  { sentiment: 'inform_neutral_long', task: ' give a definition of a' },
  { sentiment: 'inform_intention_long', task: ' give a commitment using the word', isPersonal: true },
  {
    sentiment: 'inform_positive_long',
    task: ' articulate and accomplishment using the word',
    isPersonal: true,
  },
  { sentiment: 'question', task: ' ask a question about the word' },
];

/** The prompt that asks for new examples of an intent. An intent without a title has none. */
export function createPrompt(
  intent: Partial<Pick<IntentRecord, 'intentTitle' | 'intentText' | 'sentiment'>>,
) {
  const { intentTitle, intentText = '', sentiment = '' } = intent;
  if (!countsAsFilled(intentTitle)) return undefined;
  // A sentiment without an entry gets the task ' include' and no request to be addressed as I.
  const { task = ' include', isPersonal } = TASKS.find((rule) => sentiment.includes(rule.sentiment)) ?? {};
  // The title "Team" and the text "We work together." give `'Team or We work together'`.
  const words = `'${intentTitle} or ${intentText.replace('.', '')}'`;
  // The parts bring their own leading spaces, as they are joined without any.
  return [
    `Give me 20 examples that${task} ${words}`,
    ' and keep them more general. Do not connect sentences to each other. Do not use numeration and start each line with a #.',
    isPersonal ? ' Address me as I.' : '',
    ` And then make 20 more but replace the words ${words}`,
  ].join('');
}
