import type { ServerResponse } from 'node:http';
import { Channel, type Stream, TEXT_HEADERS } from './Channel';

export interface ChannelRequest {
  method: string | undefined;
  parameters: URLSearchParams;
  body: string;
}

/** The client names its user once, when it opens a channel; when the user changes it opens a new one. */
export type OpenStream = (channel: Channel, authorization: string | undefined) => Stream;

/** Leads each request to its channel. */
export class Channels {
  readonly #open = new Map<string, Channel>();

  handle(
    { method, parameters, body }: ChannelRequest,
    response: ServerResponse,
    openStream: OpenStream,
  ): void {
    const answer = (status: number, text: string) => void response.writeHead(status, TEXT_HEADERS).end(text);
    const form = new URLSearchParams(body);
    const id = parameters.get('SID');
    const channel = id === null ? this.#create(form, openStream) : this.#open.get(id);
    const lastReceived = Number(parameters.get('AID'));
    if (parameters.get('TYPE') === 'terminate') {
      channel?.close();
      answer(200, '');
    } else if (!channel) {
      // The client looks for these two words, but not at the very start.
      answer(400, 'Error: Unknown SID');
    } else if (method === 'GET') {
      channel.attach(response, lastReceived, parameters.get('CI') === '1');
    } else {
      channel.acknowledge(lastReceived);
      channel.receive(form);
      answer(200, id === null ? channel.greeting : channel.status);
    }
  }

  close(): void {
    for (const channel of this.#open.values()) channel.close();
  }

  #create(form: URLSearchParams, openStream: OpenStream): Channel {
    const authorization = /^authorization:\s*(.*)$/im.exec(form.get('headers') ?? '')?.[1];
    const channel: Channel = new Channel(
      (opened) => openStream(opened, authorization),
      () => this.#open.delete(channel.id),
    );
    this.#open.set(channel.id, channel);
    return channel;
  }
}
