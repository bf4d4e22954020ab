import { expect, test } from 'vitest';
import { installBadges } from './installBadges';

const installOnly = { programInstallURL: 'https://north.example/install' };
const edition = { programURL: 'https://north.example', ...installOnly };

test.each([
  [{}, true, true, ['appStore', 'playStore']],
  [{}, false, true, ['appStore', 'playStore', 'desktopPrompt']],
  [installOnly, false, false, ['appStore', 'playStore']],
  [edition, true, true, ['mobilePrompt']],
  [edition, false, true, ['desktopPrompt']],
  [edition, true, false, ['editionAddress']],
  [edition, false, false, []],
  [{ programURL: edition.programURL }, true, false, []],
])('%j, phone %s, prompt %s', (set, isPhone, canPrompt, badges) => {
  expect(installBadges(set, { isPhone, canPrompt })).toEqual(badges);
});
