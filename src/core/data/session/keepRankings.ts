import type { FirebaseGateway } from '../gateway/createGateway';
import { batch, documentIn, watchAll } from '../gateway/database';
import { inBackground } from '../inBackground';
import type { RankingRecord } from '../records/ranking';
import type { Person } from '../records/user';
import { RANKING_KINDS, rankingEntries } from '../user/rankingEntries';

type Entries = Partial<Record<string, RankingRecord>>;

const FIELDS = ['board', 'name', 'points', 'staff'] as const;

/** Keeps a person's two ranking entries true. Give the result each new state of the record; it writes what differs. */
export function keepRankings(gateway: FirebaseGateway, uid: string): (user: Person) => void {
  const collection = gateway.userCollection(uid, 'rankings');
  let stored: Entries | undefined;
  let wanted: Entries | undefined;

  function write() {
    const [from, to] = [stored, wanted];
    if (!from || !to) return;
    const changed = RANKING_KINDS.filter((kind) =>
      FIELDS.some((field) => from[kind]?.[field] !== to[kind]?.[field]),
    );
    if (changed.length === 0) return;
    stored = to;
    const written = batch(gateway, (writes) => {
      for (const kind of changed) {
        const entry = to[kind];
        if (entry) writes.set(documentIn(collection, kind), entry);
        else writes.remove(documentIn(collection, kind));
      }
    });
    inBackground(gateway, written, 'keepRankings');
  }

  // Read only once: two devices that answered each other's entries could go on for ever.
  const stop = watchAll(
    collection,
    (rows, confirmed) => {
      if (!confirmed) return;
      stop();
      stored = Object.fromEntries(rows.map((row) => [row.id, row]));
      write();
    },
    (error) => console.error('The own rankings could not be read', error),
  );

  return (user) => {
    wanted = rankingEntries(uid, user);
    write();
  };
}
