/*
 * Runs the changes of a plan against a test cloud and compares what is stored afterwards. The
 * usual course is the same: a person is created with a plan, one change is made through the code
 * that the screens call, and then plan, diary, topics or notice are read back from the cloud. This
 * covers the way from the choice through `changeMainModule` and `writePlan` to the records,
 * including refusal, lost connection and overlapping changes. The last table checks permissions
 * alone and stores nothing.
 */
import { moduleEntry, planOf, programEntry } from '@testing/catalogueEntries';
import { testCloud } from '@testing/testCloud';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { resolveQualityPath } from '@/core/data/catalogue/resolveQualityPath';
import { watch } from '@/core/data/gateway/database';
import { clearNotice, noticeStore } from '@/core/data/notice';
import type { UserRecord } from '@/core/data/records/user';
import { planModules } from '@/core/data/user/planFields';
import { chooseFromCatalogue } from '../catalogue/chooseFromCatalogue';
import { hideModule, mayHide, mayStartChat, startWithModule } from '../overview/pathEdits';
import { chooseTopic } from '../topics/chooseTopic';
import { changeMainModule } from './changeMainModule';
import { PLAN_REFUSED_TEXT } from './planTexts';
import { repairPlan } from './repairPlan';
import { writePlan } from './writePlan';

const cloud = testCloud();
// The notice lives in a store shared by the whole module. Without the reset, the text of the
// refused change would still be there when the offline case expects none.
beforeEach(clearNotice);

/**
 * 'focus' is the one entry with sisters, so a plan of 'focus' alone shows four tiles. 'keel.rest'
 * is there for plans that hold the bare 'keel'.
 */
const catalogue = [
  moduleEntry('focus', { sisterQualities: ['calm', 'trust', 'habits'] }),
  ...['calm', 'trust', 'habits', 'sleep', 'keel.rest'].map((value) => moduleEntry(value)),
];

const lists = { leadershipCategories: [], leadershipQualities: catalogue };

async function storedPlan() {
  const record = (await cloud.document('users/ada')) ?? {};
  // Keeps main, additional and today's module and drops the rest of the record. As `toEqual`
  // compares the whole result, a slot that should have been cleared shows up as a failure.
  return Object.fromEntries(Object.entries(record).filter(([field]) => field.includes('LeadershipQuality')));
}

/** The note is written behind the plan, and must have arrived before the cloud closes. */
async function diaryAnswer() {
  const answers = async () => (await cloud.collection('messages')).flatMap(({ message }) => message ?? []);
  // Waits for exactly one message, so a change that wrote two notes would fail here as well.
  await expect.poll(answers).toHaveLength(1);
  return (await answers())[0];
}

describe('a new main module', () => {
  // Columns: name, plan before, modules put ahead of the old plan, plan after. In the last row the
  // candidates are calm, a to g, focus and trust; the plan holds a main module and six more, so it
  // ends at f, and g, focus and trust fall out.
  test.each([
    [
      'moves the old one to the first slot',
      planOf('focus', 'calm', 'sleep'),
      [],
      planOf('calm', 'focus', 'sleep'),
    ],
    [
      'closes a gap that a coach left',
      planOf('focus', '', 'trust', '', 'sleep'),
      [],
      planOf('calm', 'focus', 'trust', 'sleep'),
    ],
    [
      'gives two spellings one slot',
      planOf('keel', 'focus'),
      ['keel.rest'],
      planOf('calm', 'keel.rest', 'focus'),
    ],
    [
      'lets leading modules push out the old plan',
      planOf('focus', 'trust'),
      [...'abcdefg'],
      planOf('calm', ...'abcdef'),
    ],
  ])('%s', async (_, before, leading, after) => {
    const { gateway, user } = await cloud.person('ada', { ...before, todaysLeadershipQuality: 'habits' });
    await changeMainModule(gateway, user, catalogue, {
      module: 'calm',
      program: 'work',
      text: 'Calm',
      // The callback gets the old plan, so the row's modules rank directly behind 'calm' and the
      // old ones after them. Repeats are dropped later: calm, focus, calm, sleep becomes calm,
      // focus, sleep.
      others: (plan) => [...leading, ...planModules(plan)],
    });

    // Today's module was 'habits' and is now an empty string, which `changeMainModule` sets
    // explicitly among its fields.
    expect(await storedPlan()).toEqual({ ...after, todaysLeadershipQuality: '' });
    expect(await diaryAnswer()).toBe('I want to improve: Calm');
  });

  test("takes today's module with it, unless it is the old one", async () => {
    const { gateway, user } = await cloud.person('ada', {
      ...planOf('focus', 'calm'),
      todaysLeadershipQuality: 'habits',
    });
    // The main module stays 'focus', so today's 'habits' survives although the slot behind it
    // changes.
    await writePlan(gateway, user, { modules: ['focus', 'trust'] });
    expect(await storedPlan()).toEqual({ ...planOf('focus', 'trust'), todaysLeadershipQuality: 'habits' });
    // Now the main module changes, and the writer by itself removes the field of today's module,
    // along with the slot that is no longer filled.
    await writePlan(gateway, user, { modules: ['trust'] });
    expect(await storedPlan()).toEqual(planOf('trust'));
  });

  test("as today's topic keeps five others, and opens the dialogue under its own name", async () => {
    const { gateway, user } = await cloud.person('ada', planOf('focus', 'a', 'b', 'calm', 'c', 'd', 'e'));
    // Six additional modules are stored. 'calm' leaves its slot to lead, 'focus' moves down, and
    // with five places behind the main module 'e' is the one that drops out.
    await chooseTopic(gateway, user, catalogue, moduleEntry('calm', { text: 'Calm', category: 'rest' }));

    expect(await storedPlan()).toEqual(planOf('calm', 'focus', 'a', 'b', 'c', 'd'));
    expect(await diaryAnswer()).toBe('Today I want to talk about Calm.');
    // The note opens this dialogue. It must carry the new module and its category, not the plan
    // the person had a moment ago.
    expect(await cloud.collection('dialogues')).toMatchObject([
      { currentLeadershipQuality: 'calm', currentCategory: 'rest' },
    ]);
  });

  test('from the catalogue adds the edition and logs the choice', async () => {
    const { gateway, user } = await cloud.person('ada', { ...planOf('focus'), programs: ['default'] });
    const choice = { program: programEntry('lead', { program: 'acme' }), module: moduleEntry('keel.rest') };
    expect(await chooseFromCatalogue(gateway, user, catalogue, choice)).toBe(true);

    const programs = ['default', 'acme'];
    expect(await cloud.document('users/ada')).toMatchObject({
      ...planOf('keel.rest', 'focus'),
      currentCategory: 'lead',
      programs,
    });
    const topics = await cloud.collection('users/ada/topics');
    // Two records are written for one choice, and the collection's order says nothing about which
    // came first, so they are sorted by origin before comparing.
    expect(topics.toSorted((a, b) => String(a.origin).localeCompare(String(b.origin)))).toMatchObject([
      { origin: 'catalogue', programs, todaysLeadershipQuality: 'keel.rest', createdAt: expect.anything() },
      { origin: 'suggestion', currentLeadershipQuality: 'keel.rest', currentCategory: 'lead' },
    ]);
    // Called for the wait, not for the answer.
    await diaryAnswer();
  });
});

describe('the writer', () => {
  // `as const` keeps the origin a literal type, which a plain string would not satisfy.
  const change = { modules: ['calm'], topics: [{ origin: 'suggestion' as const }] };

  test('stores nothing of a refused change, and tells the person', async () => {
    // The refusal is provoked, so its console output is kept out of the test run.
    vi.spyOn(console, 'error').mockImplementation(() => {});
    const { gateway, user } = await cloud.person('ada', planOf('focus'));

    // The extra field makes the cloud refuse the write. Module and topic would be fine on their
    // own, but they go in together with it, so neither may be stored.
    expect(await writePlan(gateway, user, { ...change, fields: { roles: ['ADMIN'] } })).toBe(false);
    expect(noticeStore.getState().text).toBe(PLAN_REFUSED_TEXT);
    expect(await storedPlan()).toEqual(planOf('focus'));
    expect(await cloud.collection('users/ada/topics')).toEqual([]);
    // Polled because the report may arrive later than the answer of `writePlan`.
    await expect.poll(() => cloud.collection('appErrors')).toMatchObject([{ source: 'writePlan' }]);
  });

  test('offline shows the change at once, and stores it when the connection is back', async () => {
    const { gateway, user } = await cloud.person('ada', planOf('focus'));
    let shown: UserRecord | undefined;
    const stop = watch(
      gateway.user('ada'),
      (record) => {
        shown = record;
      },
      console.error,
    );
    const shownModule = () => expect.poll(() => shown?.currentLeadershipQuality);
    // The first record has to be in before the connection goes, otherwise there would be nothing
    // to show a change against.
    await shownModule().toBe('focus');

    await cloud.goOffline(gateway);
    // Not awaited here: the promise settles once the cloud has answered, which can't happen while
    // offline.
    const written = writePlan(gateway, user, change);
    // The watcher already reports the pending change, while the cloud, read directly in the next
    // step, still has the old plan.
    await shownModule().toBe('calm');
    expect(await storedPlan()).toEqual(planOf('focus'));

    await cloud.goOnline(gateway);
    expect(await written).toBe(true);
    expect(await storedPlan()).toEqual(planOf('calm'));
    expect(await cloud.collection('users/ada/topics')).toHaveLength(1);
    expect(noticeStore.getState().text).toBeUndefined();
    stop();
  });
});

test("a repair goes by the server's catalogue", async () => {
  // 'keel.old' isn't in the catalogue, but its base has the variant 'keel.rest' and is moved
  // there. 'twin.b' exists and stays, although 'twin.a' shares its base.
  const { gateway } = await cloud.person('ada', planOf('keel.old', 'twin.b'));
  await cloud.put({
    'leadership_categories/work': programEntry('work'),
    ...Object.fromEntries(
      ['keel.rest', 'twin.a', 'twin.b'].map((value) => [`leadership_qualities/${value}`, moduleEntry(value)]),
    ),
  });
  // No catalogue is passed in, so the repair has to read the entries just put into the cloud.
  await repairPlan(gateway, 'ada');
  expect(await storedPlan()).toEqual(planOf('keel.rest', 'twin.b'));
});

describe('the dialog of a module', () => {
  // Computes the path from the record it is given, which is a snapshot like the one a screen
  // holds, not the state in the cloud.
  const onPath = (user: UserRecord, value: string) => ({
    module: moduleEntry(value),
    path: resolveQualityPath(user, lists),
    catalogue: lists,
  });

  test('a chat on a sister keeps the other tiles', async () => {
    const { gateway, user } = await cloud.person('ada', planOf('focus'));
    await startWithModule(gateway, user, onPath(user, 'trust'));
    // The tiles calm and habits came from the sisters of 'focus'. Since 'trust' has none, they
    // must be stored as additional modules or they would vanish with the switch.
    expect(await storedPlan()).toMatchObject(planOf('trust', 'focus', 'calm', 'habits'));
    expect(await diaryAnswer()).toBe('I want to improve: Let us start today with: Title of trust');
  });

  test('a chat on the module that leads for a switched-off one makes it the main module', async () => {
    // The catalogue doesn't know 'switched_off', so 'trust' leads on the screen while the record
    // still names the other. Starting a chat must bring the record in line, keeping the old value
    // behind it.
    const { gateway, user } = await cloud.person('ada', planOf('switched_off', 'trust'));
    await startWithModule(gateway, user, onPath(user, 'trust'));
    expect(await storedPlan()).toMatchObject(planOf('trust', 'switched_off'));
  });

  // Today's module is 'sleep' in all rows, and none keeps it in its own field. Hiding another
  // module gives it the first slot; hiding 'sleep' itself drops it. In the first row the path is
  // focus, sleep, calm, trust, habits, and what is left without 'trust' gets stored, because
  // sisters can't be hidden otherwise.
  test.each([
    [
      "a sister stores the rest, today's module first",
      planOf('focus'),
      'trust',
      planOf('focus', 'sleep', 'calm', 'habits'),
    ],
    [
      'an additional module closes the gap',
      planOf('focus', 'calm', 'trust'),
      'calm',
      planOf('focus', 'sleep', 'trust'),
    ],
    [
      'an additional module keeps one that the device does not know yet',
      planOf('focus', 'calm', 'just_assigned', 'trust'),
      'calm',
      planOf('focus', 'sleep', 'just_assigned', 'trust'),
    ],
    [
      "today's module leaves the slots alone",
      planOf('focus', '', 'calm'),
      'sleep',
      planOf('focus', '', 'calm'),
    ],
    [
      "today's module empties its slot too",
      planOf('focus', 'sleep', 'calm'),
      'sleep',
      planOf('focus', 'calm'),
    ],
  ])('hiding %s', async (_, before, hidden, after) => {
    const { gateway, user } = await cloud.person('ada', { ...before, todaysLeadershipQuality: 'sleep' });
    await hideModule(gateway, user, onPath(user, hidden));
    expect(await storedPlan()).toEqual(after);
  });

  // The third row asks for one more than allowed: after trust and calm only focus and habits
  // remain, so hiding 'habits' has no effect.
  test.each([
    ['with a connection', true, ['trust', 'calm'], planOf('focus', 'habits')],
    ['without one', false, ['trust', 'calm'], planOf('focus', 'habits')],
    ['until two are left', true, ['trust', 'calm', 'habits'], planOf('focus', 'habits')],
  ])('modules hidden faster than the screen follows stay hidden %s', async (_, isOnline, hidden, after) => {
    const { gateway, user } = await cloud.person('ada', planOf('focus'));
    let held: UserRecord | undefined;
    const stop = watch(
      gateway.user('ada'),
      (record) => {
        held = record;
      },
      console.error,
    );
    await expect.poll(() => held).toBeDefined();
    if (!isOnline) await cloud.goOffline(gateway);
    // All calls start from the same old record and overlap. A call that trusted its own path would
    // write back the module hidden just before, so each has to build on the changes already made.
    const written = hidden.map((value) => hideModule(gateway, user, onPath(user, value)));
    // Checked before reconnecting, so the offline row proves that the local record alone is enough
    // to keep the changes apart.
    await expect.poll(() => held).toMatchObject(after);

    if (!isOnline) await cloud.goOnline(gateway);
    await Promise.all(written);
    expect(await storedPlan()).toEqual(after);
    stop();
  });

  // Columns after the fields: the module, whether a chat may start, whether it may be hidden.
  // Hiding fails for the main module, for a path of two, for a person whose one edition is their
  // own, and for a coachee, who may still chat on the main module.
  test.each<[string, UserRecord, string, boolean, boolean]>([
    ['another module', {}, 'calm', true, true],
    ['the main module', {}, 'focus', true, false],
    ['a path of two', planOf('focus', 'calm'), 'calm', true, false],
    ['a single edition of its own', { programs: ['acme'] }, 'calm', true, false],
    ["a coachee's other module", { roles: ['COACHEE'] }, 'calm', false, false],
    ["a coachee's main module", { roles: ['COACHEE'] }, 'focus', true, false],
  ])('what it offers for %s', (_, fields, value, chat, hide) => {
    // The row's fields come last, so they can replace the default plan and editions.
    const user = { ...planOf('focus'), programs: ['default'], ...fields };
    const shown = onPath(user, value);
    expect({ chat: mayStartChat(user, shown), hide: mayHide(user, shown) }).toEqual({ chat, hide });
  });
});
