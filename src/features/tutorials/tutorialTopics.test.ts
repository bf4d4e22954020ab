/*
 * Runs a small set of pages through the grouping into topics, the choice of the first topic and
 * the list of tabs, and checks separately which program keys a person's pages are queried by.
 */
import { expect, test } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import { tutorialProgramKeys, tutorialTopics } from './tutorialTopics';

/**
 * Two pages share "Charts" across two families and so form one topic. The chat page has no
 * heading, so its family becomes the key and it gets no tab.
 */
const PAGES = [
  { h1: 'Charts', badgeFamily: 'insights' },
  { h1: 'Start', badgeFamily: 'total' },
  { h1: 'Teams', badgeFamily: 'teams' },
  { h1: 'Points', badgeFamily: 'insights' },
  { badgeFamily: 'chat' },
  { h1: 'Charts', badgeFamily: 'path' },
];

// For "path" the page of that family has the key "Charts", so that topic opens with both its
// pages. "unknown" matches neither page nor topic and falls back to "total", which leads to
// "Start".
test.each([
  [undefined, 'Start', 1],
  ['insights', 'Charts', 2],
  ['path', 'Charts', 2],
  ['chat', 'chat', 1],
  ['unknown', 'Start', 1],
])('the family %s opens on "%s" with %i pages', (family, key, length) => {
  expect(tutorialTopics(PAGES, family, {}).first).toMatchObject({ key, pages: { length } });
});

test.each<[string, UserRecord, string[]]>([
  ['total', {}, ['Charts', 'Start', 'Points']],
  ['teams', {}, ['Charts', 'Start', 'Teams', 'Points']],
  ['total', { roles: ['REMOTECOACH'] }, ['Charts', 'Start', 'Teams', 'Points']],
])('the family %s gives %o the tabs %j', (family, user, expected) => {
  expect(tutorialTopics(PAGES, family, user).tabs.map(({ key }) => key)).toEqual(expected);
});

// "velmo" is added only for somebody whose own programs include "default" and who does not hide
// public content.
test.each([
  [{ programs: ['#SEA', 'default'] }, ['default', 'velmo', '#SEA']],
  [{ programs: ['default'], hidePublicContent: true }, ['default']],
  [{ programs: ['#SEA'] }, ['default', '#SEA']],
])('%o sees the pages for %j', (user, expected) => {
  expect(tutorialProgramKeys(user)).toEqual(expected);
});

// With "default" in front there are 41 keys, which are cut to 30.
test('no more editions are asked for than a query takes', () => {
  expect(tutorialProgramKeys({ programs: Array.from({ length: 40 }, (_, n) => `#E${n}`) })).toHaveLength(30);
});
