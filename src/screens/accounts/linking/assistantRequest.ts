/** A link that starts at the voice assistant, which asks for a code that stands for the person. */
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { merge, serverTimestamp } from '@/core/data/gateway/database';
import { randomCode } from '@/core/platform/chance';
import { now } from '@/core/platform/clock';
import { alexaSettings } from '@/core/settings';

interface AssistantRequest {
  clientId: string;
  redirectAddress: string;
  state: string;
}

/** Nothing unless a known client asks, and for an answer at one of its own addresses. */
export function readAssistantRequest(gateway: FirebaseGateway, query: string): AssistantRequest | undefined {
  const {
    scope,
    client_id = '',
    redirect_uri = '',
    state = '',
  } = Object.fromEntries(new URLSearchParams(query));
  const clients = new Map(Object.entries(alexaSettings(gateway.localCloud).acceptedClients));
  const isAccepted = scope === 'profile:user_id' && clients.get(client_id)?.includes(redirect_uri);
  return isAccepted ? { clientId: client_id, redirectAddress: redirect_uri, state } : undefined;
}

/** Issues a code, and gives the address that takes it to the assistant once the back end can resolve it. */
export async function confirmToAlexa(gateway: FirebaseGateway, uid: string, request: AssistantRequest) {
  const code = randomCode();
  await merge(gateway.linkedAccount(uid, `alexa_${now().getTime()}`), {
    category: 'alexa',
    skillId: request.clientId,
    storeId: request.clientId,
    status: 'REQUEST',
    createdAt: serverTimestamp(),
    codeTempAmazon: code,
    userId: uid,
  });

  const address = new URL(request.redirectAddress);
  address.searchParams.set('state', request.state);
  // Which of the two the assistant reads depends on how its skill is set up.
  address.searchParams.set('access_token', code);
  address.searchParams.set('code', code);
  return address.href;
}
