// @vitest-environment jsdom
import { demoData } from '@cloud/seed/demoData';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { click, drawForFreya, shows, within } from '@testing/creatorScreen';
import { testCloud } from '@testing/testCloud';
import { beforeEach, expect, test, vi } from 'vitest';
import { clearNotice, noticeStore } from '@/core/data/notice';
import { ContentManager } from './contents/ContentManager';
import { ProgramModuleManager } from './programs/ProgramModuleManager';

// Each test draws whole managers over a seeded cloud, so a minute is allowed for one.
vi.setConfig({ testTimeout: 60_000 });
// The notice store is shared by the tests of this module. A text left by one could satisfy the
// poll of another.
beforeEach(clearNotice);

/**
 * Created once for the module, so a test that needs certain rights or documents sets them itself.
 */
const cloud = testCloud({ seed: demoData });
const FREYA = `users/${DEMO_PEOPLE.creator.uid}`;
/**
 * Serves as the rights a test draws with and as the change that gives them back in the cloud.
 */
const HERS = { adminPrograms: ['#NORTHLIGHT'] };
const DRAFT = {
  program: '#NORTHLIGHT',
  category: 'tips',
  leadership_category: 'steady_lead',
  leadership_quality: ['all_hands'],
  title: 'My Draft',
  active: false,
};

/**
 * Works from the list of groups: the program has to be opened before its rows exist to be pressed.
 */
async function openRow(name: string) {
  await click('Click to show more', within('Lead Through Change'));
  await click('Click to', within(name));
}

test.each([
  ['Your programs', ProgramModuleManager],
  ['Your contents', ContentManager],
])('a refused read says so, and can be tried again: %s', async (what, Manager) => {
  // The cloud holds no rights while the screen is drawn with HERS, so the queries are sent and
  // then refused.
  await cloud.change(FREYA, { adminPrograms: [] });
  await drawForFreya(cloud, <Manager />, HERS);
  await shows(`${what} could not be loaded.`);

  // The rights come back before the retry. Otherwise the second read would be refused like the
  // first.
  await cloud.change(FREYA, HERS);
  await click('Try again');
  await shows('Lead Through Change');
});

test('a deletion that is refused after its dialog has closed says so', async () => {
  await cloud.put({ 'contents/draft': DRAFT });
  const gateway = await drawForFreya(cloud, <ContentManager />);
  await openRow('All Hands');
  await click('Edit Content', within('My Draft'));
  await click('Content Admin');
  await shows('DELETE Article');

  // Offline, the deletion stays unanswered after 'Agree'. The rights are taken away in that gap,
  // so the refusal comes with the reconnection, when the dialog is gone and a notice has to tell
  // it.
  await cloud.goOffline(gateway);
  await click('DELETE Article');
  await click('Agree');
  await cloud.change(FREYA, { adminPrograms: [] });
  await cloud.goOnline(gateway);
  await expect.poll(() => noticeStore.getState().text).toContain('The content was not deleted.');
  expect(await cloud.document('contents/draft')).toBeDefined();
});

// Objects, a number and a list stand where texts are expected. Both managers are drawn together
// and must still open.
test('fields of a wrong type take neither manager down', async () => {
  const odd = {
    text: { a: 1 },
    explanationShort: { a: 1 },
    backgroundColor: 7,
    url: ['x'],
    coach_name: { a: 1 },
  };
  await cloud.change('leadership_categories/demo-draft-first-days', { ...odd, active: true });
  await cloud.change('leadership_qualities/demo-draft-listening-tour', odd);
  await cloud.put({ 'contents/draft': { ...DRAFT, actions: null, leadership_quality: null } });
  await drawForFreya(
    cloud,
    <>
      <ProgramModuleManager />
      <ContentManager />
    </>,
  );

  await click('Choose NORTHLIGHT_first_arriv');
  await click('Preview');
  await shows('NORTHLIGHT_liste_meet');
  // The draft has null for its modules, and its row is found under the name 'undefined'.
  await openRow('undefined');
  await shows('My Draft');
});
