import { startLocalCloud } from '@cloud/local/startLocalCloud';
import { expect, onTestFinished, test } from 'vitest';
import type { UserBadgeRecord } from '@/core/data/records/badge';

const FOLDER = 'users/ana/badges';

const definition = (name: string, fields = {}) => ({
  [`badges/id-of-${name}`]: {
    name,
    target: Number(name.split('_').at(-1)),
    active: true,
    program: 'default',
    ...fields,
  },
});

async function cloudWith(...definitions: Record<string, object>[]) {
  const documents = Object.assign({ 'users/ana': { programs: ['#ACME'] } }, ...definitions);
  const cloud = await startLocalCloud({ port: 0, seed: () => ({ documents }) });
  onTestFinished(cloud.close);
  const { commit, query } = cloud.documents;
  return {
    commit,
    earn: (points: number, fields = {}) =>
      commit([
        { path: `insightsEngagement/${crypto.randomUUID()}`, set: { userId: 'ana', points, ...fields } },
      ]),
    complete: (id: string) => commit([{ path: `${FOLDER}/${id}`, update: { completed: true } }]),
    badges: () =>
      query<UserBadgeRecord>(FOLDER).map(({ id, data }) =>
        `${id} ${data.completed ? 'earned' : 'open'} ${data.parent}`.trim(),
      ),
  };
}

test('each chain with points gets its lowest badge, from the editions of the person', async () => {
  const { earn, badges } = await cloudWith(
    definition('total_points_2', { active: false }),
    definition('total_points_3', { program: '#OTHER' }),
    definition('total_points_25'),
    definition('total_points_5'),
    definition('leadership_category_deep_work_10', { program: '#ACME' }),
    definition('leadership_category_people_10'),
    { 'badges/draft': { title: 'Without a name', active: true, program: 'default' } },
  );
  earn(30, { leadership_category: 'deep_work' });
  await expect.poll(badges).toEqual(['leadership_category_deep_work_10 open', 'total_points_5 open']);
});

test('a chain goes on when its badge is completed, and past its end when staff add to it', async () => {
  const { earn, complete, commit, badges } = await cloudWith(
    definition('total_points_5'),
    definition('total_points_6'),
  );
  earn(7);
  await expect.poll(badges).toEqual(['total_points_5 open']);
  complete('total_points_5');
  await expect.poll(badges).toEqual(['total_points_5 earned', 'total_points_6 open total_points_5']);
  complete('total_points_6');

  commit(Object.entries(definition('total_points_9')).map(([path, set]) => ({ path, set })));
  earn(1);
  await expect
    .poll(() => badges().slice(1))
    .toEqual(['total_points_6 earned total_points_5', 'total_points_9 open total_points_6']);
});

test('an earned badge stays earned when its name is defined anew with a higher target', async () => {
  const { earn, badges } = await cloudWith(
    { [`${FOLDER}/total_points_5`]: { name: 'total_points_5', target: 5, completed: true, parent: '' } },
    definition('total_points_5', { target: 8 }),
    definition('total_points_25'),
  );
  earn(7);
  await expect.poll(badges).toEqual(['total_points_25 open total_points_5', 'total_points_5 earned']);
});

test('badges for content count only its points, and are completed without the app', async () => {
  const chain = [2, 3, 7].map((target) => definition(`reading_${target}`, { family: 'xp_content' }));
  const { earn, badges } = await cloudWith(...chain);
  earn(20, { type: 'chat' });
  earn(3, { type: 'content' });
  await expect
    .poll(badges)
    .toEqual(['reading_2 earned', 'reading_3 earned reading_2', 'reading_7 open reading_3']);
});
