import type { Plain } from '@cloud/core/Reader';
import { wallClock } from '@cloud/core/wallClock';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { UserRecord } from '@/core/data/records/user';
import { sessionWindowStart } from '@/features/diary/sessionWindows';

/** Under which day the journal files a chat: the start of its window, on the clock of the place where it was held. */
export function journalTimeOf(
  { dialogueType, createdAt, timezone }: Plain<DialogueRecord>,
  user: Plain<UserRecord>,
): Date {
  const kind = dialogueType === 'priming' ? 'priming' : 'reflection';
  return sessionWindowStart(kind, user, wallClock(createdAt, timezone, user.timezone));
}
