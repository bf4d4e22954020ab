import dayjs from 'dayjs';
import type { DialogueRecord, SessionKind } from '@/core/data/records/dialogue';
import type { MessageRecord } from '@/core/data/records/message';

interface Store {
  write(path: string, changes: object): void;
  setTime(time: Date): void;
}

interface Session extends Pick<DialogueRecord, 'currentCategory' | 'currentLeadershipQuality'> {
  userId: string;
  dialogueId: string;
  kind: SessionKind;
  startedAt: Date;
}

const SECONDS_A_MESSAGE = 35;

/** Writes what the app writes in the course of a chat. */
export function storeChat(store: Store, { userId, dialogueId, kind, startedAt, ...modules }: Session) {
  const path = `dialogues/${dialogueId}`;
  let time = dayjs(startedAt);
  let count = 0;
  store.write(path, {
    userId,
    coachId: 'agent',
    createdAt: startedAt,
    dialogueType: kind,
    phase: 'running',
    channel: 'mobile',
    ...modules,
  });

  return {
    say(said: Partial<MessageRecord>, write = store.write) {
      time = time.add(SECONDS_A_MESSAGE, 'second');
      store.setTime(time.toDate());
      const message = { userId, dialogueId, createdAt: time.toDate(), messageFilter: 'bot', ...said };
      write(`messages/${dialogueId}-${String(++count).padStart(2, '0')}`, message);
    },
    rate: (measurement: number) => store.write(path, { measurement }),
    end() {
      const ending = { phase: 'session_ended', dialogueEnded: true };
      store.write(path, ending);
      store.write(`${path}/postprocess/dialogueEnded`, ending);
      store.write(`users/${userId}`, { [`${kind}SessionFinishedAt`]: time.toDate() });
    },
  };
}
