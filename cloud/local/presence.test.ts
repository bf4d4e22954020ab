import { deleteApp, initializeApp } from 'firebase/app';
import { connectDatabaseEmulator, getDatabase, onValue, ref, set } from 'firebase/database';
import { expect, onTestFinished, test } from 'vitest';
import { firebaseConfig } from '@/core/settings';
import { startLocalCloud } from './startLocalCloud';

test('the client is connected while the cloud runs, and can store nothing', async () => {
  const cloud = await startLocalCloud({ port: 0 });
  const app = initializeApp(firebaseConfig);
  onTestFinished(() => deleteApp(app));
  const database = getDatabase(app);
  connectDatabaseEmulator(database, 'localhost', cloud.port);
  let connected: unknown;
  onValue(ref(database, '.info/connected'), (snapshot) => {
    connected = snapshot.val();
  });

  await expect.poll(() => connected).toBe(true);
  await expect(set(ref(database, 'anything'), 1)).rejects.toThrow('PERMISSION_DENIED');
  await cloud.close();
  await expect.poll(() => connected).toBe(false);
});
