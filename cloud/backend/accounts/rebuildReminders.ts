import type { UserRecord } from '@/core/data/records/user';
import type { WriteDuty } from '../Duty';
import { CHANNELS, scheduleReminders } from './reminders';

/** A channel's flag `…NotificationsInitiated` false asks for its reminders to be built anew. */
export const rebuildReminders: WriteDuty = {
  on: 'write',
  path: 'users/{uid}',
  run(backend, { path, params: { uid = '' } }) {
    const user = backend.get<UserRecord>(path);
    for (const channel of CHANNELS) {
      const flag = `${channel}NotificationsInitiated` as const;
      if (user?.[flag] !== false) continue;
      scheduleReminders(backend, uid, user, channel);
      backend.update(path, { [flag]: true });
    }
  },
};
