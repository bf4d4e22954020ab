import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { serverTimestamp, update } from '@/core/data/gateway/database';
import type { ReminderSettings } from './reminderSettings';

/** The lowered flags ask the back end to build the reminders anew. */
export const REBUILD_REMINDERS = {
  lastEmailSettingAt: serverTimestamp(),
  mobileNotificationsInitiated: false,
  emailNotificationsInitiated: false,
};

export const saveReminders = (gateway: FirebaseGateway, uid: string, settings: Partial<ReminderSettings>) =>
  update(gateway.user(uid), { ...settings, ...REBUILD_REMINDERS });
