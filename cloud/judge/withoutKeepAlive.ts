/**
 * Google's emulator closes some connections of the client's streams without saying so. A request that reuses one
 * at that moment fails, where a browser would send it again. So during `work`, each request has its own.
 */
export async function withoutKeepAlive<Result>(work: () => Promise<Result>): Promise<Result> {
  const plainFetch = globalThis.fetch;
  globalThis.fetch = (input, init) => {
    const request = new Request(input, init);
    request.headers.set('connection', 'close');
    return plainFetch(request);
  };
  try {
    return await work();
  } finally {
    globalThis.fetch = plainFetch;
  }
}
