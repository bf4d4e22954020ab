/*
 * Pins down the arithmetic behind the rings and the bars. Points are written as plain records,
 * which `tallies` turns into the shape of the statistics, and results are squeezed into short
 * strings so that a whole case fits in a table row. The cases cover the change from challenge to
 * plan, the scales, and the lower and upper limits of a bar.
 */
import { describe, expect, test } from 'vitest';
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { PILLAR_VALUES } from '@/core/data/catalogue/pillars';
import type { UserRecord } from '@/core/data/records/user';
import { mission } from './mission';
import { moduleBars, pillarBars, progressLevel } from './progressBars';

const tallies = (points: Record<string, number>) =>
  Object.fromEntries(Object.entries(points).map(([value, points]) => [value, { value, points }]));

/**
 * The value has a variant after the dot, while the points are filed under `a`. The sisters `b` and
 * `c` fill plan slots that the person left open.
 */
const catalogue = [{ value: 'a.x', valueID: 'a', text: 'A', sisterQualities: ['b', 'c'] }] as ModuleEntry[];

const named = (...values: string[]) => values.map((value) => ({ value, text: value }));

describe('the mission', () => {
  const COACHEE: UserRecord = { roles: ['COACHEE'], currentLeadershipQuality: 'a.x' };
  const VACANT = 'Please add a new topic! 0';

  // Each row holds the points, the user, further arguments, then the phase with its mean and the
  // rings. In the first, (100 + 100 + 100 + 75) / 4 = 93.75. In the third, 199 of 200 points round
  // to 100, so the challenge is won and the plan appears. In the last, a benchmark of 100 is
  // raised to 200, so 100 points fill half a ring.
  test.each<[Record<string, number>, UserRecord, object, string, string]>([
    // "ACME_lead" is a module of another edition.
    [
      { ACME_lead: 500, d: 150, a: 250, b: 210, c: 200 },
      {},
      {},
      'challenge 93.75',
      'A 100, b 100, c 100, d 75',
    ],
    [{ b: 197, c: 197 }, {}, {}, 'challenge 49.5', 'c 99, b 99, (new) 0, (new) 0'],
    [
      { a: 199, b: 199, c: 199, d: 199 },
      { currentLeadershipQuality: 'a.x' },
      {},
      'plan 75',
      `A 100, b 100, c 100, ${VACANT}`,
    ],
    [
      { a: 300, z: 40 },
      { ...COACHEE, additionalLeadershipQuality1: 'z' },
      { benchmark: 400 },
      'plan 21.25',
      `A 75, Module 10, c 0, ${VACANT}`,
    ],
    [
      { z: 100 },
      { currentLeadershipQuality: 'z' },
      { isCoach: true, benchmark: 100 },
      'plan 12.5',
      `Module 50, ${VACANT}, ${VACANT}, ${VACANT}`,
    ],
  ])('with %j for %j', (points, user, view, ...expected) => {
    const engagements = { leadership_quality: tallies(points) };
    const { phase, progress, slots } = mission({
      user,
      engagements,
      catalogue: [...catalogue, ...(named('b', 'c', 'd') as ModuleEntry[])],
      ...view,
    });
    const rings = slots.map(({ text, percentage }) => `${text} ${percentage}`);
    expect([`${phase} ${progress}`, rings.join(', ')]).toEqual(expected);
  });
});

describe('the bars', () => {
  test('grow their scale with the points', () => {
    // Covers both sides of the limits at 400 and 2000. Unknown points get the 800 of level 3, not
    // the smallest scale.
    const maxima = [0, 400, 401, 801, 2000, 2001, undefined].map((points) => progressLevel(points).maximum);
    expect(maxima).toEqual([200, 200, 400, 800, 800, 1200, 800]);
  });

  const lengths = (points: Record<string, number>, rest: object) =>
    pillarBars({
      engagements: { leadership_category: tallies(points) },
      programs: named(...PILLAR_VALUES) as ProgramEntry[],
      maximum: 400,
      ...rest,
    })
      .slice(0, 3)
      .map(({ label, initial, current }) => `${label} ${initial}+${current}`);

  test('keep the scores with their pillars when an own program comes first', () => {
    // The score of 60 gives confidence 60 * 400 / 200 = 120. Its 900 points are capped at 400 and
    // halved to 200. The own program has no score, so its 30 points count in full, and a pillar
    // without points still gets 1.
    const points = { deep_work: 30, confidence: 900 };
    expect(lengths(points, { ownProgram: 'deep_work', permaFactors: [60, 0] })).toEqual([
      'Program 0+30',
      'confidence 120+200',
      'priority 0+1',
    ]);
  });

  test("never draw a team's stronger pillar shorter", () => {
    // The cap comes before the division by members: 3000 becomes 400, then 400 / 5 = 80, against
    // 300 / 5 = 60.
    expect(lengths({ confidence: 3000, priority: 300, people: 5 }, { members: 5 })).toEqual([
      'confidence 0+80',
      'priority 0+60',
      'people 0+1',
    ]);
  });

  test('find the points of a module with a variant', () => {
    // One point of experience separates the two scales. At 400 the maximum is 200 and cuts the 300
    // points; at 401 it is 400 and they fit.
    const engagements = { leadership_quality: tallies({ a: 300 }) };
    expect(moduleBars({ engagementCounter: 400 }, catalogue, engagements).bars).toMatchObject([
      { current: 200 },
    ]);
    expect(moduleBars({ engagementCounter: 401 }, catalogue, engagements).bars).toMatchObject([
      { current: 300 },
    ]);
  });
});
