/*
 * Checks what the start of the app reads out of an address: an edition from a host name or an app
 * link, and the profile address from a return after account linking. Addresses, editions and
 * deployment are handed in as arguments, so no case depends on the page's own location.
 */
import { describe, expect, test } from 'vitest';
import { accountLinkingReturn } from './accountLinkingReturn';
import { readAppLink } from './readAppLink';
import { readHost } from './readHost';

/**
 * The second edition has a key, which replaces its word in the search, and no title, so the cases
 * below expect "AI Coach" for it.
 */
const brandedEditions = {
  northlight: { title: 'Northlight', code: '#NORTH' },
  deepwork: { code: '#DEEP', key: 'deep-work' },
};

describe('readHost', () => {
  const deployment = { mainHosts: ['my.velmo.ai'], coachHosts: ['panel.velmo.ai'], brandedEditions };
  const main = { title: 'Velmo Coaching App' };

  // The constructor row makes sure that a name which plain JavaScript objects inherit becomes a
  // code like any other and is not mistaken for an edition.
  test.each([
    ['my.velmo.ai', main],
    ['192.168.1.20', main],
    ['[::1]', main],
    ['velmo-prod.web.app', main],
    ['velmo-prod.firebaseapp.com', main],
    ['panel.velmo.ai', { title: 'USERS PANEL | Orvana' }],
    ['velmo.orvana.com', { code: '#VELMO' }],
    ['app.northlight.com', {}],
    ['coach.orvana.com', {}],
    ['northlight.velmo.ai', { code: '#NORTH', title: 'Northlight' }],
    ['Northlight.com', { code: '#NORTH', title: 'Northlight' }],
    ['northlight.localhost', { code: '#NORTH', title: 'Northlight' }],
    ['deep-work.com', { code: '#DEEP', title: 'AI Coach' }],
    ['unknown.com', {}],
    ['acme.velmo.ai', { code: '#ACME' }],
    ['acme.localhost', { code: '#ACME' }],
    ['constructor.velmo.ai', { code: '#CONSTRUCTOR' }],
  ])('%s', (host, choice) => {
    expect(readHost(host, deployment)).toEqual(choice);
  });
});

describe('readAppLink', () => {
  const at = (query: string) => `https://velmo.ai/open${query}`;

  // A coach code of 4 characters is dropped, one of 5 gets a "#", and %23TEAM brings its own. An
  // explicit code beats the link, and a campaign comes before the edition in the path only when it
  // starts with "#".
  test.each([
    [{}, {}],
    [{ deepLink: at('?coachcode=abcd') }, {}],
    [{ deepLink: at('?coachcode=abcde') }, { code: '#abcde' }],
    [{ deepLink: at('?coachcode=%23TEAM') }, { code: '#TEAM' }],
    [{ deepLink: at('?coachcode=TE%23AM') }, {}],
    [{ deepLink: at('?coachcode=abcde'), code: '#OWN', utm_campaign: '#SPRING' }, { code: '#OWN' }],
    [{ deepLink: at('/northlight'), utm_campaign: '#SPRING' }, { code: '#SPRING' }],
    [
      { deepLink: at('/northlight'), utm_campaign: 'spring' },
      { code: '#NORTH', title: 'Northlight' },
    ],
    [{ deepLink: at('/deep-work') }, { code: '#DEEP', title: 'AI Coach' }],
  ])('%j', (link, choice) => {
    expect(readAppLink(link, brandedEditions)).toEqual(choice);
  });
});

describe('accountLinkingReturn', () => {
  const scope = 'scope=alexa%3A%3Askills%3Aaccount_linking';

  // All three parameters are needed, and the query is handed on still encoded.
  test.each([
    [`?${scope}&code=c&state=s`, `/#/profile?${scope}&code=c&state=s`],
    [`?${scope}&code=c`, undefined],
    ['?scope=other&code=c&state=s', undefined],
    ['#/home', undefined],
  ])('%s', (rest, target) => {
    expect(accountLinkingReturn(`https://my.velmo.ai/${rest}`)).toBe(target);
  });
});
