import { useRef, useState } from 'react';
import { messageOf } from './errors/messageOf';
import { whenWaiting } from './whenWaiting';

export type SaveState =
  { status: 'idle' | 'saving' | 'waiting' | 'saved' } | { status: 'failed'; message: string };

/** Of several writes the first of these is told, so that no success covers a failure. */
const MOST_TELLING: SaveState['status'][] = ['failed', 'waiting', 'saving', 'saved'];

/**
 * A write that the person waits for. `save` tells whether it succeeded; while one runs, a second press is ignored.
 * Rows that share a status each name themselves as the `subject`, and are then saved side by side.
 * The status "waiting" means that it waits for the connection.
 */
export function useSave() {
  const [states, setStates] = useState<ReadonlyMap<unknown, SaveState>>(new Map());
  const running = useRef(new Set<unknown>());

  async function save(write: () => Promise<unknown>, subject?: unknown): Promise<boolean> {
    if (running.current.has(subject)) return false;
    const tell = (state: SaveState) => setStates((before) => new Map(before).set(subject, state));
    if (running.current.size === 0) setStates(new Map());
    running.current.add(subject);
    tell({ status: 'saving' });
    try {
      await whenWaiting(write(), () => tell({ status: 'waiting' }));
      tell({ status: 'saved' });
      return true;
    } catch (error) {
      tell({ status: 'failed', message: messageOf(error) });
      return false;
    } finally {
      running.current.delete(subject);
    }
  }

  const all = [...states.values()];
  const told = MOST_TELLING.find((status) => all.some((state) => state.status === status));
  const state = all.findLast(({ status }) => status === told) ?? { status: 'idle' };
  const busy = all.some(({ status }) => status === 'saving' || status === 'waiting');
  return { state, busy, save, reset: () => setStates(new Map()) };
}
