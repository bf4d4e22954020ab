/*
 * Checks that codes are read from a link's query, with their # escaped or not.
 */
import { expect, test } from 'vitest';
import { appLinkOf } from './appLinks';

test.each([
  ['https://app.example/?utm_campaign=%23ACME&x=1', { utm_campaign: '#ACME' }],
  ['velmo://open?x=1&utm_campaign=#ACME', { utm_campaign: '#ACME' }],
  ['https://app.example/?code=%23ACME', { code: '#ACME' }],
  ['https://app.example/utm_campaign=%23ACME', {}],
])('%s carries %j', (deepLink, codes) => {
  // toEqual ignores undefined properties, so a row lists only the codes its link carries.
  expect(appLinkOf(deepLink)).toEqual({ deepLink, ...codes });
});
