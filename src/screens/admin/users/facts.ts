/** How the pages and dialogs of this room say what they know of a person. */
import type { Timestamp } from '@/core/data/records/Timestamp';
import type { UserRecord } from '@/core/data/records/user';
import { formatDateTime, formatDateTimeInZone } from '@/core/platform/dates';

/** In the viewer's own time. */
export const timeText = (time: Timestamp | undefined): string => (time ? formatDateTime(time) : '-');

/** In the person's time, with the weekday. */
export const localTimeText = (time: Timestamp | undefined, user: UserRecord | undefined): string =>
  time ? formatDateTimeInZone(time, user?.timezone, 'weekday') : '-';

/** An emptied token still tells that the app was on a phone. */
export const deviceOf = ({ mobileDevice, mobileDeviceToken }: UserRecord): string =>
  mobileDevice || (mobileDeviceToken === undefined ? 'Browser' : 'Mobile');
