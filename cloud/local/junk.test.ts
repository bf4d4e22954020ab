// Whatever is sent, the local cloud answers or refuses: it never takes bad input for a fault of its own.
import { demoData } from '@cloud/seed/demoData';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { testCloud } from '@testing/testCloud';
import { expect, test, vi } from 'vitest';
import { DEMO_PROJECT } from '@/core/demoProject';
import { databaseRoot } from './firestore/names';

const cloud = testCloud({ seed: demoData });
const { uid, email, password } = DEMO_PEOPLE.staff;
const ROOT = databaseRoot(DEMO_PROJECT.projectId);
const ACCOUNTS = '/identitytoolkit.googleapis.com/v1/accounts';

const JUNK = [undefined, null, 7, -1.5, true, '', 'constructor', 'a/`b', [], [null], {}, { a: {} }];

/** The body with one of its members, at any depth, replaced by junk. */
function* spoiled(body: unknown): Generator<unknown> {
  yield* JUNK;
  if (typeof body !== 'object' || body === null) return;
  for (const [key, member] of Object.entries(body)) {
    for (const junk of spoiled(member)) {
      yield Object.assign(Array.isArray(body) ? [...body] : { ...body }, { [key]: junk });
    }
  }
}

const field = { fieldPath: 'title' };
const fields = {
  title: { stringValue: 'a' },
  at: { timestampValue: '2031-01-05T10:00:00Z' },
  more: { mapValue: { fields: { list: { arrayValue: { values: [{ integerValue: '1' }] } } } } },
};
const WRITE = {
  update: { name: `${ROOT}/badges/one`, fields },
  updateMask: { fieldPaths: ['title', 'at', 'more'] },
  updateTransforms: [
    { fieldPath: 'count', increment: { integerValue: '1' } },
    { fieldPath: 'tags', appendMissingElements: { values: [fields.title] } },
  ],
};
const filters = [{ fieldFilter: { field, op: 'EQUAL', value: fields.title } }];
const structuredQuery = {
  from: [{ collectionId: 'newsArticles' }],
  where: { compositeFilter: { op: 'AND', filters } },
  orderBy: [{ field, direction: 'ASCENDING' }],
  startAt: { values: [fields.title] },
  limit: 3,
};
const withoutOrder = (where: object) => ({ structuredQuery: { from: structuredQuery.from, where } });
const aggregations = [{ alias: 'sum', sum: { field } }];

const CALLS: [path: string, body: object][] = [
  [`/v1/${ROOT}:commit`, { writes: [WRITE] }],
  [`/v1/${ROOT}:batchGet`, { documents: [WRITE.update.name] }],
  [`/v1/${ROOT}:runQuery`, { structuredQuery }],
  [`/v1/${ROOT}:runQuery`, withoutOrder({ fieldFilter: { field, op: 'LESS_THAN', value: fields.title } })],
  [`/v1/${ROOT}:runQuery`, withoutOrder({ unaryFilter: { field, op: 'IS_NULL' } })],
  [`/v1/${ROOT}:runAggregationQuery`, { structuredAggregationQuery: { structuredQuery, aggregations } }],
  [`${ACCOUNTS}:signInWithPassword`, { email, password }],
  [`${ACCOUNTS}:sendOobCode`, { requestType: 'PASSWORD_RESET', email, continueUrl: 'http://localhost/' }],
  ['/functions/user_unsubscribe_email', { action: 'unsubscribeEmail', feedback: 'No', uid }],
  ['/local/clock', { now: '2031-01-05T10:00:00Z' }],
  ['/local/fixture', { documents: { 'things/a': { at: { $time: '2031-01-05T10:00:00Z' } } } }],
  ['/local/agents', { priming: [{ delayMs: 1, reply: [] }] }],
];

async function post(path: string, body: string, token?: string) {
  const headers = token ? { authorization: `Bearer ${token}` } : undefined;
  const response = await fetch(cloud.url() + path, { method: 'POST', headers, body });
  return { status: response.status, text: await response.text() };
}

const staffToken = async (): Promise<string> =>
  JSON.parse((await post(`${ACCOUNTS}:signInWithPassword`, JSON.stringify({ email, password }))).text)
    .idToken;

test('junk in any member of a call is answered or refused', async () => {
  const token = await staffToken();
  const faults: string[] = [];
  for (const [path, body] of CALLS) {
    const sound = await post(path, JSON.stringify(body), token);
    if (!path.startsWith('/functions')) expect(sound.status, `${path}: ${sound.text}`).toBe(200);
    for (const junk of ['{"cut', ...[...spoiled(body)].map((one) => JSON.stringify(one) ?? '')]) {
      if ((await post(path, junk, token)).status >= 500) faults.push(`${path} ${junk}`);
    }
  }
  expect(faults).toEqual([]);
});

test.each([
  ['Listen', { addTarget: { targetId: 2, query: { parent: ROOT, structuredQuery } } }],
  ['Listen', { addTarget: { targetId: 2, documents: { documents: [WRITE.update.name] } } }],
  ['Write', { streamToken: 'token', writes: [WRITE] }],
])('junk in a message of the stream %s is no fault of the server', async (stream, message) => {
  const headers = `Authorization: Bearer ${await staffToken()}`;
  const printed = vi.spyOn(console, 'error');
  for (const junk of spoiled(message)) {
    const form = new URLSearchParams({ headers, ofs: '0', req0___data__: JSON.stringify(junk) ?? '{' });
    const { status } = await post(`/google.firestore.v1.Firestore/${stream}/channel`, String(form));
    expect(status, String(form.get('req0___data__'))).toBeLessThan(500);
  }
  expect(printed.mock.calls.flat().filter((said) => said instanceof Error)).toEqual([]);
});

test.each([`/v1/${ROOT}:commit`, `${ACCOUNTS}:signUp`])('%s refuses a huge body', async (path) => {
  expect(await post(path, ' '.repeat(33 * 1024 * 1024))).toEqual({
    status: 413,
    text: expect.stringContaining('The body is larger than'),
  });
});

const DEEP = `${'{"mapValue":{"fields":{"a":'.repeat(20_000)}{"nullValue":null}${'}}}'.repeat(20_000)}`;

test.each([
  [`/v1/${ROOT}:commit`, `{"writes":[{"update":{"name":"${WRITE.update.name}","fields":{"a":${DEEP}}}}]}`],
  ['/local/fixture', `{"documents":{"things/a":${DEEP}}}`],
  ['/agents/main/parser/model/parse', `{"text":"Hello","more":${DEEP}}`],
])('%s refuses a value nested without end', async (path, body) => {
  expect(await post(path, body)).toEqual({ status: 400, text: expect.stringContaining('nested too deeply') });
});

test('an empty "or" does not get 27,000 alternatives past the limit of 30', async () => {
  const values = Array.from({ length: 30 }, (_, index) => ({ integerValue: index }));
  const among = { fieldFilter: { field, op: 'IN', value: { arrayValue: { values } } } };
  const filters = [among, among, among, { compositeFilter: { op: 'OR', filters: [] } }];
  const body = JSON.stringify(withoutOrder({ compositeFilter: { op: 'AND', filters } }));
  expect(await post(`/v1/${ROOT}:runQuery`, body, await staffToken())).toEqual({
    status: 400,
    text: expect.stringContaining('Malformed request'),
  });
});

test("the provider's window opens for a provider of any name", async () => {
  const query = 'providerId=constructor&authType=signInViaPopup&redirectUrl=http://localhost/';
  expect((await fetch(`${cloud.url()}/emulator/auth/handler?${query}`)).status).toBe(200);
});
