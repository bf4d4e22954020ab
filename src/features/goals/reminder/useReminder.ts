import { useRef, useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { notifyUser, type Receiver } from '@/core/data/user/notifyUser';
import type { SaveState } from '@/core/data/useSave';
import { whenWaiting } from '@/core/data/whenWaiting';
import { now } from '@/core/platform/clock';
import { type Calendar, eventOf } from './calendars';

export interface Reminder {
  message: string;
  context: string;
  /** Missing while the form has no date or time. */
  start: Date | undefined;
}

const SHORTEST_TEXT = 5;

/** Stores reminders for one person, and keeps the line that tells how the last one is doing. */
export function useReminder(receiver: Receiver, senderName: string | undefined) {
  const gateway = useGateway();
  const [status, setStatus] = useState<{ state: SaveState; text?: string }>({ state: { status: 'idle' } });
  // The same message for the same time is stored once, whatever is pressed.
  const stored = useRef(new Map<string, ReturnType<typeof notifyUser>>());
  const attempts = useRef(0);

  async function save({ message, context, start }: Reminder, { outside }: Pick<Calendar, 'outside'> = {}) {
    const attempt = ++attempts.current;
    const show = (state: SaveState, text?: string) =>
      attempt === attempts.current && setStatus({ state, text });
    // A calendar has its entry whatever becomes of the app's own reminder. Only a refused write is told over that.
    const isHandedOver = outside && start;
    const tell = (state: SaveState, text?: string) => isHandedOver || show(state, text);
    const refuse = (reason: string) => tell({ status: 'failed', message: reason });

    if (isHandedOver) {
      outside.hand(eventOf(message, context, start));
      show({ status: 'saved' }, outside.text);
    }
    if (Math.min(message.length, context.length) < SHORTEST_TEXT)
      return refuse('Please provide a longer message and context!');
    if (!start || start < now()) return refuse('Please choose a valid date!');

    const key = `${start.getTime()} ${message}`;
    const when = new Date(start.getTime() + 1000);
    const { way, written } =
      stored.current.get(key) ??
      notifyUser(gateway, receiver, { context: message, comment: context, senderName, when });
    if (way === 'none') return refuse('All notification channels are deactivated!');

    stored.current.set(key, { way, written });
    tell({ status: 'saving' });
    try {
      await whenWaiting(written, () => tell({ status: 'waiting' }));
      tell({ status: 'saved' }, `...${way} alert added!`);
    } catch {
      stored.current.delete(key);
      setStatus({ state: { status: 'failed', message: 'The alert could not be saved. Please try again.' } });
    }
  }

  return { ...status, save };
}
