// @vitest-environment jsdom
import { phoneShell } from '@testing/phoneShell';
import { expect, test } from 'vitest';
import { setStatusBar } from './statusBar';

const phone = phoneShell();

// White contrasts more than black with #17382B, so it counts as dark; with #FFF9C4 black does.
test.each([
  ['#17382B', 'DARK'],
  ['#FFF9C4', 'LIGHT'],
])('a status bar of %s gets the style for a %s ground', async (color, style) => {
  setStatusBar(color);
  // setStatusBar returns before its plugin calls are made, hence the polling.
  await expect.poll(() => phone.asked['StatusBar.setStyle']).toEqual({ style });
});
