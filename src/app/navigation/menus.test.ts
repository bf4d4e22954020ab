/*
 * Checks who gets which entries, in what order and under what names. Each case builds a made-up
 * viewer with viewer(), passes it to one of the menu functions, and compares the joined names or
 * picks out one entry to look at a single property. Where names are joined, a moved, missing or
 * extra entry fails the test just as a wrong unread count does.
 */
import { describe, expect, test } from 'vitest';
import type { SessionUser } from '@/core/data/records/user';
import { spokenName } from '@/features/support/unread';
import { bottomBar, type MenuEntry, moreMenu, staffMenu, topBar } from './menus';
import type { Viewer } from './Viewer';

/**
 * Both spreads come last, so a case states only the fields it is about and keeps the defaults of a
 * verified user in a browser.
 */
function viewer(user: Partial<SessionUser>, place: Partial<Viewer> = {}): Viewer {
  return {
    user: {
      uid: 'u',
      roles: ['default'],
      emailVerified: true,
      providerData: [],
      onSnapshotListener: true,
      ...user,
    },
    brand: {},
    inBrowser: true,
    onCoachHost: false,
    onLocalhost: false,
    ...place,
  };
}

/**
 * Flattening drops the grouping, so these comparisons say nothing about where dividers stand.
 */
const names = (groups: MenuEntry[][]) => groups.flat().map(spokenName).join(' | ');
/**
 * Searches by the plain label, as a spoken name may carry an unread count.
 */
const entry = (groups: MenuEntry[][], name: string) => groups.flat().find(({ label }) => label === name);

describe('the top bar', () => {
  const creator: Partial<SessionUser> = { roles: ['COACHADMIN'], adminPrograms: ['own'] };

  test.each<[string, Viewer, string]>([
    [
      'a user with notices',
      viewer({ newMessages: [{ type: 'SUPPORT' }, { type: 'MESSAGES' }, { type: 'SUPPORT' }, {}] }),
      'Home | AI Coach | Goals | Modules | Discuss, 1 unread | Insights | Tutorial | Support, 2 unread | Settings | Sign-out',
    ],
    [
      'staff who create',
      viewer({ ...creator, roles: ['ADMIN', 'COACHADMIN'] }),
      'Home | Admin | Users | Support | Creator | App | Tutorial | Settings | Sign-out',
    ],
    [
      'a creator in the phone app',
      viewer(creator, { inBrowser: false }),
      'Home | Users | Support | App | Tutorial | Settings | Sign-out',
    ],
    [
      'a coach admin without programs on the coach host',
      viewer({ roles: ['COACHADMIN'] }, { onCoachHost: true }),
      'Home | Users | Support | Tutorial | Settings | Sign-out',
    ],
  ])('of %s', (_, who, expected) => {
    expect(names(topBar(who))).toBe(expected);
  });

  test.each([
    [{ onCoachHost: true }, 'staffMenu'],
    [{ onLocalhost: true }, 'staffMenu'],
    [{}, 'coachWebApp'],
  ])('"Admin" at %j opens the %s', (place, action) => {
    expect(entry(topBar(viewer({ roles: ['TEAM'] }, place)), 'Admin')?.action).toBe(action);
  });

  // The last case names no role, so it runs with the default one from viewer().
  test.each<[Partial<SessionUser>, boolean]>([
    [{ roles: ['COACHEE'], groups: ['#TEAM'] }, true],
    [{ roles: ['COACHEE'], groups: [] }, false],
    [{ roles: ['default'], groups: ['#TEAM'] }, true],
    [{ roles: ['REMOTECOACH'], groups: ['#VELMOFORCOACHES'] }, false],
    [{ groups: ['$$EXTEND'] }, false],
  ])('hints at the settings of %j: %s', (user, hinted) => {
    expect(entry(topBar(viewer(user)), 'Settings')?.hinted).toBe(hinted);
  });
});

test('the staff menu has admin pages only for ADMIN', () => {
  expect(names(staffMenu(viewer({ roles: ['TEAM'] })))).toBe('Support | Discuss');
  expect(names(staffMenu(viewer({ roles: ['ADMIN'] })))).toBe(
    'Support | Discuss | Contents | User Chats | User Feedback | User Tasks',
  );
});

// Insights needs more than 4 chats: 4 leaves it out however high the engagement is, and 5 brings
// it in. A missing dialogueCounter counts as Infinity, which is why an engagement of 25 without
// any chat count still shows it.
test.each<[Partial<SessionUser>, Partial<Viewer>, string]>([
  [{ dialogueCounter: 3, engagementCounter: 40 }, {}, 'Support'],
  [{ dialogueCounter: 3, engagementCounter: 45 }, {}, 'Support | Discuss'],
  [{ dialogueCounter: 4, engagementCounter: 900 }, {}, 'Support | Discuss'],
  [{ dialogueCounter: 5 }, {}, 'Insights | Support | Discuss'],
  [{ engagementCounter: 25 }, {}, 'Insights | Support'],
  [{ roles: ['REMOTECOACH'] }, { inBrowser: false }, 'Support | Users'],
  [{ roles: ['ADMIN'] }, { inBrowser: false }, 'Support'],
  [{ roles: ['ADMIN'] }, {}, 'Support | Contents | User Chats | User Feedback | User Tasks'],
])('the menu of the bottom bar for %j at %j', (user, place, rest) => {
  expect(names(moreMenu(viewer(user, place)))).toBe(`Tutorial | Settings | ${rest}`);
});

// "Marlon" has 6 letters and just fits; "Marlene" has 7 and gives way to "Coach". "Al" is short
// enough, so it is countsAsFilled that turns it down.
test.each([
  [undefined, 'Coach'],
  ['Al', 'Coach'],
  ['Marlon', 'Marlon'],
  ['Marlene', 'Coach'],
])('with the avatar %s the centre button reads "%s"', (programAvatarName, label) => {
  // The chat button is third, after home and modules.
  expect(bottomBar(viewer({}, { brand: { programAvatarName } }))[2]?.label).toBe(label);
});
