import type { Caller } from '../Caller';
import { RpcError } from '../RpcError';
import type { Write } from '../wire';
import type { Channel, Stream } from './Channel';

/** A browser has six connections to a host, and an idle stream would hold one of them for a minute. */
const IDLE_MS = 5_000;

/** The client only wants to get one; a stream is never resumed. */
const STREAM_TOKEN = btoa('stream');

interface WriteRequest {
  streamToken?: string;
  writes?: Write[];
}

/** After a handshake, each message is one atomic batch, answered in order. */
export function writeStream(channel: Channel, caller: Caller): Stream {
  // Once the stream has ended, the client sends all unanswered batches again on a new one: none may be applied here.
  let ended = false;
  let idle: NodeJS.Timeout | undefined;
  const end = () => {
    ended = true;
    clearTimeout(idle);
  };

  /** Counted from a batch, not from the handshake: a slow client would be cut off before its first, again and again. */
  function hangUpWhenIdle() {
    clearTimeout(idle);
    idle = setTimeout(() => {
      end();
      channel.hangUp();
    }, IDLE_MS).unref();
  }

  return {
    receive({ streamToken, writes }: WriteRequest) {
      if (ended) return;
      if (streamToken) hangUpWhenIdle();
      try {
        if (!streamToken) channel.send({ streamId: channel.id, streamToken: STREAM_TOKEN });
        else if (writes?.length) channel.send({ streamToken: STREAM_TOKEN, ...caller.commit(writes) });
      } catch (error) {
        end();
        channel.send(RpcError.from(error).body);
      }
    },
    close: end,
  };
}
