import { createStore } from 'zustand/vanilla';
import type { DefaultSet } from '../records/signupCode';
import { brandingOf } from './brandingOf';
import { readStoredSet, writeStoredSet } from './storedSet';

interface Brand {
  /** The set in force; empty for the unbranded app. */
  set: DefaultSet;
  /** The set of a host name or link is on its way. A person's own set arrives without holding anything up. */
  pending: boolean;
  /** The code of a host name or link whose set could not be read. */
  unread?: string;
}

const storedSet = () => readStoredSet('session') || readStoredSet('local') || {};

export const brandStore = createStore<Brand>(() => ({ set: storedSet(), pending: false }));

/** Lets a set take over in this tab. */
export function refreshDefaultSet(record: DefaultSet): void {
  const set = brandingOf(record);
  writeStoredSet('session', set);
  wear(set);
}

/** For the end of a session, once the tab's own set is removed: back to the set of the device. */
export const restoreStoredSet = (): void => wear(storedSet());

// An equal set would have the theme built and the whole app drawn again for nothing.
function wear(set: DefaultSet) {
  if (JSON.stringify(set) !== JSON.stringify(brandStore.getState().set)) brandStore.setState({ set });
}
