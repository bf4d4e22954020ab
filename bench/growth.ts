// A query costs what it returns, not what is stored. Timed inside the server, where no network hides a difference.
import type { Search } from '@cloud/core/Reader';
import { serveFirestore } from '@cloud/local/firestore/testing/serveFirestore';
import type { Figure } from './Figure';
import { formatMilliseconds, race } from './timing';

/** Each finds ten documents. */
const SEARCHES: Record<string, Search> = {
  equality: { where: [['owner', '==', 'person5']] },
  'array-contains': { where: [['readers', 'array-contains', 'person5']] },
  range: {
    where: [
      ['rank', '>=', 50],
      ['rank', '<', 60],
    ],
  },
  'order and limit': { orderBy: ['rank', 'desc'], limit: 10 },
};

export async function* measure(): AsyncIterable<Figure> {
  const server = await serveFirestore();
  const sizes = [100, 10_000];
  // Each size has a collection of its own, of100 and of10000, in the same server, so the queries
  // differ only in how much lies beside their results.
  for (const size of sizes) {
    server.documents.commit(
      Array.from({ length: size }, (_, rank) => {
        // Ten ranks in a row share an owner: 50 to 59 belong to person5, in the small collection
        // as in the large one.
        const owner = `person${Math.floor(rank / 10)}`;
        return { path: `of${size}/goal${rank}`, set: { rank, owner, readers: [owner, 'coach'] } };
      }),
    );
  }
  for (const [name, search] of Object.entries(SEARCHES)) {
    const ask = (size: number) => server.documents.query(`of${size}`, search);
    // One round apart, so that building the index stays out of the 2,000 rounds that follow. Only
    // the time of the large collection is kept.
    const [, first = 0] = await race(sizes, 1, ask);
    const [few = 0, many = 0] = await race(sizes, 2000, ask);
    yield {
      name,
      measured: `${formatMilliseconds(many)} among 10,000 documents, ${formatMilliseconds(few)} among 100 (the first query builds the index: ${formatMilliseconds(first)})`,
      goal: { ratio: many / few, atMost: 2 },
    };
  }
  await server.close();
}
