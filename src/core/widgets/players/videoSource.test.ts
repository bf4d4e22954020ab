import { expect, test } from 'vitest';
import { videoSource } from './videoSource';

test.each([
  ['https://Vimeo.com/123456', { provider: 'vimeo', id: '123456' }],
  ['https://player.vimeo.com/video/123456?from=youtube.com/', { provider: 'vimeo', id: '123456' }],
  ['https://www.youtube.com/watch?list=1&v=aaaaaaaaa_-', { provider: 'youtube', id: 'aaaaaaaaa_-' }],
  ['https://www.youtube.com/embed/aaaaaaaaaaa', { provider: 'youtube', id: 'aaaaaaaaaaa' }],
  ['javascript:alert(1)//youtube.com/', { provider: 'youtube', id: undefined }],
  ['https://files.example/talk.mp4', {}],
])('%s is played as %j', (address, source) => {
  expect(videoSource(address)).toEqual(source);
});
