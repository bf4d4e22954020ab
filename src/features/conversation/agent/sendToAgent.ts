/*
 * Posts a request as JSON to one of the chat services and gives back either the checked reply or
 * canned lines. `endpointOf` picks address, headers and time limit by kind, and `postOnce` makes
 * one attempt and turns its failures into values, so that `sendToAgent` alone decides what
 * follows. There a failed first attempt is logged and, after a pause, repeated at the fallback
 * address if the kind has one. An inactive agent is the exception: it is answered at once, without
 * log or second try.
 */
import * as v from 'valibot';
import { logError } from '@/core/data/errors/logError';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { serviceAddresses, settings } from '@/core/settings';
import { type AgentIssue, type CannedReply, cannedReply } from './cannedReply';
import {
  type AgentMessage,
  agentReplySchema,
  type NluParseRequest,
  nluParseResultSchema,
  type QuestioningRequest,
  questioningReplySchema,
} from './wire';

const AGENT_TIMEOUT_MS = 36_000;
const RETRY_PAUSE_MS = 2_000;
/** After this long an agent has answered, or `sendToAgent` has given up on it. */
export const LONGEST_WAIT_MS = 2 * AGENT_TIMEOUT_MS + RETRY_PAUSE_MS;

interface Requests {
  primingSession: AgentMessage;
  reflectionSession: AgentMessage;
  nluAnalysis: NluParseRequest;
  questioningAI: QuestioningRequest;
}
type AgentKind = keyof Requests;

/**
 * One schema per kind checks the reply at run time and, through `Reply`, gives its static type, so
 * the two cannot drift apart.
 */
const REPLY_SCHEMAS = {
  primingSession: agentReplySchema,
  reflectionSession: agentReplySchema,
  nluAnalysis: nluParseResultSchema,
  questioningAI: questioningReplySchema,
};
type Reply<K extends AgentKind> = v.InferOutput<(typeof REPLY_SCHEMAS)[K]>;

interface Endpoint {
  address: string;
  fallback?: string;
  headers: Record<string, string>;
  /**
   * Absent for the parser and the questioning function, whose requests are then not aborted here.
   */
  timeoutMs?: number;
}

interface SendingOptions {
  logsFailure?: boolean;
  /** Of the stored answer that is told. By it an agent knows one that comes again. */
  messageId?: string;
}

type Attempt<R> = { reply: R } | { issue: AgentIssue; error: unknown };

/**
 * One exchange with an agent, the parser or the questioning function. Never fails: in place of a reply come
 * canned coach lines, which `isCanned` tells apart.
 */
export async function sendToAgent<K extends AgentKind>(
  gateway: FirebaseGateway,
  kind: K,
  body: Requests[K],
  { logsFailure = true, messageId }: SendingOptions = {},
): Promise<Reply<K> | CannedReply> {
  const addresses = serviceAddresses(gateway.localCloud);
  const endpoint = endpointOf(kind, addresses);
  const json = JSON.stringify(body);
  // Headers are built for each attempt, so the fallback asks for the token anew. The extra ones
  // need a local cloud and a body with a `sender`, which a parser request lacks.
  const post = async (address: string) => {
    const headers = {
      ...endpoint.headers,
      ...(gateway.localCloud && 'sender' in body && (await localHeaders(gateway, messageId))),
    };
    return postOnce<Reply<K>>(address, { ...endpoint, headers }, json, REPLY_SCHEMAS[kind]);
  };
  const canned = (issue: AgentIssue) =>
    cannedReply(issue, 'sender' in body ? body.sender : undefined, addresses.agentDomain);

  const first = await post(endpoint.address);
  if ('reply' in first) return first.reply;
  if (first.issue === 'inactive') return canned('inactive');

  // Runs before the pause and is not awaited, so a slow log does not hold up the second try.
  if (logsFailure) {
    const logged = JSON.stringify(body, withoutWords);
    void logError(gateway, `Error: ${first.error}.`, 'chatAgent', 'sendMessage', logged);
  }
  if (!endpoint.fallback) return canned('unavailable');

  await new Promise((resolve) => setTimeout(resolve, RETRY_PAUSE_MS));
  const second = await post(endpoint.fallback);
  if ('reply' in second) return second.reply;
  // A 422 from the fallback counts as a refusal; only the first address can declare the agent
  // inactive.
  return canned(second.issue === 'inactive' ? 'policy' : second.issue);
}

/**
 * Strings under these fields are logged whole. List items reach the replacer under their index, so
 * each text of `textPromptHistory` is blanked by itself, while numbers and objects pass.
 */
const NO_WORDS = ['sender', 'mode', 'utteranceClass'];

/** For the log, which staff read: the app's own commands stay, what somebody has confided does not. */
const withoutWords = (field: string, value: unknown) =>
  typeof value !== 'string' || NO_WORDS.includes(field) || /^\/(request|inform)_/.test(value) ? value : '…';

/** A proof of who sends this, and what it is. The deployed agents are not known to admit these headers, and get none. */
async function localHeaders({ auth }: FirebaseGateway, messageId = '') {
  const token = await auth.currentUser?.getIdToken().catch(() => undefined);
  return {
    ...(token && { Authorization: `Bearer ${token}` }),
    ...(messageId && { 'Message-Id': messageId }),
  };
}

function endpointOf(kind: AgentKind, addresses: ReturnType<typeof serviceAddresses>): Endpoint {
  if (kind === 'questioningAI') {
    return {
      address: `${addresses.functions}/user_message_questioningai`,
      headers: { 'Access-Control-Allow-Origin': `${settings.mainHosts[0]}, localhost` },
    };
  }
  const isParser = kind === 'nluAnalysis';
  const [main, fallback] =
    addresses[isParser ? 'parser' : kind === 'primingSession' ? 'priming' : 'reflection'];
  const path = isParser ? '/model/parse' : '/webhooks/rest/webhook';
  return {
    address: main + path,
    fallback: fallback + path,
    headers: { 'Access-Control-Allow-Origin': '*', 'Access-Control-Allow-Headers': '*' },
    timeoutMs: isParser ? undefined : AGENT_TIMEOUT_MS,
  };
}

async function postOnce<R>(
  address: string,
  { headers, timeoutMs }: Endpoint,
  body: string,
  schema: v.GenericSchema,
): Promise<Attempt<R>> {
  const patience = new AbortController();
  // The limit covers reading the body too, since the timer is cleared only in `finally`.
  const timer = timeoutMs && setTimeout(() => patience.abort(), timeoutMs);
  let response: Response | undefined;
  try {
    response = await fetch(address, {
      method: 'POST',
      mode: 'cors',
      headers: { 'Content-Type': 'application/json', ...headers },
      body,
      signal: patience.signal,
    });
    if (response.ok) return { reply: v.parse(schema, await response.json()) as R };
    return { issue: response.status === 422 ? 'inactive' : 'policy', error: new Error('Failed first try') };
  } catch (error) {
    // 'connection' needs both a time limit and no response at all. Broken JSON or a schema
    // mismatch comes after the response and gives 'unavailable', as does a failed fetch to the
    // parser or the questioning function.
    return { issue: !response && timeoutMs ? 'connection' : 'unavailable', error };
  } finally {
    clearTimeout(timer);
  }
}
