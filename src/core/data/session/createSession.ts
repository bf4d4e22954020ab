import { createStore } from 'zustand/vanilla';
import { restoreStoredSet } from '../brand/brandStore';
import { removeStoredSet } from '../brand/storedSet';
import { clearCache } from '../cache';
import { type Account, checkSignIn, currentAccount } from '../gateway/accounts';
import type { FirebaseGateway } from '../gateway/createGateway';
import type { SessionUser, UserRecord } from '../records/user';
import { readUser } from '../user/readPerson';
import { type Deletion, followRecord } from './followRecord';
import { dropRecordCopy, keepRecordCopy, readRecordCopy } from './recordCopy';
import { readStoredAuthUser, removeStoredAuthUser, storeAuthUser } from './storedAuthUser';

export interface SessionState {
  /** Only ever a signed-in account together with its record. */
  user: SessionUser | undefined;
  /** It is not known yet who is there. */
  loading: boolean;
}

interface SessionDuties {
  /** Creates the record of an account that has none. After a failure it is called again. */
  repairRecord(account: Account): Promise<unknown>;
  /** Called with each new state of the person's record. */
  onUser?(user: SessionUser): void;
  /** The account is of no more use here. The screens keep what they show until `close`. */
  onDeleted?(deletion: Deletion): void;
  /** Somebody was signed in here, now or at the last visit, and the service has ended that. */
  onSignInLost?(): void;
}

const isOffline = () => globalThis.navigator?.onLine === false;

const isSame = (a: SessionUser, b: SessionUser | undefined) => JSON.stringify(a) === JSON.stringify(b);

/** Coaches and the settings of teams write into the record too, so it may hold anything. */
function userOf(account: Account, stored: UserRecord): SessionUser {
  const record = readUser(stored);
  return { ...account, ...record, roles: record.roles ?? [], uid: account.uid, onSnapshotListener: true };
}

/** Who is signed in, and what that person's record says. */
export function createSession(gateway: FirebaseGateway, duties: SessionDuties) {
  const store = createStore<SessionState>(() => ({ user: undefined, loading: true }));
  let stopFollowing = () => {};
  let isRunning = false;
  let signInsUnderWay = 0;

  /** The database also reports a mere confirmation; that must not redraw the whole app. */
  function show(user: SessionUser) {
    if (!isSame(user, store.getState().user)) store.setState({ user, loading: false });
  }

  function end() {
    stopFollowing();
    store.setState({ user: undefined, loading: false });
  }

  function follow(account: Account) {
    stopFollowing();
    const lastUid = readStoredAuthUser()?.uid;
    if (lastUid && lastUid !== account.uid) forgetPerson();
    const wait = () => store.setState({ user: undefined, loading: true });
    if (store.getState().user?.uid !== account.uid) {
      const copy = readRecordCopy(account.uid);
      if (copy) show(userOf(account, copy));
      else wait();
    }

    // The duties hear only the database, never the copy.
    let heard: SessionUser | undefined;
    stopFollowing = followRecord(gateway, account.uid, {
      onRecord(record) {
        const user = userOf(currentAccount(gateway) ?? account, record);
        const isNew = !isSame(user, heard);
        heard = user;
        if (isNew) {
          storeAuthUser(user);
          keepRecordCopy(user.uid, record);
        }
        show(user);
        if (isNew) duties.onUser?.(user);
      },
      onMissing() {
        dropRecordCopy(account.uid);
        wait();
      },
      onDeleted(deletion) {
        dropRecordCopy(account.uid);
        duties.onDeleted?.(deletion);
      },
      onFailure(error) {
        dropRecordCopy(account.uid);
        console.error('The record of the signed-in person was refused', error);
        if (!isOffline()) end();
      },
      repair: () => duties.repairRecord(account),
    });
  }

  function settle(account: Account | undefined) {
    if (!isRunning || signInsUnderWay > 0) return;
    if (account) {
      follow(account);
    } else if (!isOffline()) {
      if (readStoredAuthUser()) duties.onSignInLost?.();
      forgetPerson();
      end();
    }
  }

  /** Returns the function that stops it. */
  function start() {
    isRunning = true;
    const stopChecking = checkSignIn(gateway, settle);
    const resume = () => store.getState().loading && gateway.auth.authStateReady().then(settleAnew);
    globalThis.addEventListener?.('online', resume);
    return () => {
      isRunning = false;
      globalThis.removeEventListener?.('online', resume);
      stopChecking();
      stopFollowing();
    };
  }

  const settleAnew = () => settle(currentAccount(gateway));

  /**
   * Runs the steps of a sign-in or sign-up. The session keeps still meanwhile, so that no screen meets half an
   * account. Afterwards it subscribes by itself: the service reports no second sign-in of the same account.
   */
  async function signingIn<T>(steps: () => Promise<T>): Promise<T> {
    signInsUnderWay += 1;
    stopFollowing();
    try {
      return await steps();
    } finally {
      signInsUnderWay -= 1;
      settleAnew();
    }
  }

  /** Takes all screens away for good, before the database is shut down and the page loads anew. Tells whether it was open. */
  function close(): boolean {
    const wasRunning = isRunning;
    isRunning = false;
    stopFollowing();
    store.setState({ user: undefined, loading: true });
    return wasRunning;
  }

  return { ...store, start, signingIn, close };
}

export type Session = ReturnType<typeof createSession>;

function forgetPerson() {
  removeStoredAuthUser();
  clearCache();
  removeStoredSet('session');
  restoreStoredSet();
}
