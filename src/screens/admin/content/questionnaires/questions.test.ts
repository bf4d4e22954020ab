/*
 * Checks the two rules by which numbered fields belong to a question's options. The first tests
 * apply the changes from `followOptions` to a stored question and compare the outcome, so
 * deletions and moves are judged together. The last table checks which fields `scoringCards`
 * offers for a category, a type and a set of custom keys.
 */
import { expect, test } from 'vitest';
import type { ImageFolder } from '@/core/data/gateway/createGateway';
import type { QuestionnaireQuestionRecord } from '@/core/data/records/questionnaire';
import { applyChange } from '@/features/editors/applyChange';
import { followOptions } from './followOptions';
import { scoringCards } from './scoringCards';

/**
 * The three values differ, so points that end up at the wrong option make the comparison fail.
 */
const [A, B, C] = [{ O: 1 }, { O: 2 }, { O: 3 }];
const STORED = { pointsResponse0: A, pointsResponse1: B, pointsResponse2: C, imageUrl1: 'b.png' };

// With the first of three removed, rows 1 and 2 are kept and become places 0 and 1: B moves to
// `pointsResponse0`, C to `pointsResponse1`, and the picture from 1 to 0.
test.each([
  ['reworded', ['a', 'B!', 'c'], STORED],
  ['the first removed', ['', 'b', 'c'], { pointsResponse0: B, pointsResponse1: C, imageUrl0: 'b.png' }],
  ['the one with a picture removed', ['a', '  ', 'c'], { pointsResponse0: A, pointsResponse1: C }],
  ['removed and reworded at once', ['', 'a', ''], { pointsResponse0: B, imageUrl0: 'b.png' }],
  ['points left over from a longer list', ['a'], { pointsResponse0: A }],
])('points and pictures follow their options: %s', (_, entries, after) => {
  // The question's own picture has no number after `imageUrl`, so it has to come through each case
  // unchanged.
  const question = { ...STORED, imageUrl_question: 'q.png' };
  const changes = followOptions(question, { entries, added: 'new' });
  expect(applyChange(question, changes)).toEqual({ ...after, imageUrl_question: 'q.png' });
});

test('points follow options that somebody else has moved since the opening', () => {
  // The dialog opened with a, b, c, and since then a was removed elsewhere. B now lies at 0 beside
  // 'b', which was row 1 at the opening, so it returns to place 1, and C goes from 1 to 2.
  const question = { responses: ['b', 'c'], pointsResponse0: B, pointsResponse1: C };
  const changes = followOptions(question, { entries: ['a', 'b', 'c!'], added: '' }, ['a', 'b', 'c']);
  expect(applyChange(question, changes)).toEqual({
    responses: question.responses,
    pointsResponse1: B,
    pointsResponse2: C,
  });
});

test.each<[QuestionnaireQuestionRecord, string[], string]>([
  [{ category: 'OCEAN', type: 'single', responses: ['a'] }, [], ''],
  [
    { category: 'OCEAN', type: 'multiple', responses: ['a', 'b'] },
    [],
    'pointsResponse0 imageUrl0 pointsResponse1 imageUrl1',
  ],
  [{ category: 'CUSTOM', type: 'single', responses: ['a'] }, ['default_a'], 'imageUrl0 pointsResponse0'],
  [{ category: 'CUSTOM', type: 'likert' }, [], ''],
  [{ category: 'PERMA-V', type: 'rating', responses: ['a', 'b'] }, [], 'pointsScaleRating'],
  [{ category: 'MBTI', type: 'likert' }, ['default_a'], ''],
])('%j with the keys %j is scored in "%s"', (question, keys, fields) => {
  // An empty object will do as the folder, because only the `params` are compared. Their order
  // counts too: pictures come before points for CUSTOM, and after them for OCEAN.
  const cards = scoringCards(question, keys, () => ({}) as ImageFolder);
  expect(cards.flatMap(({ params }) => params).join(' ')).toBe(fields);
});
