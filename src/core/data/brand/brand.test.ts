/*
 * Checks how branding sets are loaded, stored and replaced, with the real store and browser
 * storages and a test database. A set of a host name or link goes to the local storage and lasts;
 * a person's own set goes to the session storage and gives way to it. Most cases look at both the
 * set in force and what the storages hold, since the next start depends on the latter.
 */
import { testCloud } from '@testing/testCloud';
import { beforeEach, describe, expect, test } from 'vitest';
import { brandStore, restoreStoredSet } from './brandStore';
import { LoadAndSaveSignupDefaultCode } from './LoadAndSaveSignupDefaultCode';
import { loadOwnBrand } from './loadOwnBrand';

const cloud = testCloud();
/**
 * What is left of the stored record below: the null logo is no text, and `owner` and
 * `partnerProgram` do not contain "program" in lower case. The code is not in the record; the
 * loader adds it.
 */
const ACME = { programCode: '#ACME', programTitle: 'Acme', programs: ['acme'] };
const inForce = () => brandStore.getState().set;

beforeEach(async () => {
  restoreStoredSet();
  await cloud.put({
    'signupCodes/#ACME': {
      programTitle: 'Acme',
      programs: ['acme'],
      programLogo: null,
      partnerProgram: true,
      owner: ['kim'],
    },
    'signupCodes/#HOST': { programTitle: 'Host' },
    'signupCodes/#BARE': { programTitle: 'ab' },
  });
});

describe('the set of a host name or link', () => {
  test('takes over with its branding fields only, and is there again at the next start', async () => {
    const loading = LoadAndSaveSignupDefaultCode(cloud.gateway(), '#ACME');
    // Read before any await: the load has to be announced in the same tick, or the app could start
    // unbranded.
    expect(brandStore.getState().pending).toBe(true);
    await loading;
    expect(brandStore.getState()).toEqual({ set: ACME, pending: false });

    // Imitates a new tab: the store and the session storage are empty, so the set can only come
    // from the local storage.
    brandStore.setState({ set: {} });
    sessionStorage.clear();
    restoreStoredSet();
    expect(inForce()).toEqual(ACME);
  });

  test('keeps no field of the wrong kind', async () => {
    const sound = { programTitle: 'Evil', programLifeStages: { Student: ['Pupil'] } };
    const wrong = {
      programCompany: { a: 1 },
      programColorBack: 7,
      programs: 'x',
      programIntro: { Hello: [{}] },
    };
    await cloud.put({ 'signupCodes/#EVIL': { ...sound, ...wrong } });
    await LoadAndSaveSignupDefaultCode(cloud.gateway(), '#EVIL');
    expect(inForce()).toEqual({ ...sound, programCode: '#EVIL' });
  });

  // An empty map fails the check for at least one entry and is dropped like a field of the wrong
  // kind.
  test('with no names of its own for the life stages leaves the usual ones', async () => {
    await cloud.put({ 'signupCodes/#PLAIN': { programTitle: 'Plain', programLifeStages: {} } });
    await LoadAndSaveSignupDefaultCode(cloud.gateway(), '#PLAIN');
    expect(inForce()).toEqual({ programCode: '#PLAIN', programTitle: 'Plain' });
  });

  test('redraws nothing when it is loaded again', async () => {
    const gateway = cloud.gateway();
    await LoadAndSaveSignupDefaultCode(gateway, '#ACME');
    const first = inForce();
    await LoadAndSaveSignupDefaultCode(gateway, '#ACME');
    // `toBe` compares identity: an equal set must not replace the object in the store, as that
    // would notify its subscribers.
    expect(inForce()).toBe(first);
  });

  // All four pass as codes because they contain "#". They end without a set for different reasons:
  // no record, a title that does not count as filled, or a text that cannot be a document id.
  test.each(['#UNKNOWN', '#BARE', '#ACME/', '#ACME/more/path'])('%s has none', async (code) => {
    await LoadAndSaveSignupDefaultCode(cloud.gateway(), code);
    expect(brandStore.getState()).toEqual({ set: {}, pending: false });
    // The stored "false" records the answer "no set", unlike an absent entry, which means that
    // nobody has asked.
    expect(localStorage.getItem('defaultSet')).toBe('false');
  });

  test('goes on unbranded after a failed read, but still knows whose page it is', async () => {
    const gateway = cloud.gateway();
    await cloud.goOffline(gateway);
    await LoadAndSaveSignupDefaultCode(gateway, '#ACME');
    expect(brandStore.getState()).toEqual({ set: {}, pending: false, unread: '#ACME' });
    expect(localStorage.length).toBe(0);

    await cloud.goOnline(gateway);
    await LoadAndSaveSignupDefaultCode(gateway, '#ACME');
    expect(brandStore.getState()).toEqual({ set: ACME, pending: false });
  });
});

test('without a storage the loader only answers, and needs no title', async () => {
  const set = await LoadAndSaveSignupDefaultCode(cloud.gateway(), '#BARE', 'none');
  expect(set).toEqual({ programCode: '#BARE', programTitle: 'ab' });
  expect([inForce(), localStorage.length, sessionStorage.length]).toEqual([{}, 0, 0]);
});

// The own set waits for every running load before it decides, so the outcome does not depend on
// which answer comes first. "#HOST" brands the device and the own code is not loaded; "#UNKNOWN"
// leaves it unbranded and "#ACME" may follow.
describe("a person's own set", () => {
  test.each([
    ['#HOST', '#HOST'],
    ['#UNKNOWN', '#ACME'],
  ])('while %s of the host name loads, ends as %s', async (hostCode, winner) => {
    const gateway = cloud.gateway();
    await Promise.all([LoadAndSaveSignupDefaultCode(gateway, hostCode), loadOwnBrand(gateway, ACME)]);
    expect(inForce().programCode).toBe(winner);
  });

  test('holds nothing up, and does not outlast the tab', async () => {
    const loading = loadOwnBrand(cloud.gateway(), ACME);
    // Only loads for the local storage count as pending.
    expect(brandStore.getState().pending).toBe(false);
    await loading;
    expect([inForce(), localStorage.length]).toEqual([ACME, 0]);
  });

  test('is not looked up again once its code had none', async () => {
    const gateway = cloud.gateway();
    await loadOwnBrand(gateway, { programCode: '#LATE' });
    await cloud.put({ 'signupCodes/#LATE': { programTitle: 'Late' } });
    // The first call left false in the session storage, which stops this one although the record
    // exists by now.
    await loadOwnBrand(gateway, { programCode: '#LATE' });
    expect(inForce()).toEqual({});
  });

  test('goes with its code, also when it has yet to arrive or came by a link', async () => {
    const gateway = cloud.gateway();
    // Not awaited on purpose: the next call has to wait for this load and then remove what it
    // brought.
    void loadOwnBrand(gateway, ACME);
    await loadOwnBrand(gateway, {}, '#ACME');
    expect(inForce()).toEqual({});

    await LoadAndSaveSignupDefaultCode(gateway, '#ACME');
    // The link left "#ACME" in both storages. Both entries must go, or the local one would still
    // count as branding and keep "#HOST" from loading.
    await loadOwnBrand(gateway, { programCode: '#HOST' }, '#ACME');
    expect([inForce().programCode, localStorage.length]).toEqual(['#HOST', 0]);
  });

  // Only entries with the former code are removed, so the host's set stays although the person's
  // code is gone.
  test('takes no other with it', async () => {
    const gateway = cloud.gateway();
    await LoadAndSaveSignupDefaultCode(gateway, '#HOST');
    await loadOwnBrand(gateway, {}, '#ACME');
    expect(inForce().programCode).toBe('#HOST');
  });
});
