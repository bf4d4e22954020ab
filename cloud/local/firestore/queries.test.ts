import {
  average,
  collection,
  getAggregateFromServer,
  getDocsFromServer,
  orderBy,
  query,
  sum,
  terminate,
  where,
} from 'firebase/firestore';
import { afterAll, expect, onTestFinished, test, vi } from 'vitest';
import { parseIndexFile } from '../indexes/IndexFile';
import { connectClient } from './testing/connectClient';
import { QUERY_CASES, runQueryCase, writeQueryDocuments } from './testing/queryCases';
import { serveFirestore } from './testing/serveFirestore';
import { startForTest } from './testing/startForTest';

const server = await serveFirestore();
const database = connectClient(server.port);
await writeQueryDocuments(database);

afterAll(async () => {
  await terminate(database);
  await server.close();
});

test.each(QUERY_CASES)('$name', async (queryCase) => {
  expect(await runQueryCase(database, queryCase)).toBe(queryCase.expected);
});

test('sum and average pass over what is no number', async () => {
  const result = await getAggregateFromServer(collection(database, 'goals'), {
    total: sum('rank'),
    mean: average('rank'),
  });
  expect(result.data()).toEqual({ total: 8, mean: 2 });
});

test('a query without its index is refused, and the entry to add is printed', async () => {
  const printed = vi.spyOn(console, 'error').mockImplementation(() => {});
  onTestFinished(() => printed.mockRestore());
  const { connect } = await startForTest({ indexes: parseIndexFile('{"indexes":[],"fieldOverrides":[]}') });
  const own = query(collection(connect(), 'goals'), where('owner', '==', 'ana'));
  await getDocsFromServer(own);
  await expect(getDocsFromServer(query(own, orderBy('rank')))).rejects.toMatchObject({
    code: 'failed-precondition',
  });
  expect(printed).toHaveBeenCalledWith(expect.stringMatching(/"goals".*"owner".*"rank"/));
});
