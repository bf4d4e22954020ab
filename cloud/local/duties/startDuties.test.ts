import { testCloud } from '@testing/testCloud';
import { doc, updateDoc } from 'firebase/firestore';
import { expect, onTestFinished, test, vi } from 'vitest';
import type { Duty } from '../../backend/Duty';

let isPostOpen = false;

const duties: Record<string, Duty> = {
  breakDown: {
    on: 'write',
    path: 'users/{uid}',
    run(backend) {
      backend.set('debris/one', {});
      backend.sendMail({ to: 'ana@example.com', subject: 'Half done', text: '', links: [] });
      throw new Error('broken');
    },
  },
  noteRenaming: {
    on: 'write',
    path: 'users/{uid}',
    run(backend, { params, before, after }) {
      backend.set(`renamings/${params.uid}`, { from: before?.username, to: after?.username });
    },
  },
  countTwice: {
    on: 'write',
    path: 'renamings/{uid}',
    run(backend) {
      const count = () => backend.get<{ all: { count: number } }>('counts/renamings')?.all.count ?? 0;
      backend.update('counts/renamings', { 'all.count': count() + 1 });
      backend.update('counts/renamings', { 'all.count': count() + 1 });
    },
  },
  spin: {
    on: 'call',
    run(backend) {
      backend.set('wheels/one', { turns: 0 });
      return { body: {} };
    },
  },
  turn: {
    on: 'write',
    path: 'wheels/{id}',
    run(backend, { path, after }) {
      backend.set(path, { turns: Number(after?.turns) + 1 });
    },
  },
  post: {
    on: 'time',
    findDue: (backend) =>
      backend.query('letters', { where: [['scheduledAt', '<=', backend.now()]] }).map(({ path }) => path),
    run(backend, path) {
      if (path.endsWith('torn') || (path.endsWith('late') && !isPostOpen)) throw new Error('broken');
      backend.remove(path);
    },
  },
  echo: { on: 'call', run: (_, call) => ({ status: call.uid ? 200 : 401, body: call }) },
};

const cloud = testCloud({ duties });

test('a write starts duties, which see their own writes and start others; a failing one leaves no trace', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  onTestFinished(() => log.mockRestore());
  const { gateway } = await cloud.person('ana', { username: 'Ana' });
  expect(await cloud.collection('renamings')).toEqual([]);

  await updateDoc(doc(gateway.db, 'users/ana'), { username: 'Anna' });
  await expect.poll(() => cloud.document('counts/renamings')).toEqual({ all: { count: 2 } });
  expect(await cloud.document('renamings/ana')).toEqual({ from: 'Ana', to: 'Anna' });
  expect(await cloud.collection('debris')).toEqual([]);
  expect(await cloud.outbox()).toEqual([]);
  expect(log).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('breakDown'), new Error('broken'));
});

test('a duty that sets itself off is stopped and named by its document, and leaves no trace', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  onTestFinished(() => log.mockRestore());
  expect((await fetch(`${cloud.url()}/functions/spin`, { method: 'POST', body: '{}' })).status).toBe(500);
  expect(String(log.mock.calls)).toMatch(/duty on \S+wheels\/one sets itself off/);
  expect(await cloud.collection('wheels')).toEqual([]);
});

test('what a timed duty fails at is tried again ever later, and holds up nothing', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  onTestFinished(() => log.mockRestore());
  const start = Date.now() + 86_400_000;
  const letter = { scheduledAt: new Date(start) };
  await cloud.put({ 'letters/torn': letter, 'letters/late': letter, 'letters/whole': letter });
  async function failuresAfter(minutes: number) {
    log.mockClear();
    await cloud.setClock(new Date(start + minutes * 60_000));
    return log.mock.calls.length;
  }

  expect(await failuresAfter(0)).toBe(2);
  expect(await cloud.collection('letters')).toMatchObject([{ id: 'late' }, { id: 'torn' }]);
  isPostOpen = true;
  expect([await failuresAfter(1), await failuresAfter(3), await failuresAfter(6)]).toEqual([0, 1, 0]);
  expect(await cloud.collection('letters')).toMatchObject([{ id: 'torn', scheduledAt: {} }]);

  for (let days = 1; days <= 10; days++) expect(await failuresAfter(days * 3000)).toBe(1);
  expect(await cloud.collection('letters')).toEqual([{ id: 'torn' }]);
});

test('a function knows its caller only by a valid token', async () => {
  const token = await (await cloud.person('ana')).gateway.auth.currentUser?.getIdToken();
  const call = (name: string, bearer?: string) =>
    fetch(`${cloud.url()}/functions/${name}?lang=en`, {
      method: 'POST',
      headers: { authorization: `Bearer ${bearer}` },
      body: '{"uid":"ben"}',
    });

  expect(await (await call('echo', token)).json()).toEqual({
    uid: 'ana',
    query: { lang: 'en' },
    body: { uid: 'ben' },
  });
  expect((await call('echo', `${token}x`)).status).toBe(401);
  expect((await call('noteRenaming', token)).status).toBe(404);
});
