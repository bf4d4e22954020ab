import { SESSION_KINDS, type SessionKind } from '@/core/data/records/dialogue';
import type { SessionStatus, SessionTiming } from '@/features/diary/sessionStatus';

interface OpenSession {
  kind: SessionKind;
  status: Exclude<SessionStatus, 'TIME' | 'PASSED'>;
}

/** The chats whose window is open, the morning's first. A person's own times may leave none, or both. */
export const openSessions = (timing: SessionTiming): OpenSession[] =>
  SESSION_KINDS.flatMap((kind) => {
    const status = timing[`${kind}Status`];
    return timing[`${kind}InTimeRange`] && status !== 'TIME' && status !== 'PASSED' ? { kind, status } : [];
  });
