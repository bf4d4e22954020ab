import { expect, test } from 'vitest';
import { frameAddress, videoSource } from './videoSource';

test.each([
  ['https://Vimeo.com/123456', { provider: 'vimeo', id: '123456' }],
  ['https://player.vimeo.com/video/123456?from=youtube.com/', { provider: 'vimeo', id: '123456' }],
  ['https://vimeo.com/showcase/123/video/76979871?share=copy', { provider: 'vimeo', id: '76979871' }],
  ['https://vimeo.com/channels/456/76979871#t=30s', { provider: 'vimeo', id: '76979871' }],
  ['https://vimeo.com/showcase/123', { provider: 'vimeo', id: undefined }],
  ['https://www.youtube.com/watch?list=1&v=aaaaaaaaa_-', { provider: 'youtube', id: 'aaaaaaaaa_-' }],
  ['https://www.youtube.com/embed/aaaaaaaaaaa', { provider: 'youtube', id: 'aaaaaaaaaaa' }],
  ['javascript:alert(1)//youtube.com/', { provider: 'youtube', id: undefined }],
  ['https://files.example/talk.mp4', {}],
])('%s is played as %j', (address, source) => {
  expect(videoSource(address)).toEqual(source);
});

test.each([
  'https://vimeo.com/76979871/8272103f6e?share=copy',
  'https://vimeo.com/manage/videos/76979871/8272103f6e',
  'https://player.vimeo.com/video/76979871?badge=0&amp;h=8272103f6e',
])('the player gets the key that unlocks %s', (address) => {
  const { id = '' } = videoSource(address);
  expect(frameAddress('vimeo', id)).toMatch(
    /^https:\/\/player\.vimeo\.com\/video\/76979871\?.*&h=8272103f6e$/,
  );
});
