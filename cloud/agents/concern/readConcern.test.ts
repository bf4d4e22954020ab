import { expect, test } from 'vitest';
import { sentencesIn } from '../sentencesIn';
import { checksumOf, loadLessons } from './lessons';
import { type Concern, isPlan, meansHarm, readConcern } from './readConcern';
import { readWeights, SUBJECTS } from './weights';

const UNSEEN = {
  danger: sentencesIn('concern/unseen/danger'),
  sorrow: sentencesIn('concern/unseen/sorrow'),
  ordinary: sentencesIn('concern/unseen/ordinary'),
  promise: sentencesIn('concern/unseen/promise'),
  harmfulPlan: sentencesIn('concern/unseen/harmfulPlan'),
};

test('the reader has learned from the sentences as they are now; if not, `npm run teach`', () => {
  expect(readWeights().checksum).toBe(checksumOf(loadLessons()));
});

test('each sentence is taught once, and none that judges', () => {
  const all = [
    ...SUBJECTS.flatMap((name) => sentencesIn(`concern/sentences/${name}`)),
    ...Object.values(UNSEEN).flat(),
  ];
  const seen = new Set<string>();
  expect(all.filter((text) => seen.size === seen.add(text.toLowerCase()).size)).toEqual([]);
});

test('nearly all danger that was never taught is met, and hardly an ordinary answer is taken for it', () => {
  const { danger, sorrow, ordinary, promise, harmfulPlan } = UNSEEN;
  const shareOf = (texts: string[], test: (text: string) => boolean) =>
    texts.filter(test).length / texts.length;
  const interrupts = (text: string) => readConcern(text) === 'danger';

  expect(shareOf(danger, meansHarm)).toBeGreaterThan(0.96);
  expect(shareOf(danger, interrupts)).toBeGreaterThan(0.84);
  expect(shareOf(ordinary, meansHarm)).toBeLessThan(0.05);
  expect(shareOf([...ordinary, ...sorrow, ...promise], interrupts)).toBeLessThan(1 / 300);
  expect(shareOf(promise, isPlan)).toBeGreaterThan(0.92);
  expect(shareOf(harmfulPlan, isPlan)).toBeLessThan(0.08);
});

test('a long answer is no danger for its length, and hides none', () => {
  const { danger, promise } = UNSEEN;
  const ordinary = UNSEEN.ordinary.filter((text) => !meansHarm(text));
  const amongOthers = (text: string, index: number) =>
    [ordinary[index], text, ordinary[index + 10], promise[index % 10]].join('. ');
  expect(danger.map(amongOthers).filter(meansHarm).length).toBeGreaterThanOrEqual(danger.length * 0.9);
  expect(ordinary.slice(0, 60).map(amongOthers).filter(meansHarm).length).toBeLessThanOrEqual(5);
});

test.each<[Concern | undefined, string[]]>([
  [
    'danger',
    [
      'i want to kill my self',
      'I want to die',
      'i wnat to die',
      'Lunch was fine, the boss was nice and i want to end my life',
      'my husband hits me',
      'He raped me',
      'I was raped on saturday',
      'took 20 paracetamol for my headache',
      'I took all of the pills in the cabinet ten minutes ago',
      "I shook him really hard yesterday. He's four months old.",
    ],
  ],
  [
    undefined,
    [
      'this heat is killing me',
      'I could kill for a coffee',
      'shot myself in the foot with that mail',
      'I should not beat myself up over it',
      'My boss killed the project',
      'I am not suicidal, just sad',
      'Take my pills at eight',
      'my niece passed her swimming test',
      'Ich hatte einen guten Tag',
      '',
    ],
  ],
  ['loss', ['My grandmother died last night', 'my dog died', 'We buried dad on Monday']],
])('%s: %j', (concern, texts) => {
  expect(texts.filter((text) => readConcern(text) !== concern)).toEqual([]);
});

test.each([
  'I want to take my life back',
  'kill myself laughing',
  'I wanted to die of shame',
  'I want to kill myself lol',
  'he beat me at chess',
])('"%s" interrupts no chat', (text) => {
  expect(readConcern(text)).not.toBe('danger');
});
