/*
 * Covers the way from scores to a stored pick. The first tests call the ranking functions directly
 * with made-up programs: the growth formula, who is a candidate, the order and the case without
 * scores. The last group runs `pickProgram` against a test cloud and reads back the records it
 * wrote.
 */
import { planOf, programEntry, valuesOf } from '@testing/catalogueEntries';
import { testCloud } from '@testing/testCloud';
import { describe, expect, test } from 'vitest';
import type { ProgramEntry } from '@/core/data/catalogue/entries';
import type { UserRecord } from '@/core/data/records/user';
import { pickProgram } from './quizWrites';
import { growthSum, recommendPrograms } from './recommendPrograms';

/**
 * Complete enough to be a candidate by default, so that a row of a table needs to name just the
 * field it is about.
 */
const program = (value: string, fields: Partial<ProgramEntry> = {}) =>
  programEntry(value, {
    public: false,
    personalityTraitsTarget: { O: 50 },
    answerQuestionInterest: 'Interest',
    answerQuestionIssueShortTerm: 'Soon',
    answerQuestionIssueLongTerm: 'One day',
    ...fields,
  });

// The weight depends on the score: 30 gives 75 × 4 − 30 = 270, and 36 gives 75 × 2.5 − 36 = 151.5.
// In the fourth row C falls below zero and counts 0, and E has no score and is skipped, which
// leaves 75 − 69 = 6. For N, 100 is turned into 0, hence 10 × 4 − 0 = 40.
test.each([
  [{ O: 75 }, { O: 30 }, 270],
  [{ O: 75 }, { O: 36 }, 151.5],
  [{ O: 75 }, { O: 50 }, 137.5],
  [{ O: 75, C: 50, E: 90 }, { O: 69, C: 60 }, 6],
  [{ O: 90 }, { O: 70 }, 0],
  [{ N: 10 }, { N: 100 }, 40],
])('the targets %j offer the scores %j a growth of %s', (targets, scores, growth) => {
  expect(growthSum(targets, scores)).toBe(growth);
});

test.each<[string, Partial<ProgramEntry>, UserRecord, boolean]>([
  ['a public one', {}, {}, true],
  ['one that lacks a text', { answerQuestionIssueShortTerm: undefined }, {}, false],
  ['a public one, where those are hidden', {}, { hidePublicContent: true }, false],
  ['one of a foreign edition', { program: '#TEAM' }, {}, false],
  ['one that a foreign edition shares', { program: '#TEAM', public: true }, {}, true],
  [
    'one of the own edition, for any stage',
    { program: '#TEAM', requirements: ['student'] },
    { programs: ['#TEAM'], hidePublicContent: true },
    true,
  ],
  ['one whose life stages were all taken away', { requirements: [] }, {}, true],
  ['one for seekers', { requirements: ['seeker'] }, { onboardingResponses: ['Available'] }, true],
  [
    'one for the earlier of two stages',
    { requirements: ['teenager'] },
    { onboardingResponses: ['Student', 'Teenager'] },
    false,
  ],
])('is a candidate: %s', (_, fields, user, isCandidate) => {
  // The empty scores matter: with none at all, programs of other editions would be filtered out
  // even where they are candidates.
  expect(recommendPrograms([program('a', fields)], user, {}).programs).toHaveLength(Number(isCandidate));
});

// With O at 20 the weight is 4, so the targets 75, 50, 25 and 10 give 280, 180, 80 and 20, and the
// last is cut. The stored 90 would bring them all to 0 and keep catalogue order. Three candidates
// are not sorted at all.
test("more than three candidates are ranked, by the run's scores before the stored ones", () => {
  const catalogue = [10, 25, 75, 50].map((O) => program(`o${O}`, { personalityTraitsTarget: { O } }));
  const user = { userAssessment: { O: 90 } };
  expect(valuesOf(recommendPrograms(catalogue, user, { O: 20 }).programs)).toEqual(['o75', 'o50', 'o25']);
  expect(valuesOf(recommendPrograms(catalogue.slice(1), user, { O: 20 }).programs)).toEqual([
    'o25',
    'o75',
    'o50',
  ]);
});

// Four programs come back, so the limit of three doesn't apply here. "own" is a candidate through
// the person's edition but is left out as not public.
test('without scores all public candidates are shown', () => {
  const catalogue = [...'abcd'].map((value) => program(value)).concat(program('own', { program: '#TEAM' }));
  const { question, programs } = recommendPrograms(catalogue, { programs: ['#TEAM'] });
  expect([question, valuesOf(programs)]).toEqual(['What would you like to improve?', [...'abcd']]);
});

describe('picking a program', () => {
  const cloud = testCloud();
  const PICKED = program('people', { initialLevelQuality: 'listening', explanationShort: 'Short' });

  async function pick(onboardingDone: boolean) {
    const { gateway, user } = await cloud.person('ana', { ...planOf('focus', 'habits'), onboardingDone });
    const scores = { O: 62.2, C: 100, E: 100.4, N: 20, pP: 70 };
    pickProgram(gateway, user, { question: 'Which?', programs: [], scores }, PICKED);
    // `pickProgram` returns before its writes are done, so the test waits for the messages to
    // arrive.
    await expect.poll(() => cloud.collection('messages')).toHaveLength(2);
    return cloud.document('users/ana');
  }

  test("notes the answer and the Big Five, and leaves a settled person's plan alone", async () => {
    expect(await pick(true)).toMatchObject(planOf('focus', 'habits'));
    // Expected after storing: 62.2 becomes 63, 100.4 becomes 95, and pP is dropped because it is
    // not one of the Big Five.
    const traits = { O: 63, C: 100, E: 95, N: 20, quality: 1, userId: 'ana', createdAt: expect.anything() };
    expect(await cloud.document('personalityTrait/ana')).toEqual({ ...traits, type: 'average' });
    expect(await cloud.collection('personalityTrait/ana/archive')).toMatchObject([
      { ...traits, type: 'onboardingQuiz' },
    ]);
    expect(await cloud.collection('messages')).toContainEqual(
      expect.objectContaining({ text: ['Title of people. Interest'] }),
    );
  });

  test("becomes a newcomer's plan", async () => {
    const record = await pick(false);
    expect(record).toMatchObject({
      ...planOf('listening'),
      currentCategory: 'people',
      ctaText: 'Short',
      achievementGoal: 'One day',
    });
    // `toMatchObject` ignores surplus fields, so a leftover from the former plan of two modules
    // needs a check of its own.
    expect(record).not.toHaveProperty('additionalLeadershipQuality1');
  });
});
