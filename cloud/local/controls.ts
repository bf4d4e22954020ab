import * as v from 'valibot';
import type { SettableClock } from './createClock';
import type { Documents } from './firestore/Documents';
import { RpcError } from './firestore/RpcError';
import type { Fixture } from './fixture';
import { checked, readJson } from './http/body';
import { HttpError } from './http/HttpError';
import { json } from './http/Reply';
import type { Routes } from './http/router';
import type { Outbox } from './outbox/createOutbox';
import { outboxPage } from './outbox/outboxPage';
import { Time, withTimeMarkers } from './timeMarkers';

const Path = v.pipe(
  v.string(),
  v.regex(/^[^/]+(\/[^/]+)*$/, 'A path is ids and names with "/" between them.'),
);
const isDocumentPath = (path: string) => path.split('/').length % 2 === 0;

const FixtureBody = v.strictObject({
  clear: v.optional(v.boolean()),
  accounts: v.optional(
    v.array(
      v.object({
        uid: v.pipe(v.string(), v.nonEmpty()),
        email: v.string(),
        password: v.string(),
        emailVerified: v.optional(v.boolean()),
      }),
    ),
  ),
  documents: v.optional(
    v.record(
      v.pipe(Path, v.check(isDocumentPath, 'This is the path of a collection, not of a document.')),
      v.looseObject({}),
    ),
  ),
});

/** Benchmarks load years of records at once. */
const LARGEST_FIXTURE = 256 * 1024 * 1024;

const ClockBody = v.strictObject({ now: v.optional(Time) });

interface Controlled {
  documents: Documents;
  outbox: Outbox;
  clock: SettableClock;
  loadFixture(fixture: Fixture): void;
  runTimedDuties(): void;
}

/** How tests, demos and benchmarks set the scene and look behind it. */
export function controls({ documents, outbox, clock, loadFixture, runTimedDuties }: Controlled): Routes {
  return {
    'POST /local/fixture': async ({ request }) => {
      const fixture = checked(FixtureBody, await readJson(request, LARGEST_FIXTURE));
      try {
        loadFixture(fixture);
      } catch (error) {
        throw error instanceof RpcError ? new HttpError(400, error.message) : error;
      }
      return json({});
    },

    'GET /local/documents': ({ url }) => {
      const path = checked(Path, url.searchParams.get('path'));
      const found = isDocumentPath(path)
        ? documents.get(path)
        : Object.fromEntries(documents.list(path).map(({ id, data }) => [id, data]));
      if (!found) throw new HttpError(404, `There is no document ${path}.`);
      return json(withTimeMarkers(found));
    },

    'GET /local/paths': ({ url }) => json(documents.pathsWith(url.searchParams.get('with') ?? '')),

    'POST /local/clock': async ({ request }) => {
      clock.set(checked(ClockBody, await readJson(request)).now);
      runTimedDuties();
      return json({ now: clock.now() });
    },

    'GET /local/outbox': () => json(outbox.entries()),
    'GET /local/mail': () => outboxPage(outbox.entries()),
  };
}
