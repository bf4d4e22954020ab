import type { IncomingMessage, ServerResponse } from 'node:http';
import { HttpError } from './HttpError';
import { json, type Reply } from './Reply';

export interface Call {
  request: IncomingMessage;
  response: ServerResponse;
  url: URL;
  /** What the route's `*` stands for. */
  rest: string;
}

/** Gives the reply, or nothing after it has taken the response over. */
export type Handler = (call: Call) => Reply | undefined | Promise<Reply | undefined>;

/** Handlers by method and path, as `'GET /local/outbox'`. A final `*` matches whatever follows. */
export type Routes = Record<string, Handler>;

export function urlOf(request: IncomingMessage) {
  const address = `http://${request.headers.host}${request.url}`;
  return URL.canParse(address) ? new URL(address) : undefined;
}

/** The router tells whether one of its routes has claimed the request. */
export function createRouter(routes: Routes) {
  const table = Object.entries(routes);

  return (request: IncomingMessage, response: ServerResponse): boolean => {
    const url = urlOf(request);
    if (!url) return false;
    const asked = `${request.method} ${url.pathname}`;
    const found = table.find(([route]) =>
      route.endsWith('*') ? asked.startsWith(route.slice(0, -1)) : asked === route,
    );
    if (!found) return false;
    const [route, handler] = found;
    void answer(handler, { request, response, url, rest: asked.slice(route.replace(/\*$/, '').length) });
    return true;
  };
}

async function answer(handler: Handler, call: Call) {
  try {
    const result = await handler(call);
    if (result) send(call.response, result);
  } catch (error) {
    refuse(call.response, error);
  }
}

export function refuse(response: ServerResponse, error: unknown) {
  const isMeant = error instanceof HttpError;
  if (!isMeant) console.error(error);
  const { status, message } = isMeant ? error : new HttpError(500, 'The local cloud failed; see its log.');
  if (response.headersSent) response.destroy();
  else send(response, json({ error: { code: status, message } }, status));
}

function send(response: ServerResponse, { status, headers, body }: Reply) {
  response.writeHead(status, headers).end(body);
}
