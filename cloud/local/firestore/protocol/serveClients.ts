import type { IncomingMessage, ServerResponse } from 'node:http';
import { readText } from '../../http/body';
import { HttpError } from '../../http/HttpError';
import { refuse } from '../../http/router';
import type { Caller } from '../Caller';
import { RpcError } from '../RpcError';
import type { Store } from '../store/Store';
import { answerCall, type Call } from './answerCall';
import { Channels, type OpenStream } from './Channels';
import { ListenStream } from './ListenStream';
import { Subscriptions } from './Subscriptions';
import { writeStream } from './writeStream';

const STREAM_PATH = /^\/google\.firestore\.v1\.Firestore\/(Listen|Write)\/channel$/;
const CALL_PATH = /^\/v1\/(projects\/[^/]+\/databases\/[^/]+\/documents.*):(\w+)$/;

/** The HTTP side of the database: two streams, and a few plain calls. `callerOf` throws for a bad token. */
export function serveClients(store: Store, callerOf: (authorization: string | undefined) => Caller) {
  const channels = new Channels();
  const subscriptions = new Subscriptions(store);

  const opener =
    (stream: string): OpenStream =>
    (channel, authorization) => {
      try {
        const caller = callerOf(authorization);
        return stream === 'Write'
          ? writeStream(channel, caller)
          : new ListenStream(channel, caller, store, subscriptions);
      } catch (error) {
        // Refused inside the channel, the client learns why, and comes back with a fresh token.
        return { receive: () => channel.send(RpcError.from(error).body), close() {} };
      }
    };

  return {
    handle(request: IncomingMessage, response: ServerResponse): boolean {
      if (request.method !== 'GET' && request.method !== 'POST') return false;
      const [path = '', search] = (request.url ?? '').split('?');
      const [, stream] = STREAM_PATH.exec(path) ?? [];
      const [, parent, method] = CALL_PATH.exec(path) ?? [];
      if (stream) {
        withBody(request, response, (body) => {
          const parameters = new URLSearchParams(search);
          channels.handle({ method: request.method, parameters, body }, response, opener(stream));
        });
      } else if (parent && method) {
        withBody(request, response, (body) => {
          const caller = callerOf(request.headers.authorization);
          sendJson(response, 200, answerCall(parseCall(method, parent, body), caller, store));
        });
      }
      return Boolean(stream ?? method);
    },
    close: () => channels.close(),
  };
}

function parseCall(method: string, parent: string, body: string): Call {
  try {
    return { method, parent: decodeURIComponent(parent), body: JSON.parse(body) };
  } catch {
    throw new RpcError('INVALID_ARGUMENT', 'The call has a malformed address or body.');
  }
}

function withBody(request: IncomingMessage, response: ServerResponse, answer: (body: string) => void): void {
  readText(request)
    .then(answer)
    .catch((error) => {
      if (error instanceof HttpError) return refuse(response, error);
      const { body } = RpcError.from(error);
      if (response.headersSent) response.destroy();
      else sendJson(response, body.error.code, body);
    });
}

function sendJson(response: ServerResponse, status: number, body: unknown): void {
  response.writeHead(status, { 'content-type': 'application/json; charset=utf-8' }).end(JSON.stringify(body));
}
