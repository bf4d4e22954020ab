// @vitest-environment jsdom
import { draw, press } from '@testing/draw';
import { phoneShell } from '@testing/phoneShell';
import { expect, test, vi } from 'vitest';
import { VideoFrame } from './VideoFrame';

const phone = phoneShell();

test.each([
  ['https:', 'youtube', true],
  ['capacitor:', 'youtube', false],
  ['capacitor:', 'vimeo', true],
] as const)('in a page at %s a video of %s plays in its place: %s', async (protocol, provider, playsHere) => {
  vi.stubGlobal('location', { protocol });
  phone.answers['Browser.open'] = {};
  draw(<VideoFrame provider={provider} id="aaaaaaaaaaa" />);
  press('Play Video');
  if (playsHere) await expect.poll(() => document.querySelector('iframe')).not.toBeNull();
  else
    await expect
      .poll(() => phone.asked['Browser.open'])
      .toEqual({ url: 'https://www.youtube.com/watch?v=aaaaaaaaaaa' });
  expect(document.querySelector('iframe') !== null).toBe(playsHere);
});
