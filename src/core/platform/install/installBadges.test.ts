/*
 * Checks which install badges come out for each mix of address settings, device, browser prompt
 * and stores.
 */
import { expect, test } from 'vitest';
import { installBadges } from './installBadges';

const installOnly = { programInstallURL: 'https://north.example/install' };
const edition = { programURL: 'https://north.example', ...installOnly };

const BOTH = ['appStore', 'playStore'] as const;

// Without a programURL, a phone's prompt gives way only to two stores: BOTH drops mobilePrompt,
// while appStore alone keeps it.
test.each([
  [{}, true, true, BOTH, [...BOTH]],
  [{}, false, true, BOTH, [...BOTH, 'desktopPrompt']],
  [installOnly, false, false, BOTH, [...BOTH]],
  [{}, true, true, ['appStore'], ['appStore', 'mobilePrompt']],
  [{}, true, true, [], ['mobilePrompt']],
  [{}, false, true, [], ['desktopPrompt']],
  [{}, true, false, [], []],
  [edition, true, true, BOTH, ['mobilePrompt']],
  [edition, false, true, BOTH, ['desktopPrompt']],
  [edition, true, false, BOTH, ['editionAddress']],
  [edition, false, false, BOTH, []],
  [{ programURL: edition.programURL }, true, false, BOTH, []],
] as const)('%j, phone %s, prompt %s, in the stores %j', (set, isPhone, canPrompt, stores, badges) => {
  // The spread turns the readonly tuple into the mutable array that the parameter asks for.
  expect(installBadges(set, { isPhone, canPrompt }, [...stores])).toEqual(badges);
});
