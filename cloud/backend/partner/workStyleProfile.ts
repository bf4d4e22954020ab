/** The one test of the stand-in for the partner service. */
import type { PartnerScore } from '@/core/data/records/assessment';

export const TEST_KEY = 'work_style';
const TEST_NAME = 'Work Style Profile';

/** Each with what it says of a low, a middle and a high value. */
const TRAITS = {
  initiative: {
    name: 'Initiative',
    descriptions: [
      'You like a clear brief before you begin, and then you see it through.',
      'You step forward where you know the ground, and wait where you do not.',
      'You see what needs doing and begin before anybody asks.',
    ],
  },
  adaptability: {
    name: 'Adaptability',
    descriptions: [
      'You do your best work when plans hold. Sudden changes cost you energy.',
      'You go along with a change once you have understood its reason.',
      'You find your feet quickly when the plan changes.',
    ],
  },
  teamwork: {
    name: 'Teamwork',
    descriptions: [
      'You think best on your own, and share your work when it is done.',
      'You move between working alone and with others, as the task asks.',
      'You think out loud, ask early and share what you know.',
    ],
  },
  stamina: {
    name: 'Stamina',
    descriptions: [
      'You run on fresh ideas. Long stretches go better in short stages.',
      'You keep going as long as you can see that you are getting somewhere.',
      'You stay with a task long after its novelty has worn off.',
    ],
  },
};

interface Statement {
  /** The question's id at the service. */
  id: string;
  trait: keyof typeof TRAITS;
  text: string;
  /** Agreeing speaks against the trait. */
  isReversed?: boolean;
}

const DRAFTS: Omit<Statement, 'id'>[] = [
  { trait: 'initiative', text: 'When a task belongs to nobody, I pick it up.' },
  { trait: 'adaptability', text: 'I can rearrange my day at short notice without losing my stride.' },
  { trait: 'teamwork', text: 'I show my work to others while it is still rough.' },
  { trait: 'stamina', text: 'In the third week of a project I work as steadily as in the first.' },
  { trait: 'initiative', text: 'I keep a suggestion to myself until I am asked for it.', isReversed: true },
  {
    trait: 'adaptability',
    text: 'I hold on to an old tool long after a new one has come.',
    isReversed: true,
  },
  { trait: 'teamwork', text: 'I would rather be stuck for a day than ask a colleague.', isReversed: true },
  { trait: 'stamina', text: 'After a second failed try I turn to something else.', isReversed: true },
  { trait: 'initiative', text: 'I am often the one who writes the first draft.' },
  { trait: 'adaptability', text: 'In a new team I feel at home within days.' },
  { trait: 'teamwork', text: 'I pass on what I have learned before anybody needs it.' },
  { trait: 'stamina', text: 'I give the last dull tenth of a job the same care as the rest.' },
];

/** The ids count up as texts too: the app asks the questions in the order of their ids. */
export const STATEMENTS: Statement[] = DRAFTS.map((draft, index) => ({
  ...draft,
  id: `q${String(index + 1).padStart(2, '0')}`,
}));

/** `answers` are the numbers 1 to 5 by question id. A trait without any answer has no score. */
export function partnerScores(answers: Map<string, number>): Record<string, PartnerScore> {
  const scores: Record<string, PartnerScore> = {};
  for (const [key, { name, descriptions }] of Object.entries(TRAITS)) {
    const shares = STATEMENTS.flatMap(({ id, trait, isReversed }) => {
      const answer = answers.get(id);
      if (trait !== key || answer === undefined) return [];
      return (isReversed ? 5 - answer : answer - 1) / 4;
    });
    if (shares.length === 0) continue;
    const value = Math.round((shares.reduce((sum, share) => sum + share) / shares.length) * 100);
    const trait_description = descriptions[value < 35 ? 0 : value <= 65 ? 1 : 2];
    scores[key] = { test_name: TEST_NAME, trait_name: name, trait_description, value, range: 100 };
  }
  return scores;
}
