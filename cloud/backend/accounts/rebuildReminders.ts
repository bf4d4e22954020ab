import type { Plain } from '@cloud/core/Reader';
import type { UserRecord } from '@/core/data/records/user';
import type { WriteDuty } from '../Duty';
import { CHANNELS, isRemindedByPush, scheduleReminders } from './reminders';

type User = Plain<UserRecord>;

/** What reminders hang on although no setting was saved: the clock they follow, and whether pushes arrive. */
const haveCircumstancesChanged = (before: User, user: User) =>
  before.timezone !== user.timezone || isRemindedByPush(before) !== isRemindedByPush(user);

/** Builds a newcomer's reminders. Later a channel's flag `…NotificationsInitiated` false asks for them anew. */
export const rebuildReminders: WriteDuty = {
  on: 'write',
  path: 'users/{uid}',
  run(backend, { path, before, params: { uid = '' } }) {
    const user = backend.get<UserRecord>(path);
    if (!user) return;
    for (const channel of CHANNELS) {
      const flag = `${channel}NotificationsInitiated` as const;
      const isDue = !before || user[flag] === false || (user[flag] && haveCircumstancesChanged(before, user));
      if (!isDue) continue;
      scheduleReminders(backend, uid, user, channel);
      if (!user[flag]) backend.update(path, { [flag]: true });
    }
  },
};
