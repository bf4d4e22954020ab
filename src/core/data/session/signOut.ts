import { createStore } from 'zustand/vanilla';
import { forgetAnonymousPassword, readAnonymousPassword } from '@/core/platform/anonymousPassword';
import { reloadWhenReachable } from '@/core/platform/connection/reloadWhenReachable';
import { giveUpToken } from '@/core/platform/push/ownToken';
import { restoreStoredSet } from '../brand/brandStore';
import type { FirebaseGateway } from '../gateway/createGateway';
import { doSignOut, pendingWritesSent } from '../gateway/doSignOut';
import { WAITING_AFTER_MS } from '../whenWaiting';
import type { Session } from './createSession';

/** A wait shorter than this is not worth a dialog. */
const UNNOTICED_MS = 500;
const CHANNEL = 'signOut';
/** A tab also hears its own messages, when they go through another channel object. */
const TAB = Math.random();

interface SignOutPrompt {
  /** "sending" can only be called off; the other two are questions. */
  kind: 'anonymous' | 'sending' | 'unsent';
  answer(signOut: boolean): void;
}

/** What stands between a person and the sign-out. It outlives the menu in which the sign-out was asked for. */
export const signOutPrompt = createStore<SignOutPrompt | undefined>(() => undefined);

/** The sign-out is done, and the page waits for a connection to load anew. */
export const awaitsReload = createStore(() => false);

const ask = (kind: SignOutPrompt['kind']) =>
  new Promise<boolean>((answer) => signOutPrompt.setState({ kind, answer }, true));

/** True once nothing waits any more, or when the person accepts the loss. */
async function mayDropWrites(gateway: FirebaseGateway) {
  const timers: ReturnType<typeof setTimeout>[] = [];
  const askAfter = (delay: number, kind: SignOutPrompt['kind']) =>
    new Promise<boolean>((answer) => timers.push(setTimeout(() => answer(ask(kind)), delay)));
  try {
    return await Promise.race([
      pendingWritesSent(gateway).then(
        () => true,
        () => ask('unsent'),
      ),
      askAfter(UNNOTICED_MS, 'sending'),
      askAfter(WAITING_AFTER_MS, 'unsent'),
    ]);
  } finally {
    timers.forEach(clearTimeout);
  }
}

/** Asks before anything is lost: an account whose password only this device knows, or writes that still wait. */
export async function confirmSignOut(gateway: FirebaseGateway, uid: string | undefined): Promise<boolean> {
  try {
    if (uid && readAnonymousPassword(uid) && !(await ask('anonymous'))) return false;
    signOutPrompt.setState(undefined, true);
    return await mayDropWrites(gateway);
  } finally {
    signOutPrompt.setState(undefined, true);
  }
}

let isUnderWay = false;

export async function signOut(gateway: FirebaseGateway, session: Session): Promise<void> {
  if (isUnderWay) return;
  isUnderWay = true;
  if (await confirmSignOut(gateway, session.getState().user?.uid)) await leave(gateway, session);
  else isUnderWay = false;
}

/** The sign-out without its questions, as after the deletion of an account. */
export async function leave(gateway: FirebaseGateway, session: Session): Promise<void> {
  const otherTabs = new BroadcastChannel(CHANNEL);
  otherTabs.postMessage({ from: TAB, done: false });
  const { user } = session.getState();
  session.close();
  if (user) await Promise.all([giveUpToken(gateway, user), forgetAnonymousPassword(user.uid)]);
  await doSignOut(gateway).catch((error) => console.error('The sign-out was not complete', error));
  otherTabs.postMessage({ from: TAB, done: true });
  loadAnew();
}

function loadAnew() {
  void reloadWhenReachable(() => {
    restoreStoredSet();
    awaitsReload.setState(true, true);
  });
}

/** All tabs share the database that a sign-out removes, so all load anew. Returns the function that stops it. */
export function followSignOutOfOtherTabs(session: Session): () => void {
  const otherTabs = new BroadcastChannel(CHANNEL);
  otherTabs.onmessage = ({ data }: MessageEvent<{ from: number; done: boolean }>) => {
    if (data.from === TAB) return;
    session.close();
    if (!data.done) return;
    sessionStorage.clear();
    loadAnew();
  };
  return () => otherTabs.close();
}
