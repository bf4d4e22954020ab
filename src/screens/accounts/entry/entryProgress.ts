import { createStore } from 'zustand/vanilla';
import { takeFarewell } from '@/core/data/session/signOut';

export type ProblemLink = 'changePassword' | 'createAccount' | 'logIn';

/** Why somebody did not get in, and the ways on. */
export interface Problem {
  message: string;
  links?: ProblemLink[];
  /** What must be said first, for the message to make sense. */
  background?: Problem;
}

interface EntryProgress {
  /** What is under way, as "loading login". */
  activity?: string;
  /** Something to know meanwhile. */
  remark?: string;
  problem?: Problem;
  isDialogOpen: boolean;
  /** Ends what waits for the person in another window. Closing the dialog stops nothing else. */
  withdraw?: () => void;
  /** Why the person was signed out again; the sign-in page says it. */
  refusal?: string;
  /** What the last person here, who has left, is to read on the sign-in page. */
  farewell?: string;
}

/** How the running sign-in or sign-up stands. It lives outside the screens, since signing in takes them away. */
export const entryProgress = createStore<EntryProgress>(() => ({
  isDialogOpen: false,
  farewell: takeFarewell(),
}));

export function closeEntryDialog() {
  // Each step through the app asks for it, and any new state is a round of drawing.
  const { isDialogOpen, withdraw } = entryProgress.getState();
  if (isDialogOpen) entryProgress.setState({ isDialogOpen: false });
  withdraw?.();
}
