import { type SessionTiming, sessionStatus } from '@/chat/timing/sessionStatus';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useNow } from '@/core/platform/useNow';

/** Which chat is due, following both the person's record and the clock. */
export function useSessionTiming(): SessionTiming {
  useNow();
  return sessionStatus(useSessionUser());
}
