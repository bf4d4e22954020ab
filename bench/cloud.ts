// The local cloud beside Google's emulator: each in a process of its own, asked by the browser client, with rules
// that allow everything. Only the local one saves its writes.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import {
  findGoogleEmulator,
  freePort,
  HOW_TO_INSTALL,
  startGoogleEmulator,
} from '@cloud/judge/googleEmulator';
import { connectClient } from '@cloud/local/firestore/testing/connectClient';
import { OPEN_RULES } from '@cloud/local/firestore/testing/serveFirestore';
import { spawnServer } from '@cloud/local/firestore/testing/spawnServer';
import {
  collection,
  doc,
  type Firestore,
  getDocsFromServer,
  setDoc,
  terminate,
  writeBatch,
} from 'firebase/firestore';
import { DEMO_PROJECT } from '@/core/demoProject';
import type { Figure } from './Figure';
import { formatMilliseconds, race } from './timing';

const ROUNDS = 5;
const SMALL_WRITES = 200;
/**
 * The two sizes multiply to the 2,000 documents that `readBack` expects. The figure's name states
 * that number as plain text, so it has to be changed along with them.
 */
const BATCHES = 4;
const BATCH_SIZE = 500;

/**
 * Ranks share 50 owners, so rank 120 belongs to `person20` and each owner has 40 of the 2,000
 * records. The text is 200 characters long.
 */
const record = (rank: number) => ({
  rank,
  owner: `person${rank % 50}`,
  tags: ['calm', 'focus'],
  text: 'word '.repeat(40),
});

/**
 * Each write is awaited before the next is sent, so this measures 200 round trips and not how many
 * writes fit side by side. The round in the collection's name keeps a later round from overwriting
 * an earlier one's documents.
 */
async function writeOneByOne(database: Firestore, round: number) {
  for (let rank = 0; rank < SMALL_WRITES; rank++)
    await setDoc(doc(database, `small${round}/d${rank}`), { rank });
}

/**
 * `first` runs through 0, 500, 1000 and 1500, and each batch takes the 500 ranks from there. A
 * batch cannot be used again after its commit, so every pass makes a new one.
 */
async function load(database: Firestore, round: number) {
  for (let first = 0; first < BATCHES * BATCH_SIZE; first += BATCH_SIZE) {
    const batch = writeBatch(database);
    for (let rank = first; rank < first + BATCH_SIZE; rank++) {
      batch.set(doc(database, `loaded${round}/d${rank}`), record(rank));
    }
    await batch.commit();
  }
}

/**
 * Needs the documents that `load` stored under the same round number. The count is checked so that
 * an incomplete answer cannot pass for a quick one.
 */
async function readBack(database: Firestore, round: number) {
  const { size } = await getDocsFromServer(collection(database, `loaded${round}`));
  if (size !== BATCHES * BATCH_SIZE) throw new Error(`Only ${size} documents came back.`);
}

/** Runs what `npm start` runs, until the first page has come. */
async function startDemo(dataDir: string, port: number) {
  // Standard output is piped because the loop below waits for a message in it, while errors go
  // straight to the terminal. `PORT` and `DATA_DIR` come after the spread, so they win over values
  // already set.
  const child = spawn(process.execPath, ['scripts/run.js', 'scripts/start.ts'], {
    env: { ...process.env, PORT: String(port), DATA_DIR: dataDir },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // Listened for before the output is read: the process may exit while the loop still runs, and a
  // listener added afterwards would wait forever.
  const ended = once(child, 'exit');
  for await (const printed of child.stdout) {
    if (!String(printed).includes('is running')) continue;
    await (await fetch(`http://localhost:${port}`)).text();
    // The loop is not left here. It ends by itself when the killed process closes its output.
    child.kill('SIGKILL');
  }
  await ended;
  // `killed` is set only by the `kill` above, so a process that stopped by itself ends up here.
  if (!child.killed) throw new Error('The demo ended before it was running.');
}

/**
 * Expects the local time first. The ratio is Google's time over the local one, so higher is
 * better: 1,200 ms against 400 ms gives 3. Without a second time there is nothing to compare, and
 * the goal is left out.
 */
function compare(name: string, [local = 0, google]: number[], atLeast: number): Figure {
  if (google === undefined) return { name, measured: formatMilliseconds(local) };
  return {
    name,
    measured: `${formatMilliseconds(local)}, Google's emulator ${formatMilliseconds(google)}`,
    goal: { ratio: google / local, atLeast },
  };
}

/** Each round has a client of its own, so that nothing comes from a cache. */
function raceClients(ports: number[], work: (database: Firestore, round: number) => Promise<void>) {
  return race(ports, ROUNDS, async (port, round) => {
    const database = connectClient(port);
    await work(database, round);
    await terminate(database);
  });
}

export async function* measure(): AsyncIterable<Figure> {
  const jar = findGoogleEmulator();
  if (!jar) yield { name: 'no comparison', measured: HOW_TO_INSTALL };
  const dataDir = mkdtempSync(join(tmpdir(), 'velmo-bench-'));
  // Always the same, as for `npm start`: on another port the stored pictures' addresses would be rewritten.
  const port = await freePort();
  // The local start comes first and Google's second, the order in which `compare` takes the times
  // apart.
  const starts = [() => startDemo(join(dataDir, 'demo'), port)];
  if (jar) starts.push(async () => (await startGoogleEmulator(jar)).stop());
  // The first start builds what has changed, and stores the demo data.
  await race(starts, 1, (start) => start());
  const ready = await race(starts, ROUNDS, (start) => start());
  yield compare('first page, as `npm start` serves it, with all services and the demo data', ready, 2.75);

  // The servers for the remaining figures come up only now, so they take no processor time from
  // the starts measured above.
  const google = jar ? await startGoogleEmulator(jar) : undefined;
  const local = await spawnServer(dataDir);
  try {
    await google?.loadRules(DEMO_PROJECT.projectId, OPEN_RULES);
    const ports = google ? [local.port, google.port] : [local.port];
    yield compare(`${SMALL_WRITES} small writes, one by one`, await raceClients(ports, writeOneByOne), 2);
    yield compare('loading 2,000 documents', await raceClients(ports, load), 2);
    // Has to follow the loading, with the same ports and rounds, as it reads the collections
    // written there.
    yield compare('reading them back', await raceClients(ports, readBack), 1.75);
  } finally {
    // The servers stop before the folder goes, since the local one was given it for its data. A
    // missing Google emulator gives `undefined`, which `Promise.all` accepts.
    await Promise.all([local.kill(), google?.stop()]);
    rmSync(dataDir, { recursive: true });
  }
}
