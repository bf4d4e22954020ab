import { type LocalCloud, type LocalCloudOptions, startLocalCloud } from '@cloud/local/startLocalCloud';
import { deleteApp } from 'firebase/app';
import { confirmPasswordReset, sendPasswordResetEmail, signInWithEmailAndPassword } from 'firebase/auth';
import { disableNetwork, enableNetwork, terminate } from 'firebase/firestore';
import { afterEach, beforeEach } from 'vitest';
import { createGateway, type FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { SessionUser } from '@/core/data/records/user';
import { firebaseConfig } from '@/core/settings';
import { cloudControls } from './cloudControls';
import { countDocumentsSent } from './countDocumentsSent';

export const PASSWORD = 'correct horse';
export const emailOf = (uid: string) => `${uid}@example.com`;

/** Gives each test of the file a fresh local cloud under the real rules: empty, or filled by `seed`. */
export function testCloud(options: Omit<LocalCloudOptions, 'port'> = {}) {
  let cloud: LocalCloud;
  let documentsSent: () => number;
  const gateways: FirebaseGateway[] = [];
  const controls = cloudControls(() => cloud.url);

  beforeEach(async () => {
    cloud = await startLocalCloud({ ...options, port: 0 });
    documentsSent = countDocumentsSent(cloud);
  });

  afterEach(async () => {
    for (const { db, app } of gateways.splice(0)) {
      await terminate(db);
      await deleteApp(app);
    }
    await cloud.close();
  });

  /** The gateway of a device on which nobody is signed in. */
  function gateway() {
    const created = createGateway(firebaseConfig, { localCloud: cloud.url, name: crypto.randomUUID() });
    gateways.push(created);
    return created;
  }

  /** The gateway of a device on which an existing account is signed in. */
  async function signIn({ email, password }: { email: string; password: string }) {
    const device = gateway();
    await signInWithEmailAndPassword(device.auth, email, password);
    return device;
  }

  /** Makes an account with a record, and signs it in. */
  async function person(uid: string, fields: Record<string, unknown> = {}) {
    const account = { uid, email: emailOf(uid), password: PASSWORD };
    const record = { roles: ['default'], email: account.email, ...fields };
    await controls.fixture({ accounts: [account] });
    await controls.put({ [`users/${uid}`]: record });
    const user = {
      uid,
      emailVerified: false,
      providerData: [],
      onSnapshotListener: true,
      ...record,
    } as SessionUser;
    return { gateway: await signIn(account), user };
  }

  /** Replaces a person's password by way of a mail, which also proves the address, and signs her in on a new device. */
  async function resetPassword(uid: string, password = 'a new one') {
    const device = gateway();
    await sendPasswordResetEmail(device.auth, emailOf(uid));
    const [mail] = await controls.outbox<{ links: { url: string }[] }>();
    const code = new URL(mail?.links[0]?.url ?? '').searchParams.get('oobCode') ?? '';
    await confirmPasswordReset(device.auth, code, password);
    return signIn({ email: emailOf(uid), password });
  }

  return {
    ...controls,
    url: () => cloud.url,
    /** How many documents the devices are sent by `work`. */
    async documentsSentBy(work: () => Promise<unknown>) {
      const before = documentsSent();
      await work();
      return documentsSent() - before;
    },
    gateway,
    signIn,
    resetPassword,
    person,
    goOffline: ({ db }: FirebaseGateway) => disableNetwork(db),
    goOnline: ({ db }: FirebaseGateway) => enableNetwork(db),
  };
}
