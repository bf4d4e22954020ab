/** A link that starts in the app: the request, and the hand-over of Amazon's answer to the back end. */
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { get, merge, serverTimestamp, set } from '@/core/data/gateway/database';
import type { AccountLinkItemRecord } from '@/core/data/records/accountLinkItem';
import { randomCode } from '@/core/platform/chance';
import { alexaSettings } from '@/core/settings';

const SCOPE = 'alexa::skills:account_linking';
const REQUEST_ID = 'alexa';
/** The code names a document. It is longer than the ids that mean something else there, and begins unlike them. */
const CODE = /^(?!alexa_|__)[\w.~-]{10,256}$/;

/** Gives the address of the consent page at once, as a browser opens a window only right after a tap. */
export function requestSkillLink(gateway: FirebaseGateway, uid: string, item: AccountLinkItemRecord) {
  const { endpoint, defaultClientId, redirectAddress } = alexaSettings(gateway.localCloud);
  const storeId = item.storeId || defaultClientId;
  const stage = item.production ? 'live' : 'development';
  const linkState = randomCode();

  const address = new URL(endpoint);
  const parameters = {
    client_id: storeId,
    scope: SCOPE,
    response_type: 'code',
    redirect_uri: redirectAddress,
    state: linkState,
    ...(item.id && { skill_id: item.id }),
    stage,
  };
  for (const [name, value] of Object.entries(parameters)) address.searchParams.set(name, value);

  const stored = set(gateway.linkedAccount(uid, REQUEST_ID), {
    category: 'alexa',
    storeId,
    userId: uid,
    skillId: item.id,
    stage,
    status: 'REQUEST',
    createdAt: serverTimestamp(),
    linkState,
  });
  return { address: address.href, stored };
}

/** True if the query is the answer to the person's latest request. Only then is anything written. */
export async function readOutAccountLinkingInstructions(
  gateway: FirebaseGateway,
  uid: string,
  query: string,
) {
  const { scope, code = '', state } = Object.fromEntries(new URLSearchParams(query));
  if (scope !== SCOPE || !state || !CODE.test(code)) return false;
  const request = await get(gateway.linkedAccount(uid, REQUEST_ID));
  if (request?.linkState !== state) return false;

  await merge(gateway.linkedAccount(uid, code), {
    ...request,
    codeTempAmazon: code,
    userId: uid,
    createdAt: serverTimestamp(),
  });
  return true;
}
