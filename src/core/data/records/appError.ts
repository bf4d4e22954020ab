import type { Timestamp } from './Timestamp';

/** appErrors/{id}: a failure or a reported issue, for staff to read. */
export interface AppErrorRecord {
  userId: string;
  createdAt: Timestamp;
  errorMessage: string;
  source?: string;
  dataPoint1?: string;
  dataPoint2?: string;
}
