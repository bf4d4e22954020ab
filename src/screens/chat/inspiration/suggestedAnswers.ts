import type { ContentRecord } from '@/core/data/records/content';
import { pickOne } from '@/core/platform/chance';
import type { ChatMessage } from '../transcript/ChatMessage';

export type CommitType = 'should' | 'wish' | 'will';

const OPENINGS: Record<CommitType, string> = { should: 'I should ', wish: 'I wish to ', will: 'I will ' };
const ASKS_FOR_ACTION = /priorit|activit|task|prep|expectation|help/;
const FEW_TIPS = 3;
const SHORTEST_ACTION = 5;
const REFLECTION_STARTERS = [
  'Today, I am interested in ',
  'My day is fantastic, because ',
  'I was always inspired by ',
  'Today I was really good in ',
  'I have challenges with ',
];

export interface Occasion {
  question?: Pick<ChatMessage, 'utteranceClass'>;
  /** Actions are wanted, whatever the question. */
  actionFlag?: boolean;
}

/** Answers drawn by chance from the tips: actions where they are wanted and there are any, else something to reflect on. */
export function suggestedAnswers(
  tips: readonly ContentRecord[],
  { question, actionFlag }: Occasion,
): string[] {
  const wantsActions = actionFlag || ASKS_FOR_ACTION.test(question?.utteranceClass.at(-1) ?? '');
  const actions = wantsActions ? actionsOf(tips) : [];
  return [...new Set(actions.length > 0 ? actions : tips.flatMap((tip) => reflectionOn(tip) ?? []))];
}

const actionsOf = (tips: readonly ContentRecord[]) =>
  tips
    .flatMap(({ validated, actions = [] }) => {
      if (!validated) return [];
      return tips.length <= FEW_TIPS ? [pickOne(actions), pickOne(actions)] : [pickOne(actions)];
    })
    .flatMap((action = '') => (action.length >= SHORTEST_ACTION ? action : []));

const reflectionOn = ({ validated, explanation = [] }: ContentRecord) =>
  pickOne(validated && explanation.length > 0 ? explanation : REFLECTION_STARTERS);

/** An action, said as firmly as the person has chosen. */
export const withCommitment = (action: string, commitType: CommitType): string =>
  action.replace(OPENINGS.will, OPENINGS[commitType]);
