import { createStore } from 'zustand/vanilla';
import { forgetAnonymousPassword, readAnonymousPassword } from '@/core/platform/anonymousPassword';
import { reloadWhenReachable } from '@/core/platform/connection/reloadWhenReachable';
import { isStorageBlocked } from '@/core/platform/heldInMemory';
import { giveUpToken } from '@/core/platform/push/ownToken';
import { tabLocks } from '@/core/platform/tabLocks';
import { restoreStoredSet } from '../brand/brandStore';
import { checkAuthProvider } from '../gateway/accounts';
import type { FirebaseGateway } from '../gateway/createGateway';
import { doSignOut, pendingWritesSent } from '../gateway/doSignOut';
import type { Person } from '../records/user';
import { WAITING_AFTER_MS } from '../whenWaiting';
import type { Session } from './createSession';

/** A wait shorter than this is not worth a dialog. */
const UNNOTICED_MS = 500;
/** So long the farewell of another tab may be on its way. */
const NEWS_TRAVEL_MS = 500;
const CHANNEL = 'signOut';
const DEPARTURE = 'departure';
const FAREWELL_KEY = 'farewell';
/** A tab also hears its own messages, when they go through another channel object. */
const TAB = Math.random();

interface SignOutPrompt {
  /** "sending" can only be called off; the others are questions. */
  kind: 'anonymous' | 'unlinked' | 'sending' | 'unsent';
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

/** Nobody knows a made-up address, nor a password that only this device keeps. */
const canReturn = ({ uid, anonymousSignup }: Person) => !anonymousSignup && !readAnonymousPassword(uid);

/** Asks before anything is lost: an account that its owner could not open again, or writes that still wait. */
export async function confirmSignOut(gateway: FirebaseGateway, user: Person | undefined): Promise<boolean> {
  try {
    const isUnlinked = checkAuthProvider(gateway).length === 0;
    if (user && !canReturn(user) && !(await ask(isUnlinked ? 'unlinked' : 'anonymous'))) return false;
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
  if (await confirmSignOut(gateway, session.getState().user)) await leave(gateway, session);
  else isUnderWay = false;
}

/**
 * The sign-out without its questions, as after the deletion of an account. The sign-in page then shows `farewell`, in
 * every tab.
 */
export async function leave(gateway: FirebaseGateway, session: Session, farewell = ''): Promise<void> {
  const { user } = session.getState();
  if (!session.close()) return;
  const otherTabs = openChannel();
  otherTabs?.postMessage({ from: TAB, done: false });
  if (user) await Promise.all([giveUpToken(gateway, user), forgetAnonymousPassword(user.uid)]);
  await doSignOut(gateway).catch((error) => console.error('The sign-out was not complete', error));
  otherTabs?.postMessage({ from: TAB, done: true, farewell });
  loadAnew(farewell);
}

/** With its storage blocked a page shares no sign-in with other tabs, and may not talk to them. */
const openChannel = () => (isStorageBlocked() ? undefined : new BroadcastChannel(CHANNEL));

/** What this page holds off by itself, where it can't lock out other tabs. */
const ownDelays: Promise<void>[] = [];

/** Leaves an account that was deleted. Where a tab of this device is deleting it, that one finishes first, and says farewell for all. */
export async function leaveDeleted(gateway: FirebaseGateway, session: Session, farewell: string) {
  async function depart() {
    await new Promise((resolve) => setTimeout(resolve, NEWS_TRAVEL_MS));
    await leave(gateway, session, farewell);
  }
  await (tabLocks()?.request(DEPARTURE, depart) ?? Promise.all(ownDelays).then(depart));
}

/** Holds off `leaveDeleted` in all tabs. Returns the function that lets it go on. */
export function delayDeparture(): () => void {
  let resume = () => {};
  const resumed = new Promise<void>((resolve) => {
    resume = resolve;
  });
  if (!tabLocks()?.request(DEPARTURE, { mode: 'shared' }, () => resumed)) ownDelays.push(resumed);
  return resume;
}

function loadAnew(farewell: string) {
  sessionStorage.setItem(FAREWELL_KEY, farewell);
  void reloadWhenReachable(() => {
    restoreStoredSet();
    awaitsReload.setState(true, true);
  });
}

/** What the last page had to say when it left, once. */
export function takeFarewell(): string | undefined {
  const farewell = sessionStorage.getItem(FAREWELL_KEY);
  sessionStorage.removeItem(FAREWELL_KEY);
  return farewell || undefined;
}

interface SignOutNews {
  from: number;
  done: boolean;
  farewell?: string;
}

/** All tabs share the database that a sign-out removes, so all load anew. Returns the function that stops it. */
export function followSignOutOfOtherTabs(session: Session): () => void {
  const otherTabs = openChannel();
  if (!otherTabs) return () => {};
  otherTabs.onmessage = ({ data }: MessageEvent<SignOutNews>) => {
    if (data.from === TAB) return;
    session.close();
    if (!data.done) return;
    sessionStorage.clear();
    loadAnew(data.farewell ?? '');
  };
  return () => otherTabs.close();
}
