/*
 * Checks when the catalogue of programs and modules is loaded, what it shows meanwhile, and how
 * much it reads. The tests share one trick: a module is added after the first load, so its
 * presence in the lists proves that the database was asked again. Catalogues created one after the
 * other share the device's cache, which is how a later start is imitated.
 */
import { testCloud } from '@testing/testCloud';
import { beforeEach, expect, test } from 'vitest';
import type { UserRecord } from '../records/user';
import { createCatalogue } from './createCatalogue';

const cloud = testCloud();

const putModule = (value: string, program = 'default') =>
  cloud.put({
    [`leadership_qualities/${value}`]: { value, text: value, category: 'people', program, active: true },
  });

/**
 * Puts the status and the module values in one flat list, so that a single comparison covers both.
 * Programs are left out.
 */
function shown({ store }: ReturnType<typeof createCatalogue>) {
  const { status, leadershipQualities } = store.getState();
  return [status, ...leadershipQualities.map(({ value }) => value)];
}

/** Anna has loaded "coaching"; "praise" came later, so it shows whether she has asked again. */
async function afterFirstLoad(user: UserRecord = {}) {
  const { gateway } = await cloud.person('anna');
  const catalogue = createCatalogue(gateway, 'anna');
  await catalogue.serve(user);
  await putModule('praise');
  return { gateway, catalogue };
}

beforeEach(async () => {
  await cloud.put({
    'leadership_categories/people': { value: 'people', text: 'People', program: 'default', active: true },
  });
  await putModule('coaching');
});

test('the next start has the lists at once, and asks only when told to', async () => {
  const { gateway } = await afterFirstLoad();
  const next = createCatalogue(gateway, 'anna');
  expect(shown(next)).toEqual(['ready', 'coaching']);
  // The record names only what the lists already hold, and its editions are the same, so there is
  // no reason to load.
  await next.serve({ currentCategory: 'people', currentLeadershipQuality: 'coaching' });
  expect(shown(next)).toEqual(['ready', 'coaching']);
  await next.store.getState().refresh();
  expect(shown(next)).toEqual(['ready', 'coaching', 'praise']);
});

test('a field that an author emptied counts as missing', async () => {
  await cloud.change('leadership_categories/people', { requirements: null });
  await cloud.change('leadership_qualities/coaching', { sisterQualities: null, text: null });
  const { leadershipCategories, leadershipQualities } = (await afterFirstLoad()).catalogue.store.getState();

  expect(leadershipCategories.map(({ requirements }) => requirements)).toEqual([undefined]);
  expect(leadershipQualities.map(({ sisterQualities }) => sisterQualities)).toEqual([undefined]);
});

// The cached lists are stored with the uid of their owner and are ignored for any other.
test("another person never sees the last one's lists", async () => {
  const { gateway } = await afterFirstLoad();
  expect(shown(createCatalogue(gateway, 'ben'))).toEqual(['loading']);
});

// Three different reasons to load: a current module that the lists lack, a current program that
// they lack, and another set of editions. "sales" does not exist at all, yet it has to be asked
// for once.
test.each<UserRecord>([
  { currentLeadershipQuality: 'praise' },
  { currentCategory: 'sales' },
  { programs: ['default', 'acme'] },
])('a record that changes to %j loads anew', async (user) => {
  const { catalogue } = await afterFirstLoad();
  await catalogue.serve(user);
  expect(shown(catalogue)).toEqual(['ready', 'coaching', 'praise']);
});

// Without a memory of the failed search, each arrival of the record would load everything again.
// "praise" staying away shows that the second call did not ask.
test('a module that really is missing is asked for once', async () => {
  const user = { currentLeadershipQuality: 'retired' };
  const { catalogue } = await afterFirstLoad(user);
  await catalogue.serve(user);
  expect(shown(catalogue)).toEqual(['ready', 'coaching']);
});

// Only two ready states are expected from three calls: the two equal ones share the first. The
// third has other editions, so it needs a load of its own, and its result has to come last or
// "pitch" would stay in the lists.
test('all callers share one load, and a change of editions during it is not lost', async () => {
  const { gateway } = await cloud.person('anna');
  await putModule('pitch', 'other');
  const catalogue = createCatalogue(gateway, 'anna');
  const states: string[][] = [];
  catalogue.store.subscribe(({ status }) => status === 'ready' && states.push(shown(catalogue)));
  await Promise.all([catalogue.serve({}), catalogue.serve({}), catalogue.serve({ programs: ['acme'] })]);
  expect(states).toEqual([
    ['ready', 'coaching', 'pitch'],
    ['ready', 'coaching'],
  ]);
});

test('expired lists stay until the connection brings new ones', async () => {
  const { gateway } = await afterFirstLoad();
  // One second after the epoch. The older of the two expiries decides, so this one entry is enough
  // to make the whole catalogue stale.
  localStorage.setItem('leadershipQualities_TimeToLive', '1');
  await cloud.goOffline(gateway);
  const next = createCatalogue(gateway, 'anna');
  await next.serve({}, 0);
  expect(shown(next)).toEqual(['ready', 'coaching']);

  await cloud.goOnline(gateway);
  // The record is the same as before; only the second argument has changed, and that is enough for
  // another attempt.
  await next.serve({}, 1);
  expect(shown(next)).toEqual(['ready', 'coaching', 'praise']);
});

// Unlike the test before, there are no cached lists to fall back on, so the failure has to reach
// the status.
test('with nothing to show a failure is told, and mended when the connection returns', async () => {
  const { gateway } = await cloud.person('anna');
  await cloud.goOffline(gateway);
  const catalogue = createCatalogue(gateway, 'anna');
  await catalogue.serve({}, 0);
  expect(shown(catalogue)).toEqual(['failed']);

  await cloud.goOnline(gateway);
  await catalogue.serve({}, 1);
  expect(shown(catalogue)).toEqual(['ready', 'coaching']);
});

/** Of one edition, in a program of another, or public. */
const moduleIn = (category: string, program: string, fields = {}) => ({
  category,
  program,
  active: true,
  ...fields,
});

test('of a thousand foreign records only those are read that a person is offered, each once', async () => {
  // The person holds "default" and "#OURS". "offered" belongs to another edition but is public;
  // "left" is neither, and is read only because it is the current program.
  const programs = {
    ours: { program: '#OURS' },
    offered: { program: '#THEIRS', public: true },
    left: { program: '#LEFT' },
  };
  // Each module is reachable in its own way: by its edition, by its program, or, like "added",
  // only because the person's record names it. Some are reachable in two ways, such as "own", and
  // would be counted twice if they were read twice.
  const modules = {
    own: moduleIn('ours', '#OURS'),
    ofOffered: moduleIn('offered', '#THEIRS'),
    lent: moduleIn('people', '#THEIRS'),
    lentToUs: moduleIn('ours', '#THEIRS'),
    ofLeft: moduleIn('left', '#LEFT'),
    added: moduleIn('elsewhere', '#LEFT'),
  };
  // Stored as programs and as modules alike. One of them being read would already break the exact
  // count below.
  const foreign = [...Array(1000).keys()].map((index) => [`F${index}`, moduleIn('foreign', '#FOREIGN')]);
  const stored = (collection: string, records: object) =>
    Object.entries(records).map(([value, fields]) => [
      `${collection}/${value}`,
      { value, text: value, active: true, ...fields },
    ]);
  await cloud.put(
    Object.fromEntries([
      ...stored('leadership_categories', { ...programs, ...Object.fromEntries(foreign) }),
      ...stored('leadership_qualities', { ...modules, ...Object.fromEntries(foreign) }),
    ]),
  );

  const { gateway } = await cloud.person('anna');
  const catalogue = createCatalogue(gateway, 'anna');
  // The refresh is given no record, so it has to come after the call that names "left" and
  // "added", and still find both.
  const loads = [
    () =>
      catalogue.serve({
        programs: ['default', '#OURS'],
        currentCategory: 'left',
        additionalLeadershipQuality1: 'added',
      }),
    () => catalogue.store.getState().refresh(),
  ];
  for (const load of loads) {
    // Four programs, and the modules.
    expect(await cloud.documentsSentBy(load)).toBe(4 + 7);
    // Sorted on both sides because the order of the modules does not matter here; the status is
    // simply sorted in among them.
    expect(shown(catalogue).toSorted()).toEqual(['coaching', ...Object.keys(modules), 'ready'].toSorted());
  }
});

// "lent" is a module of another edition in a public program. It may come later, but "coaching" has
// to be in the store while the status is still loading.
test('on a new device the first answer fills the home screen, before other editions have been asked', async () => {
  const { gateway } = await cloud.person('anna');
  await putModule('lent', '#THEIRS');
  const catalogue = createCatalogue(gateway, 'anna');
  const states: string[][] = [];
  catalogue.store.subscribe(() => states.push(shown(catalogue)));
  await catalogue.serve({});
  // Only the last two states count; how many changes come before them is left open.
  expect(states.slice(-2)).toEqual([
    ['loading', 'coaching'],
    ['ready', 'coaching', 'lent'],
  ]);
});
