/*
 * Keeps one side dialog for a whole list of clients and decides what it shows. A caller draws
 * `dialog` once and calls `open` with the name of a dialog and a client. The state holds only that
 * name, the client's uid and whether the dialog is open; the record itself is looked up in the
 * live list at each render, so an open dialog follows its changes. The larger bodies are imported
 * lazily, with the loading sign in their place until they arrive.
 */
import Box from '@mui/material/Box';
import { type ReactNode, useCallback, useState } from 'react';
import { useLastSeen } from '@/core/data/live/useLastSeen';
import type { Live } from '@/core/data/live/useLive';
import type { Person } from '@/core/data/records/user';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { Contained } from '@/core/widgets/status/Contained';
import { GoneNote } from '@/core/widgets/status/GoneNote';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { SessionTimeline } from '@/features/goals/sessions/SessionTimeline';
import { COLUMN } from '../layout';

const LOADING = <LoadingProgress loadingText="Loading" />;
const Plan = lazyComponent(() => import('../plan/ClientProgramEditor'), 'ClientProgramEditor', LOADING);
const Goals = lazyComponent(() => import('../goals/ClientGoalsPanel'), 'ClientGoalsPanel', LOADING);
const Account = lazyComponent(() => import('../account/ClientAccountDialog'), 'ClientAccountDialog', LOADING);

interface Dialog {
  title: string;
  closeLabel?: string;
  /**
   * Called only once there is a client to draw. `close` is for a body that ends the dialog by
   * itself, as the account one does.
   */
  draw(user: Person, close: () => void): ReactNode;
}

const plan: Dialog['draw'] = (user) => <Plan user={user} />;
const account: Dialog['draw'] = (user, close) => <Account user={user} onClose={close} />;

// biome-ignore format: one line a dialog
const DIALOGS = {
  // From the client's card
  plan: { title: 'Personal Coaching Plan', closeLabel: 'Done', draw: plan },
  settings: { title: 'Advanced user settings', closeLabel: 'Done', draw: account },
  reminders: { title: 'Goals / Call To Action', draw: (user) => <Goals user={user} variant="reminders" /> },
  followups: { title: 'Goals / Call To Action', draw: (user) => <Goals user={user} variant="followups" /> },
  // From the tables of members
  activity: { title: 'Notifications & Coaching Plan', draw: (user) => <><Goals user={user} /><Plan user={user} /></> },
  account: { title: 'Client account administration', draw: account },
  // On a phone
  chats: { title: 'AI Chats', draw: (user) => <SessionTimeline userId={user.uid} user={user} isCoach /> },
  modules: { title: 'Programs and Modules', draw: plan },
  goals: { title: 'Notifications and Goals', draw: (user) => <Goals user={user} /> },
} satisfies Record<string, Dialog>;

export type OpenClientDialog = (name: keyof typeof DIALOGS, client: Person) => void;

/** The dialogs about one of these clients: draw `dialog`, and `open` it. */
export function useClientDialogs(clients: Omit<Live<Person[]>, 'retry'>) {
  // Closing changes `isOpen` alone, so the title and the body stay those of the last client.
  // Before the first opening the name must still be a key of DIALOGS, because its entry is read at
  // each render.
  const [shown, setShown] = useState({ name: 'plan' as keyof typeof DIALOGS, uid: '', isOpen: false });
  const listed = clients.data.find(({ uid }) => uid === shown.uid);
  const client = useLastSeen(listed, shown.uid);
  // While the list is loading, a client who is not in it may still come, so that counts as loading
  // and not as gone.
  const isGone = shown.isOpen && !listed && clients.status !== 'loading';
  const close = () => setShown((before) => ({ ...before, isOpen: false }));

  // Only the uid is kept, so a client from outside `clients` would show as gone. The empty
  // dependency list gives callers the same function at each render.
  const open = useCallback<OpenClientDialog>((name, { uid }) => setShown({ name, uid, isOpen: true }), []);
  const { draw, ...frame }: Dialog = DIALOGS[shown.name];

  // The uid is the key of the body: opening another client mounts it afresh, and nothing typed for
  // one client turns up under the next.
  return {
    open,
    isOpen: shown.isOpen,
    dialog: (
      <SideDialog {...frame} open={shown.isOpen} onClose={close}>
        {isGone && <GoneNote>You can no longer reach this client.</GoneNote>}
        <Box key={shown.uid} sx={{ ...COLUMN, gap: 4 }}>
          {client ? <Contained>{draw(client, close)}</Contained> : shown.isOpen && !isGone && LOADING}
        </Box>
      </SideDialog>
    ),
  };
}
