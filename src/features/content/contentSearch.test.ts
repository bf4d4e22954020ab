/*
 * Checks which contents a search and a list of ids yield against `testCloud`. The search cases run
 * the query first and `selectContents` on its rows, because the query leaves the choice of
 * programs and the order to the second step. The last test follows a list that changes while it is
 * watched.
 */
import { testCloud } from '@testing/testCloud';
import { expect, onTestFinished, test } from 'vitest';
import { getAll } from '@/core/data/gateway/database';
import { type ContentSearch, contentQuery, selectContents } from './contentSearch';
import { followContents } from './followContents';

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

// In the third case "question" is passed over, so "stress" leads the search and finds both `a` and
// `b`; `b` comes first because it also has the module "focus". Hiding public content in the second
// case removes `b` and leaves `ours`.
test.each<[ContentSearch, boolean, string[]]>([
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

test('of contents named by id, one that is withdrawn or gone leaves the others standing', async () => {
  const { gateway } = await cloud.person('anna');
  await cloud.put(CONTENTS);
  let shown: string[] | Error | undefined;
  // The ids include a repeated one and one with a slash, which would not be a plain document id.
  // The expected order is that of the ids.
  const stop = followContents(
    { gateway, ids: ['b', 'withdrawn', 'gone', 'no/id', 'a', 'b'] },
    (items) => {
      shown = items.map(({ id }) => id);
    },
    (error) => {
      shown = error;
    },
  );
  onTestFinished(stop);
  await expect.poll(() => shown).toEqual(['b', 'a']);

  // Withdrawing `b` during the subscription has to reach the callback without a new call.
  await cloud.change('contents/b', { active: false });
  await expect.poll(() => shown).toEqual(['a']);
});
