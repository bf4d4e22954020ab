import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useNow } from '@/core/platform/useNow';
import { type SessionTiming, sessionStatus } from '@/features/diary/sessionStatus';

/** Which chat is due, following both the person's record and the clock. */
export function useSessionTiming(): SessionTiming {
  useNow();
  return sessionStatus(useSessionUser());
}
