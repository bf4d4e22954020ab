import { cpSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { cloudControls } from '@testing/cloudControls';
import { scratchFolder } from '@testing/scratchFolder';
import { doc, onSnapshot } from 'firebase/firestore';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { connectClient } from './firestore/testing/connectClient';
import { startForTest } from './firestore/testing/startForTest';
import { startLocalCloud } from './startLocalCloud';

/** The bytes that can still be appended, and that a new file may have. What is left of a failed write stays. */
const room = vi.hoisted(() => ({ toAppend: Infinity, forFiles: Infinity }));

vi.mock('node:fs', async (original) => {
  const fs = await original<typeof import('node:fs')>();
  const full = () => Object.assign(new Error('ENOSPC: no space left on device'), { syscall: 'write' });
  return {
    ...fs,
    writeSync(descriptor: number, bytes: Buffer, offset: number, length: number, position: number) {
      if (room.toAppend === 0) throw full();
      const written = fs.writeSync(descriptor, bytes, offset, Math.min(length, room.toAppend), position);
      room.toAppend -= written;
      return written;
    },
    writeFileSync(file: string, content: string | Buffer, options?: object) {
      fs.writeFileSync(file, Buffer.from(content).subarray(0, room.forFiles), options);
      if (content.length > room.forFiles) throw full();
    },
  };
});

const makeRoom = () => void Object.assign(room, { toAppend: Infinity, forFiles: Infinity });
beforeEach(makeRoom);

async function startCloud(dataDir: string) {
  const cloud = await startLocalCloud({ port: 0, dataDir });
  onTestFinished(cloud.close);
  return { ...cloud, controls: cloudControls(() => cloud.url) };
}

/** The documents that a restart would find now. */
async function savedIn(dataDir: string) {
  const copy = scratchFolder();
  cpSync(join(dataDir, 'firestore.log'), join(copy, 'firestore.log'));
  return (await startForTest({ dataDir: copy })).documents;
}

test('wherever the room ends, a point and its sum are both kept or both refused, in memory as in the file', async () => {
  const dataDir = scratchFolder();
  const { documents, controls } = await startCloud(dataDir);
  await controls.put({ 'users/ana': { engagementCounter: 0 } });
  const earn = (id: string) =>
    documents.commit([{ path: `insightsEngagement/${id}`, set: { userId: 'ana', points: 1 } }]);
  const stateOf = (state: typeof documents) => [
    state.list('insightsEngagement').length,
    state.get('users/ana')?.engagementCounter,
  ];

  let isAcknowledged = false;
  for (let bytes = 0; !isAcknowledged; bytes++) {
    expect(stateOf(documents)).toEqual([0, 0]);
    if (bytes % 200 === 0) expect(stateOf(await savedIn(dataDir))).toEqual([0, 0]);
    room.toAppend = bytes;
    try {
      earn('first');
      isAcknowledged = true;
    } catch (error) {
      expect(String(error)).toContain('ENOSPC');
    }
    makeRoom();
  }
  expect(stateOf(documents)).toEqual([1, 1]);
  expect(stateOf(await savedIn(dataDir))).toEqual([1, 1]);
});

test('a refused write reaches no listener, and its remains do not spoil a shorter one', async () => {
  const dataDir = scratchFolder();
  const { documents, port } = await startForTest({ dataDir });
  documents.onChange(() => {});
  const write = (text: string) => documents.commit([{ path: 'things/one', set: { text } }]);
  write('first');
  const seen: unknown[] = [];
  onSnapshot(doc(connectClient(port), 'things/one'), (snapshot) => seen.push(snapshot.get('text')));
  await expect.poll(() => seen).toEqual(['first']);

  room.toAppend = 1000;
  expect(() => write('é'.repeat(1000))).toThrow('ENOSPC');
  makeRoom();
  write('last');
  await expect.poll(() => seen).toEqual(['first', 'last']);
  expect((await savedIn(dataDir)).get('things/one')).toEqual({ text: 'last' });
});

test('writes go on where there is no room to compact the file', async () => {
  const dataDir = scratchFolder();
  const { documents } = await startForTest({ dataDir });
  room.forFiles = 1000;
  const filling = 'x'.repeat(400_000);
  for (const round of [1, 2, 3, 4, 5]) documents.commit([{ path: 'things/one', set: { round, filling } }]);
  makeRoom();
  expect(readdirSync(dataDir)).not.toContain('firestore.log.new');
  expect((await savedIn(dataDir)).get('things/one')?.round).toBe(5);
});

test.each(['forFiles', 'toAppend'] as const)('an invitation waits until there is room (%s)', async (kind) => {
  const { documents, controls } = await startCloud(scratchFolder());
  const scheduledAt = new Date('2031-01-05T10:00:00Z');
  documents.commit([
    { path: 'signupCodes/#TEAM2031', set: {} },
    { path: 'invitedUsers/one', set: { code: '#TEAM2031', email: 'ana@example.com', scheduledAt } },
  ]);

  room[kind] = 0;
  await controls.setClock(scheduledAt);
  expect(documents.get('invitedUsers/one')).not.toHaveProperty('comment');
  expect(await controls.outbox()).toEqual([]);

  makeRoom();
  await controls.setClock(new Date('2031-01-05T10:03:00Z'));
  expect(documents.get('invitedUsers/one')?.comment).toBe('Account created and invitation sent.');
  expect(await controls.outbox()).toHaveLength(1);
});
