import { ACCOUNT_LINK_ITEMS } from '@cloud/seed/accountLinkItems';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import type { AccountLinkItemRecord } from '@/core/data/records/accountLinkItem';
import { readAssistantRequest } from './assistantRequest';
import { readOutAccountLinkingInstructions, requestSkillLink } from './skillLink';

const cloud = testCloud();
const SKILL = { ...ACCOUNT_LINK_ITEMS[0], id: 'skill', storePwd: 'secret' } as AccountLinkItemRecord;

/** Ana asks for a link and allows it. `comeBack` takes Amazon's answer to the app, with some values replaced. */
async function allowedLink() {
  const { gateway } = await cloud.person('ana');
  const { address, stored } = requestSkillLink(gateway, 'ana', SKILL);
  await stored;
  const consent = await fetch(address, { method: 'POST', body: 'allow=', redirect: 'manual' });
  const answer = Object.fromEntries(new URL(consent.headers.get('location') ?? '').searchParams);
  const comeBack = (changes = {}) =>
    readOutAccountLinkingInstructions(gateway, 'ana', `?${new URLSearchParams({ ...answer, ...changes })}`);
  return { comeBack };
}

test('only a code that Amazon issued links the skill, and no password of a store is copied', async () => {
  const { comeBack } = await allowedLink();
  await comeBack({ code: 'a-made-up-code' });
  expect(await cloud.document('users/ana')).not.toHaveProperty('linkedAccounts');

  expect(await comeBack()).toBe(true);
  await expect
    .poll(() => cloud.document('users/ana'))
    .toMatchObject({ linkedAccounts: { alexa: [{ skillId: 'skill', status: 'LINKED' }] } });
  expect(JSON.stringify(await cloud.collection('users/ana/accounts'))).not.toContain('secret');
});

test.each([
  { state: 'of-another-request' },
  { state: '' },
  { scope: 'other' },
  { code: 'plenta/requests/one' },
  { code: 'anonymous' },
])('an answer with %o writes nothing', async (changes) => {
  const { comeBack } = await allowedLink();
  expect(await comeBack(changes)).toBe(false);
  expect(await cloud.collection('users/ana/accounts')).toMatchObject([{ id: 'alexa' }]);
});

test.each([
  [{}, true],
  [{ redirect_uri: 'https://evil.example/' }, false],
  [{ client_id: 'constructor' }, false],
  [{ scope: 'other' }, false],
])('a voice assistant’s request with %o is answered: %s', (changes, isAnswered) => {
  const query = new URLSearchParams({
    client_id: 'demo-skill-client',
    redirect_uri: `${cloud.url()}/local/alexa`,
    scope: 'profile:user_id',
    ...changes,
  });
  expect(readAssistantRequest(cloud.gateway(), `?${query}`) !== undefined).toBe(isAnswered);
});
