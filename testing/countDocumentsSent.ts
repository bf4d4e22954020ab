import type { LocalCloud } from '@cloud/local/startLocalCloud';

/** Counts the documents that a local cloud sends to devices. Each would be billed. */
export function countDocumentsSent({ server }: LocalCloud): () => number {
  let sent = 0;
  server.prependListener('request', (_request, response) => {
    const write = response.write.bind(response);
    response.write = (chunk: unknown, ...rest: never[]) => {
      sent += String(chunk).split('"documentChange"').length - 1;
      return write(chunk, ...rest);
    };
  });
  return () => sent;
}
