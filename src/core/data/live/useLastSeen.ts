import { useState } from 'react';

/**
 * What an editor shows of a record: as it is, or as it last was once somebody has deleted it. So nobody who is writing
 * in it just then loses the text. `subject` tells one record from the next.
 */
export function useLastSeen<T>(data: T | undefined, subject: string): T | undefined {
  const [seen, setSeen] = useState({ subject, data });
  const isSame = seen.subject === subject;
  if (!isSame || (data !== undefined && data !== seen.data)) setSeen({ subject, data });
  return data ?? (isSame ? seen.data : undefined);
}
