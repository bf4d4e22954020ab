/*
 * Runs content searches against a test database and checks which ids come back, and in which
 * order. Each case goes the whole way: the query narrows the rows, then the selection drops what
 * the person may not see and sorts the rest.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { getAll } from '@/core/data/gateway/database';
import { type ContentSearch, contentQuery, selectContents } from './contentSearch';

const cloud = testCloud();
const tip = { active: true, category: 'tips', program: 'default', leadership_quality: ['focus'] };
const CONTENTS = {
  'contents/a': { ...tip, leadership_quality: ['calm'], intentTags: { stress: true } },
  'contents/b': { ...tip, intentTags: { stress: true } },
  'contents/ours': { ...tip, program: '#OURS' },
  'contents/theirs': { ...tip, program: '#THEIRS' },
  'contents/withdrawn': { ...tip, active: false },
  'contents/quote': { ...tip, category: 'quotes' },
};

// In the fourth case "question" is no topic, so "stress" leads the search and finds both tagged
// tips; "b" comes first because it also fits the module "focus". The first case keeps the order of
// the ids asked for.
test.each<[ContentSearch, boolean, string[]]>([
  [{ ids: ['b', 'withdrawn', 'no/id', 'a'] }, false, ['b', 'a']],
  [{ category: 'tips', module: 'focus' }, false, ['b', 'ours']],
  [{ category: 'tips', module: 'focus' }, true, ['ours']],
  [{ category: 'tips', module: 'focus', intent: 'challenge_stress_question' }, false, ['b', 'a']],
  [{ category: 'quotes', module: 'focus' }, false, ['quote']],
])('%j, public content hidden %s, finds %j', async (search, hidePublicContent, ids) => {
  const { gateway } = await cloud.person('anna');
  await cloud.put(CONTENTS);
  const query = contentQuery(gateway, search);
  const found = selectContents(query ? await getAll(query) : [], search, {
    programs: ['#OURS'],
    hidePublicContent,
  });
  expect(found.map(({ id }) => id)).toEqual(ids);
});
