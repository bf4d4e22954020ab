import type { Reader } from '@cloud/core/Reader';
import { LINES } from '@cloud/seed/bot/botDocuments';
import { INTENTS } from '@cloud/seed/bot/intents';
import { lines } from '@cloud/seed/bot/line';
import { MODULES, PROGRAMS } from '@cloud/seed/catalogue/catalogue';
import { expect, test } from 'vitest';
import { createAgent } from './createAgent';
import { loadPublicTexts } from './knowledge';
import { loadScene } from './loadScene';
import { questionsAbout } from './questionsAbout';

const WEDNESDAY = new Date('2025-03-05T08:00:00Z');
const MAYA = { currentCategory: 'priority', currentLeadershipQuality: 'focus', dialogueCounter: 1 };
const PLAIN = 'The bus takes about an hour';
const RATING = '/inform_measurement{"energy_slot":3}';

function readerOf(stored: object[], user: object = MAYA, modules: object[] = MODULES) {
  const collections: Record<string, object[]> = {
    utterances: stored,
    agent_responses: INTENTS,
    leadership_qualities: modules,
    leadership_categories: PROGRAMS,
  };
  return {
    get: (path: string) => (path === 'users/u' ? user : undefined),
    query: (path: string) => (collections[path] ?? []).map((data) => ({ data })),
  } as Reader;
}

/** The last item of each reply in a morning chat. */
function asked(stored: object[], answers: string[], user?: object) {
  const agent = createAgent('priming', readerOf(stored, user), { now: () => WEDNESDAY });
  return ['/request_priming_session', ...answers].map((message) =>
    agent.answer({ sender: 'u', message }).at(-1),
  );
}

const classesOf = (items: ReturnType<typeof asked>) =>
  items.map((item) => item?.attachment.utterance_class?.replace(/^utter_(ask_)?/, '')).join(' ');
const without = (...classes: string[]) => LINES.filter((line) => !classes.includes(line.utterance_class));
const line = (utteranceClass: string, fields: object) => ({
  ...lines(utteranceClass, {}, 'Mine?')[0],
  ...fields,
});

test.each([
  [{}, true],
  [{ leadership: ['focus'], category: [] }, true],
  [{ leadership: [], category: ['priority'] }, true],
  [{ leadership: [], category: [] }, false],
  [{ leadership: ['calm'], category: ['priority'] }, false],
  [{ leadership: ['default'], category: ['steady_lead'] }, false],
  [{ agent: [''] }, true],
  [{ agent: [] }, false],
  [{ requirements: [] }, false],
  [{ session: [] }, false],
  [{ day: [] }, false],
  [{ day: ['midweek'] }, true],
  [{ template: undefined }, false],
  [{ template: { text: 'Empty Question Template' } }, false],
])('the only line of its class, with %j, is asked: %s', (fields, isAsked) => {
  const stored = [...without('utter_ask_mindset'), line('utter_ask_mindset', fields)];
  expect(classesOf(asked(stored, [RATING]))).toBe(`energy_level ${isAsked ? 'mindset' : 'awareness'}`);
});

test.each([
  [['utter_ask_energy_level'], [], 'mindset'],
  [['utter_ask_rapport_extended'], [RATING, 'maybe'], 'energy_level mindset awareness'],
  [['utter_ask_awareness', 'utter_ask_activity'], [RATING, PLAIN], 'energy_level mindset preparation'],
])('a chat goes on without %j', (classes, answers, course) => {
  expect(classesOf(asked(without(...classes), answers))).toBe(course);
});

test('a chat without any line ends', () => {
  expect(asked([], [])[0]?.attachment.event).toBe('dialogue_end');
});

test.each(['achievement', 'expectation', 'priority', 'priorities'])(
  'a line of the class %s gets a turn',
  (name) => {
    const stored = [...LINES, line(`utter_ask_${name}`, { leadership: ['focus'] })];
    expect(classesOf(asked(stored, [RATING, PLAIN, PLAIN, PLAIN]))).toBe(
      `energy_level mindset awareness activity ${name}`,
    );
  },
);

test('a response question of any class follows up the intent that it names, and no other', () => {
  const filed = {
    leadership: ['asIntent'],
    category: ['asIntent'],
    intents: ['inform_indicator_people_family'],
  };
  const stored = [...LINES, line('utter_ask_highlight', filed)];
  expect(asked(stored, [RATING, 'family']).at(-1)?.text).toBe('Mine?');
  expect(asked(stored, [RATING, 'maybe']).at(-1)?.text).not.toBe('Mine?');
});

test("a creator's question is asked in her module, and in no other", () => {
  const askedIn = MODULES.filter(({ value, category }) => {
    const user = { ...MAYA, currentCategory: category, currentLeadershipQuality: value };
    return (
      asked(LINES, [RATING, PLAIN], user).at(-1)?.text ===
      'What will stay true for your team, whatever the plan?'
    );
  });
  expect(askedIn.map(({ value }) => value)).toEqual(['bearings.values']);
});

test('while the main module is switched off, the chat is about the next one of the plan', () => {
  const modules = MODULES.map((module) => ({ ...module, active: module.value !== 'focus' }));
  const user = { ...MAYA, additionalLeadershipQuality1: 'boundaries' };
  const { scene } = loadScene(readerOf([], user, modules), 'priming', 'u', WEDNESDAY);
  expect(scene).toMatchObject({ moduleName: 'Boundaries', moduleKeys: ['boundaries'] });
});

test("a module's question goes with it into another program that shares the module", () => {
  const user = { ...MAYA, currentCategory: 'deep_work' };
  const stored = [
    ...without('utter_ask_mindset'),
    line('utter_ask_mindset', { leadership: ['focus'], category: ['priority'] }),
  ];
  expect(asked(stored, [RATING], user).at(-1)?.text).toBe('Mine?');
});

test("without a question of its own, a derived module is asked its mother's", () => {
  const borrowed = LINES.filter(({ leadership }) => !leadership?.includes('even_keel'));
  const user = { ...MAYA, currentCategory: 'steady_lead', currentLeadershipQuality: 'even_keel.calm' };
  expect(asked(borrowed, [RATING, PLAIN, PLAIN], user).at(-1)?.text).toContain(
    'Which moment could get tense today',
  );
});

test.each([
  ['utter_ask_highlight', {}, true],
  ['utter_affirm_indicator', {}, false],
  ['utter_ask_highlight', { agent: ['reflection'] }, false],
  ['utter_ask_highlight', { session: ['advanced'] }, false],
  ['utter_ask_highlight', { sentiment: 'negative' }, false],
])('the questioning function takes a follow-up of %s with %j: %s', (utteranceClass, fields, isTaken) => {
  const reader = readerOf([line(utteranceClass, { ...fields, intents: ['inform_indicator_people_family'] })]);
  const { questions } = questionsAbout('family', loadScene(reader, undefined, 'u', WEDNESDAY).scene).output;
  expect(questions).toHaveLength(isTaken ? 1 : 0);
});

test.each([
  [['default'], ['default'], true],
  [['asIntent'], ['asIntent'], true],
  [['focus'], [], true],
  [[], ['priority'], true],
  [['bearings'], [], false],
  [[], ['steady_lead'], false],
  [['default'], ['steady_lead'], false],
])('a line for the modules %j and the programs %j is public: %s', (leadership, category, isPublic) => {
  const reader = readerOf([line('utter_ask_quiz', { leadership, category })]);
  expect(loadPublicTexts(reader).lines).toHaveLength(isPublic ? 1 : 0);
});
