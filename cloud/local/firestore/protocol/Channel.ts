import { randomUUID } from 'node:crypto';
import type { ServerResponse } from 'node:http';
import { RpcError } from '../RpcError';

const KEEP_ALIVE_MS = 30_000;
const FORGET_AFTER_MS = 60_000;
/** The browser holds the whole body of a response in memory, so a long one is ended; it asks again at once. */
const LONGEST_RESPONSE = 512 * 1024;
/** The client copies an unfinished frame each time more of it arrives, so a huge one takes quadratic time. */
const MESSAGES_IN_A_FRAME = 25;

export const TEXT_HEADERS = {
  'content-type': 'text/plain; charset=utf-8',
  'x-content-type-options': 'nosniff',
  'cache-control': 'no-store',
};

/** The length counts UTF-16 units, not bytes. */
const frame = (json: string) => `${json.length}\n${json}`;

function frames(messages: string[]): string {
  let text = '';
  for (let first = 0; first < messages.length; first += MESSAGES_IN_A_FRAME) {
    text += frame(`[${messages.slice(first, first + MESSAGES_IN_A_FRAME).join(',')}]`);
  }
  return text;
}

function parseMessage(json: string): object {
  try {
    const message = JSON.parse(json);
    if (typeof message === 'object' && message) return message;
  } catch {
    // Refused below, like any other text that is no object.
  }
  throw new RpcError('INVALID_ARGUMENT', 'A message of the stream is no JSON object.');
}

/** What is spoken over a channel. */
export interface Stream {
  receive(message: unknown): void;
  close(): void;
}

/**
 * One session of WebChannel, the browser client's transport: an ordered stream in both directions, made of POSTs
 * from the client and one hanging GET for the answers. Both sides number their messages and repeat what got lost.
 */
export class Channel {
  readonly id = randomUUID();
  readonly #stream: Stream;
  readonly #keepAlive = setInterval(() => this.#enqueue('["noop"]'), KEEP_ALIVE_MS).unref();
  readonly #forget = setTimeout(() => this.#response || this.close(), FORGET_AFTER_MS).unref();
  readonly #arrived = new Map<number, string>();
  #nextToReceive = 0;
  #unacknowledged: { id: number; json: string }[] = [];
  #lastQueued = 0;
  #lastWritten = 0;
  #response: ServerResponse | undefined;
  #roomInResponse = 0;
  #closed = false;

  constructor(
    open: (channel: Channel) => Stream,
    private readonly onClose: () => void,
  ) {
    this.#stream = open(this);
  }

  get greeting(): string {
    return frame(JSON.stringify([[0, ['c', this.id, '', 8, 12, KEEP_ALIVE_MS]]]));
  }

  /** The answer to a POST: whether a GET hangs, the last message sent, and the bytes outstanding. */
  get status(): string {
    return frame(JSON.stringify([this.#response ? 1 : 0, this.#lastWritten, 0]));
  }

  send(message: object): void {
    this.#enqueue(JSON.stringify([message]));
  }

  /** Ends the stream without an error. The client opens a new one when it has something to say. */
  hangUp(): void {
    this.#enqueue('["close"]');
  }

  acknowledge(lastReceived: number): void {
    this.#unacknowledged = this.#unacknowledged.filter(({ id }) => id > lastReceived);
  }

  /** Takes the messages of a POST, each once and in order. */
  receive(form: URLSearchParams): void {
    const offset = Number(form.get('ofs'));
    for (const [key, json] of form) {
      const index = offset + Number(/^req(\d+)___data__$/.exec(key)?.[1]);
      if (index >= this.#nextToReceive) this.#arrived.set(index, json);
    }
    while (!this.#closed) {
      const json = this.#arrived.get(this.#nextToReceive);
      if (json === undefined) return;
      this.#arrived.delete(this.#nextToReceive++);
      this.#stream.receive(parseMessage(json));
    }
  }

  /** Takes a GET as the way to the client. A long poll ends with the first messages. */
  attach(response: ServerResponse, lastReceived: number, longPoll: boolean): void {
    this.#detach();
    this.acknowledge(lastReceived);
    this.#lastWritten = lastReceived;
    this.#response = response.writeHead(200, TEXT_HEADERS);
    this.#roomInResponse = longPoll ? 0 : LONGEST_RESPONSE;
    response.on('close', () => this.#response === response && this.#detach());
    // Without bytes at once the client suspects a buffering proxy and falls back to long polling.
    if (this.#unacknowledged.length === 0 && !longPoll) this.#enqueue('["noop"]');
    this.#flush();
  }

  close(): void {
    if (this.#closed) return;
    this.#closed = true;
    this.#detach();
    clearInterval(this.#keepAlive);
    clearTimeout(this.#forget);
    this.#stream.close();
    this.onClose();
  }

  /** Whatever one request causes goes out as one chunk. */
  #enqueue(json: string): void {
    if (this.#closed) return;
    if (this.#lastQueued === this.#lastWritten) queueMicrotask(() => this.#flush());
    this.#unacknowledged.push({ id: ++this.#lastQueued, json });
  }

  #flush(): void {
    if (!this.#response || this.#lastQueued <= this.#lastWritten) return;
    const waiting = this.#unacknowledged.slice(this.#lastWritten - this.#lastQueued);
    const chunk = frames(waiting.map(({ id, json }) => `[${id},${json}]`));
    this.#lastWritten = this.#lastQueued;
    this.#roomInResponse -= chunk.length;
    this.#response.write(chunk);
    if (this.#roomInResponse <= 0) this.#detach();
  }

  #detach(): void {
    this.#response?.end();
    this.#response = undefined;
    this.#forget.refresh();
  }
}
