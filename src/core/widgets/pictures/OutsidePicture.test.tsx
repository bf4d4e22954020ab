// @vitest-environment jsdom
import { draw } from '@testing/draw';
import { expect, test } from 'vitest';
import { OutsidePicture } from './OutsidePicture';

test('ours stands in for a picture that fails, until the connection is back', async () => {
  draw(<OutsidePicture src="/theirs.png" fallback="/ours.svg" alt="Focus" />);
  const picture = () => document.querySelector('img') as HTMLImageElement;
  const address = () => picture().getAttribute('src');

  picture().dispatchEvent(new Event('error'));
  await expect.poll(address).toBe('/ours.svg');
  const reconnect = () => dispatchEvent(new Event('online'));
  // React listens only some moments after it has drawn.
  await expect.poll(() => reconnect() && address()).toBe('/theirs.png');
});
