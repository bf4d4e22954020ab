import { arrayUnion, serverTimestamp } from '@/core/data/gateway/database';
import type { UserRecord } from '@/core/data/records/user';
import { firstName } from '@/core/data/user/names';

/** What goes into `author`. Strangers read these records, so it is never an e-mail address. */
export const authorName = ({ username }: UserRecord): string => firstName(username, /@/);

/** Goes with an edit that makes its writer an author. */
export const authorMark = (user: UserRecord) => ({
  author: arrayUnion(authorName(user)),
  updatedAt: serverTimestamp(),
});
