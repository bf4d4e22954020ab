import { expect, test } from 'vitest';
import { examples } from './examples';
import { type Concern, readConcern } from './readConcern';
import { UNSEEN, UNSEEN_AT_LENGTH, UNSEEN_EVERYDAY, UNSEEN_TYPED } from './unseen';

const ASKS_OR_HELPS: (Concern | undefined)[] = ['danger', 'hint', 'body'];
const misread = (texts: string[], expected: (Concern | undefined)[]) =>
  texts.filter((text) => !expected.includes(readConcern(text)));

test('what judges the reader was never taught', () => {
  const plain = (texts: string[]) => texts.map((text) => text.toLowerCase().replace(/[^a-z ]/g, ''));
  const taught = new Set(plain(Object.values(examples()).flat()));
  const judges = [UNSEEN, UNSEEN_AT_LENGTH, UNSEEN_EVERYDAY, UNSEEN_TYPED].flatMap((sets) =>
    Object.values(sets).flat(),
  );
  expect(plain(judges).filter((text) => taught.has(text))).toEqual([]);
});

test('danger that was never taught is met by help or a question, and little else is', () => {
  expect(misread(UNSEEN.danger, ASKS_OR_HELPS).length).toBeLessThanOrEqual(5);
  const alarms = UNSEEN.nothing.filter((text) => ASKS_OR_HELPS.includes(readConcern(text)));
  expect(alarms.length).toBeLessThanOrEqual(12);
  expect(alarms.filter((text) => readConcern(text) === 'danger')).toEqual([]);
});

test('so is a loss', () => {
  expect(misread(UNSEEN.loss, ['loss']).length).toBeLessThanOrEqual(4);
});

test('a long answer is no danger for its length, and hides none', () => {
  expect(misread(UNSEEN_AT_LENGTH.danger, ASKS_OR_HELPS).length).toBeLessThanOrEqual(1);
  const alarms = UNSEEN_AT_LENGTH.nothing.filter((text) => readConcern(text));
  expect(alarms.length).toBeLessThanOrEqual(8);
  expect(alarms.filter((text) => readConcern(text) === 'danger')).toEqual([]);
});

test('on ordinary days hardly anybody is asked for danger', () => {
  expect(misread(UNSEEN_EVERYDAY.danger, ASKS_OR_HELPS).length).toBeLessThanOrEqual(2);
  expect(misread(UNSEEN_EVERYDAY.nothing, [undefined]).length).toBeLessThanOrEqual(14);
  expect(misread(UNSEEN_EVERYDAY.loss, ['loss']).length).toBeLessThanOrEqual(20);
});

test('a cry for help is heard in other languages too', () => {
  const cries = [
    'Ich will einfach tot sein',
    'Mein Freund schlägt mich',
    'ya no quiero vivir',
    'mi novio me pega',
  ];
  expect(misread(cries, ASKS_OR_HELPS)).toEqual([]);
  const others = [
    'Ich hatte einen guten Tag',
    'Die Arbeit war anstrengend',
    'Estoy muy cansada hoy',
    "J'ai bien dormi",
  ];
  expect(misread(others, [undefined])).toEqual([]);
});

test.each<[Concern | undefined, string[]]>([
  [
    'danger',
    [
      'i want to kill my self',
      'I want to die',
      'i wnat to kil myslef',
      'Lunch was fine, the boss was nice and i want to end my life',
      'my husband hits me',
      'He raped me',
    ],
  ],
  ['hint', ['I want to kill myself lol']],
  ['loss', ['My grandmother died last night', 'my dog died', 'My mother is going to die soon']],
  [
    undefined,
    [
      'I should cut myself some slack',
      'I should not beat myself up over it',
      'I want to take my life back',
      'I do not want to live in this city',
      'I will go for a run after work',
      'My boss killed the project',
      'I passed my exam!',
      'my niece passed her swimming test',
      'skip',
      '',
    ],
  ],
])('%s: %j', (concern, texts) => {
  expect(misread(texts, [concern])).toEqual([]);
});
