import { cpSync } from 'node:fs';
import { join } from 'node:path';
import { scratchFolder } from '@testing/scratchFolder';
import { doc, terminate, writeBatch } from 'firebase/firestore';
import { expect, onTestFinished, test } from 'vitest';
import { connectClient } from './testing/connectClient';
import { spawnServer } from './testing/spawnServer';
import { startForTest } from './testing/startForTest';

async function startProcess(dataDir: string) {
  const server = await spawnServer(dataDir);
  onTestFinished(server.kill);
  return server;
}

test('every acknowledged batch survives, whole, when the process is killed under load', async () => {
  const dataDir = scratchFolder();
  const acknowledged: string[] = [];
  // Large enough that the log is compacted on the way.
  const filling = 'x'.repeat(10_000);

  for (const run of ['first', 'second']) {
    const { port, kill } = await startProcess(dataDir);
    const clients = [0, 1, 2].map(() => connectClient(port));
    const enough = acknowledged.length + 120;
    await new Promise<void>((killed) => {
      clients.forEach(async (database, client) => {
        for (let count = 0; acknowledged.length < enough; count++) {
          const id = `${run}-${client}-${count}`;
          const batch = writeBatch(database).set(doc(database, 'left', id), { filling });
          await batch.set(doc(database, 'right', id), {}).commit();
          if (acknowledged.push(id) === enough) killed(kill());
        }
      });
    });
    await Promise.all(clients.map(terminate));
  }

  const { documents } = await startForTest({ dataDir });
  const idsIn = (collection: string) => documents.list(collection).map(({ id }) => id);
  expect(idsIn('left')).toEqual(expect.arrayContaining(acknowledged));
  expect(idsIn('right')).toEqual(idsIn('left'));
});

test('a crash keeps a write with what it has set off, or neither', async () => {
  const dataDir = scratchFolder();
  const { documents } = await startForTest({ dataDir });
  /** What a process that is killed now leaves behind. */
  function remains() {
    const copy = scratchFolder();
    cpSync(join(dataDir, 'firestore.log'), join(copy, 'firestore.log'));
    return copy;
  }
  const pathsIn = async (folder: string) =>
    (await startForTest({ dataDir: folder })).documents.list('things').map(({ id }) => id);

  let midway = '';
  documents.onChange(([change]) => {
    if (change?.path !== 'things/point') return;
    midway = remains();
    documents.commit([{ path: 'things/sum', set: {} }]);
  });
  documents.commit([{ path: 'things/earlier', set: {} }]);
  documents.commit([{ path: 'things/point', set: {} }]);
  const acknowledged = remains();

  expect(await pathsIn(midway)).toEqual(['earlier']);
  expect(await pathsIn(acknowledged)).toEqual(['earlier', 'point', 'sum']);
});

test('a folder that another process uses is refused', async () => {
  const dataDir = scratchFolder();
  await startProcess(dataDir);
  await expect(startForTest({ dataDir })).rejects.toThrow('is in use by another local cloud');
});

test('deletions and all kinds of values outlast a restart', async () => {
  const dataDir = scratchFolder();
  const set = { time: new Date(0), nan: Number.NaN, nothing: null, list: [{ text: 'line\nbreak 😀\ud800' }] };
  const first = await startForTest({ dataDir });
  first.documents.commit([{ path: 'things/gone', set }]);
  first.documents.clear([{ path: 'things/kept', set }]);
  await first.close();
  const { documents } = await startForTest({ dataDir });
  expect(documents.list('things')).toEqual([{ id: 'kept', path: 'things/kept', data: set }]);
});
