import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { batch, type Changes, type Writes } from '@/core/data/gateway/database';
import type { Person, UserRecord } from '@/core/data/records/user';
import type { DiaryStatement } from '@/features/diary/addDiaryStatement';
import { noteChoice } from '@/features/diary/noteChoice';

interface ProfileChange {
  fields: Changes<UserRecord>;
  /** The choice in the person's words. Through the diary the bot learns of it. */
  statement?: DiaryStatement;
  /** Records that stand or fall with the fields. */
  alongside?(writes: Writes): void;
}

/** Changes what describes a person. Settles when the fields are stored; nobody waits for the diary. */
export function changeProfile(
  gateway: FirebaseGateway,
  user: Person,
  { fields, statement, alongside }: ProfileChange,
): Promise<void> {
  const stored = batch(gateway, (writes) => {
    writes.update(gateway.user(user.uid), fields);
    alongside?.(writes);
  });
  if (statement) noteChoice(gateway, user, statement);
  return stored;
}
