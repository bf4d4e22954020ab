import { expect, test } from 'vitest';
import { appLinkOf } from './appLinks';

test.each([
  ['https://app.example/?utm_campaign=%23ACME&x=1', '#ACME'],
  ['velmo://open?x=1&utm_campaign=#ACME', '#ACME'],
  ['https://app.example/utm_campaign=%23ACME', undefined],
])('the campaign of %s is %s', (deepLink, utm_campaign) => {
  expect(appLinkOf(deepLink)).toEqual({ deepLink, utm_campaign });
});
