import type { QuestionnaireQuestionRecord, Weights } from '@/core/data/records/questionnaire';
import { DEMO_PROJECT } from '@/core/demoProject';
import { picture } from '../picture';
import type { QuestionnaireDraft } from './QuestionnaireDraft';

const { code: edition } = DEMO_PROJECT.brandedEditions.northlight;
const [CALM, CREW, COURSE] = [`${edition}_clm`, `${edition}_crw`, `${edition}_crs`];

type Response = [text: string, points: Weights, scene?: string];

function situation(question: string, responses: Response[], scene?: string): QuestionnaireQuestionRecord {
  const record: QuestionnaireQuestionRecord = {
    type: 'single',
    question,
    imageUrl_question: scene && picture(scene),
    responses: responses.map(([text]) => text),
  };
  responses.forEach(([, points, shown], index) => {
    record[`pointsResponse${index}`] = points;
    record[`imageUrl${index}`] = shown && picture(shown);
  });
  return record;
}

/** The questionnaire of the branded edition, with three traits of its own. */
export const LEADERSHIP_COMPASS: QuestionnaireDraft = {
  id: 'leadership-compass',
  category: 'CUSTOM',
  program: edition,
  title: 'Leadership Compass',
  subtitle: 'How You Lead in Rough Weather',
  text: '<p>Four situations that every leader meets in a time of change. Choose what you would <strong>really</strong> do, and bring the result to our next session.</p>',
  backgroundColor: '#17695F',
  icon: picture('icon-steady_lead'),
  url: picture('scene-steady_lead'),
  custom: { [CALM]: { code: 'clm', item: 'custom' }, [CREW]: { code: 'crw' }, [COURSE]: { code: 'crs' } },
  questions: [
    situation(
      'Ten minutes before the team meeting you learn that the budget is cut. What do you do?',
      [
        [
          'I take a short walk, then tell them what I know and what I do not know yet.',
          { [CALM]: 8, [COURSE]: 2 },
        ],
        ['I ask the team at once how they would save the money.', { [CREW]: 8, [COURSE]: -2 }],
        ['I cancel the meeting and write a new plan on my own.', { [COURSE]: 5, [CREW]: -8, [CALM]: -5 }],
      ],
      'scene-decisions',
    ),
    situation('Where does your first free hour of a hectic week go?', [
      ['To a quiet place, to sort my thoughts.', { [CALM]: 8, [CREW]: -2 }, 'scene-calm'],
      ['To a coffee with whoever has gone quiet.', { [CREW]: 8, [COURSE]: -2 }, 'scene-people'],
      ['To the plan for the next quarter.', { [COURSE]: 8, [CALM]: -2 }, 'scene-career_compass'],
    ]),
    situation('A valued colleague calls the new way of working a mistake, in front of everybody.', [
      ['I thank her, and ask what she sees that I may have missed.', { [CREW]: 5, [CALM]: 2 }],
      ['I explain once more why we are doing it, and what happens next.', { [COURSE]: 8, [CREW]: -2 }],
      ['I answer more sharply than I meant to, and regret it in the evening.', { [CALM]: -8, [CREW]: -5 }],
    ]),
    situation('It is Friday, and nothing is decided yet. What does your team hear from you?', [
      ['Three lines: what is settled, what is open, when they will hear more.', { [COURSE]: 5, [CALM]: 2 }],
      ['A call to each of them, to hear how they are.', { [CREW]: 5 }],
      ['Nothing. I wait until there is news.', { [COURSE]: -10, [CREW]: -2 }],
    ]),
  ],
  resultTexts: {
    [CALM]: {
      text: 'Composure',
      description: 'How steady you stay when the pressure rises.',
      lowText: 'Stirred',
      highText: 'Steady',
      75: 'Your calm spreads to those around you.',
      55: 'You find your footing quickly.',
      50: 'You keep calm on most days.',
      45: 'Pressure shows in your voice.',
      25: 'You act before you have caught your breath.',
    },
    [CREW]: {
      text: 'Closeness',
      description: 'How well you know what moves your people.',
      lowText: 'Distant',
      highText: 'Close',
      75: 'Your people tell you what they really think.',
      55: 'You ask, and you listen.',
      50: 'You hear those who speak up.',
      45: 'Under pressure you withdraw to your desk.',
      25: 'You weather the storm alone.',
    },
    [COURSE]: {
      text: 'Direction',
      description: 'How clearly you say where things are going.',
      lowText: 'Open',
      highText: 'Clear',
      75: 'Everybody knows the next step.',
      55: 'You give a course to steer by.',
      50: 'You know the way, but say it seldom.',
      45: 'Your team has to guess what comes next.',
      25: 'Your silence leaves room for rumours.',
    },
  },
};
