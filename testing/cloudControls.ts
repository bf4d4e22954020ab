import type { AgentRequest, AgentScript } from '@cloud/local/agentServices';
import type { Fixture } from '@cloud/local/fixture';

// A `Date` travels as { $time }. `toJSON` has already run on `value`, so the holder is asked.
function withTimes(this: Record<string, unknown>, key: string, value: unknown) {
  return this[key] instanceof Date ? { $time: value } : value;
}

type Fields = Record<string, unknown>;

/** The test controls of a local cloud. They go past the access rules. */
export function cloudControls(url: () => string) {
  async function call<T>(path: string, body?: unknown): Promise<T | undefined> {
    const init = body === undefined ? {} : { method: 'POST', body: JSON.stringify(body, withTimes) };
    const response = await fetch(`${url()}/local/${path}`, init);
    if (response.status === 404 && body === undefined) return undefined;
    if (!response.ok) throw new Error(`/local/${path} answered ${response.status}: ${await response.text()}`);
    return response.json();
  }
  const read = <T>(path: string) => call<T>(`documents?path=${encodeURIComponent(path)}`);

  return {
    call,
    fixture: (fixture: Fixture) => call('fixture', fixture),
    /** Stores whole documents, by path. */
    put: (documents: Record<string, object>) => call('fixture', { documents }),
    /** Changes some fields of a stored document. */
    change: async (path: string, fields: Fields) =>
      call('fixture', { documents: { [path]: { ...(await read<Fields>(path)), ...fields } } }),
    document: <T = Fields>(path: string) => read<T>(path),
    /** The documents of a collection, each with its `id`. */
    collection: async <T = Fields>(path: string) =>
      Object.entries((await read<Record<string, T>>(path)) ?? {}).map(([id, fields]) => ({ ...fields, id })),
    /** All documents that hold a text somewhere, or have it in their path. */
    pathsWith: async (text: string) => (await call<string[]>(`paths?with=${encodeURIComponent(text)}`)) ?? [],
    setClock: (now?: Date) => call('clock', { now: now?.toISOString() }),
    /** The next answers of the agents, in place of an earlier script. Afterwards they speak for themselves. */
    scriptAgents: (script: AgentScript) => call('agents', script),
    /** What the agents, the parser and the functions received, oldest first. */
    agentRequests: async <Body = Fields>() => (await call<AgentRequest<Body>[]>('agents')) ?? [],
    outbox: async <T = Fields>() => (await call<T[]>('outbox')) ?? [],
  };
}
