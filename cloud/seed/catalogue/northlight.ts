/*
 * Builds one private, premium program with four modules as plain records, in the same shape that
 * publicProgram returns. It is written out directly because publicProgram marks its modules as
 * public and files them under the program code 'default'. The values in shared go into the program
 * record and, through derivedModule, into every module, so both levels agree on edition,
 * visibility, author and color. The modules point at one another by their full dotted values, and
 * each lists the other three. Everything is computed once, when the module is loaded, and
 * motherCategory 'people' places the program under that public one.
 */
import type { Plain } from '@cloud/core/Reader';
import type { ModuleRecord } from '@/core/data/records/catalogue';
import { DEMO_PROJECT } from '@/core/demoProject';
import { daysAgo } from '../daysAgo';
import { DEMO_PEOPLE } from '../people';
import { picture } from '../picture';
import type { ProgramWithModules } from './publicProgram';

/**
 * Spread first into the program and into each derived module, so a field added here reaches all
 * five records, and a field of the same name written after the spread would win. The author array
 * is a single object that all five records refer to; changing it in place through one of them
 * would change it for the others. While publicProgram copies the color from the program to its
 * modules, here both take it from this object. The program code is read from DEMO_PROJECT, so the
 * seeded records follow the edition if its code changes there.
 */
const shared = {
  program: DEMO_PROJECT.brandedEditions.northlight.code,
  active: true,
  public: false,
  premium: true,
  backgroundColor: '#17695F',
  author: [DEMO_PEOPLE.creator.uid],
  createdAt: daysAgo(60),
};

/** A module of the edition borrows the questions, tips and icon of the public module after its dot. */
function derivedModule(
  key: string,
  motherQuality: string,
  fields: Pick<
    ModuleRecord,
    'text' | 'level' | 'url' | 'explanationShort' | 'definition' | 'sisterQualities' | 'goalSuggestions'
  >,
): Plain<ModuleRecord> {
  // For the key 'even_keel' and the motherQuality 'calm', this gives the value 'even_keel.calm'
  // and the picture name 'icon-calm'. The sisterQualities below spell out such dotted values by
  // hand, so renaming a key means changing the lists of the other three modules too. The category
  // has to equal the value of the program record, 'steady_lead', since that is what ties a module
  // to its program. Level and url come from the caller: nothing is counted from the position in
  // the array, as publicProgram does, so moving a module also means renumbering its level.
  return {
    ...shared,
    ...fields,
    value: `${key}.${motherQuality}`,
    motherQuality,
    category: 'steady_lead',
    isOriginal: false,
    icon: picture(`icon-${motherQuality}`),
  };
}

/** The program of the branded edition, as its creator would have made it. */
export const NORTHLIGHT: ProgramWithModules = {
  program: {
    ...shared,
    value: 'steady_lead',
    text: 'Lead Through Change',
    explanationShort: 'Steady in rough weather',
    definition:
      'When plans shift, people look to you. Find your own footing first, then give your team a direction, an open ear and a pace that it can keep.',
    motherCategory: 'people',
    initialLevelQuality: 'bearings',
    requirements: ['default'],
    icon: picture('icon-steady_lead'),
    url: picture('scene-steady_lead'),
    personalityTraitsTarget: { pR: 75, pM: 75, O: 50, N: 10 },
    answerQuestionIssueShortTerm: 'Tell my team each week what is settled and what is still open.',
    answerQuestionInterest: 'Guide my team calmly through a time of change.',
    answerQuestionIssueLongTerm: 'I am the steady point that my team can steer by.',
    coach_name: 'Freya Lindqvist',
    coach_title: 'Leadership coach and founder of Northlight',
    coach_email: DEMO_PEOPLE.creator.email,
    coach_contact: 'Northlight Coaching',
    coach_contact_url: 'https://northlight.example.com',
    coach_text:
      '<p>I led hospital teams for twelve years, through two mergers and more new plans than I can count. What helped was never the perfect answer. It was <strong>five honest minutes a day</strong> to ask what my people needed from me next.</p><p>This program is those five minutes. Bring what you notice to our next session.</p>',
    coach_url: picture('northlight-coach'),
  },
  modules: [
    derivedModule('bearings', 'values', {
      level: 1,
      url: picture('scene-career_compass'),
      text: 'Take Your Bearings',
      explanationShort: 'Know what stays true',
      definition:
        'Before you explain what changes, get clear on what will not: the few things you stand for, whatever the plan.',
      sisterQualities: ['even_keel.calm', 'all_hands.listening', 'set_course.clear_message'],
      goalSuggestions: [
        'Name three things that my team can always expect of me.',
        'Check each hard decision against my values.',
        'Say openly what I do not know yet.',
      ],
    }),
    derivedModule('even_keel', 'calm', {
      level: 2,
      url: picture('scene-calm'),
      text: 'An Even Keel',
      explanationShort: 'Calm is catching',
      definition:
        'Your team reads your face before your email. Notice the pressure early and settle yourself before you walk in.',
      sisterQualities: ['bearings.values', 'all_hands.listening', 'set_course.clear_message'],
      goalSuggestions: [
        'Leave five quiet minutes between meetings.',
        'Sleep on bad news before I pass it on.',
        'Find one person with whom I can think out loud.',
      ],
    }),
    derivedModule('all_hands', 'listening', {
      level: 3,
      url: picture('scene-people'),
      text: 'All Hands',
      explanationShort: 'Hear the quiet ones too',
      definition:
        'Resistance is often a worry that nobody has asked about. Go and ask, one person at a time.',
      sisterQualities: ['even_keel.calm', 'set_course.clear_message', 'bearings.values'],
      goalSuggestions: [
        'Ask each team member what worries them most.',
        'Speak last in team meetings.',
        'Act on one thing I heard each week.',
      ],
    }),
    derivedModule('set_course', 'clear_message', {
      level: 4,
      url: picture('scene-steady_lead'),
      text: 'Set the Course',
      explanationShort: 'Say where and why',
      definition:
        'Where are we going, why, and what happens on Monday? Say it simply, and more often than you think you need to.',
      sisterQualities: ['bearings.values', 'all_hands.listening', 'even_keel.calm'],
      goalSuggestions: [
        'Explain our direction in three sentences.',
        'Send a short, honest update every Friday.',
        'Make sure that everyone knows their next step.',
      ],
    }),
  ],
};
