import { useRef, useState } from 'react';
import { messageOf } from './errors/messageOf';
import { whenWaiting } from './whenWaiting';

export type SaveState =
  { status: 'idle' | 'saving' | 'waiting' | 'saved' } | { status: 'failed'; message: string };

/**
 * A write that the person waits for. `save` tells whether it succeeded; while one runs, a second press is ignored.
 * The status "waiting" means that it waits for the connection.
 */
export function useSave() {
  const [state, setState] = useState<SaveState>({ status: 'idle' });
  const running = useRef(false);

  async function save(write: () => Promise<unknown>): Promise<boolean> {
    if (running.current) return false;
    running.current = true;
    setState({ status: 'saving' });
    try {
      await whenWaiting(write(), () => setState({ status: 'waiting' }));
      setState({ status: 'saved' });
      return true;
    } catch (error) {
      setState({ status: 'failed', message: messageOf(error) });
      return false;
    } finally {
      running.current = false;
    }
  }

  const busy = state.status === 'saving' || state.status === 'waiting';
  return { state, busy, save, reset: () => setState({ status: 'idle' }) };
}
