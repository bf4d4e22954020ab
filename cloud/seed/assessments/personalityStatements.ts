import { DEMO_PROJECT } from '@/core/demoProject';
import { picture } from '../picture';
import type { QuestionnaireDraft } from './QuestionnaireDraft';

/** With fifteen questions, three strong answers of this weight lead from the middle to either end. */
const WEIGHT = 12.5;

const STATEMENTS: [trait: string, direction: 1 | -1, text: string][] = [
  ['O', 1, 'On a menu I look for the dish that I have never tasted.'],
  ['C', 1, 'My bag is packed the evening before a journey.'],
  ['E', 1, 'After an evening among people I come home with more energy than I left with.'],
  ['A', 1, 'When somebody snaps at me, I assume that they have had a hard day.'],
  ['N', 1, 'An unanswered message can occupy my mind for hours.'],
  ['O', -1, 'Once I have found a way that works, I see no reason to try another.'],
  ['C', -1, 'It takes a deadline on the doorstep to get me started.'],
  ['E', -1, 'When a plan to meet up falls through, I am secretly glad.'],
  ['A', -1, 'I would rather win a debate than keep the peace.'],
  ['N', -1, 'If I miss my train, I shrug and wait for the next.'],
  ['O', 1, 'I can lose an afternoon to a subject that is of no use to me.'],
  ['C', 1, 'I keep small promises even when the other person has forgotten them.'],
  ['E', 1, 'In a silent waiting room I am the one who says the first word.'],
  ['A', 1, 'I gladly change my plans when a friend needs a hand.'],
  ['N', 1, 'The night before an important day I go through all that could go wrong.'],
];

export const PERSONALITY_TEST: QuestionnaireDraft = {
  id: DEMO_PROJECT.oceanQuestionnaireId,
  category: 'OCEAN',
  title: 'Personality Test',
  subtitle: 'Your Big Five in Three Minutes',
  text: '<p>Five broad traits describe much of how people differ: openness, conscientiousness, extroversion, agreeableness and how easily stress gets to them.</p><p>Read <strong>15 statements</strong> and say how well each fits you. Answer as you are, not as you would like to be. No result is better than another, and none is a diagnosis.</p>',
  backgroundColor: '#5B6FC7',
  icon: picture('icon-open_mind'),
  url: picture('scene-inner_critic'),
  questions: STATEMENTS.map(([trait, direction, question]) => ({
    type: 'likert',
    question,
    pointsScaleLikert: { [trait]: direction * WEIGHT },
  })),
};
