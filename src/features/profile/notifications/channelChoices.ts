/*
 * Derives from the user record and the shown settings what the reminder form offers for app pushes
 * and for mails, and what to warn about. The app's choice depends on whether push works, while the
 * mail choice gives way as soon as a token exists and the app's frequency isn't inactive. Nothing
 * is stored here: the functions compute from their arguments alone.
 */
import type { NotificationFrequency, UserRecord } from '@/core/data/records/user';
import { isPushEnabled, isPushToken, PUSH_REFUSED } from '@/core/platform/push/isPushEnabled';
import type { ReminderSettings } from './reminderSettings';

/**
 * Partial, because a choice may offer a subset: an anonymous signup gets a single mail option.
 */
type Options<Value extends string> = Partial<Record<Value, string>>;

export interface Choice<Value extends string> {
  value: Value;
  /** The labels by value, in their order. */
  options: Options<Value>;
}

const NOTIFICATION_FREQUENCIES = {
  daily: 'Daily',
  casually: 'Twice a week',
  weekly: 'Weekly',
  fixed: 'Fixed schedule',
  inactive: 'Inactive',
};

/** A refusal is no token: whoever refused depends on mails, and must be able to choose how often they come. */
export const hasAnyToken = (user: UserRecord): boolean =>
  [user.mobileDeviceToken, user.mobilePWAToken].some(
    (token) => token && token.length > 2 && token !== PUSH_REFUSED,
  );

export function appChoice(
  user: UserRecord,
  { mobileNotifications }: ReminderSettings,
): Choice<NotificationFrequency> {
  // A stored value outside the table, such as "suppressed", also lands in the second branch. That
  // branch adds the extra option, so that the select has an entry for its value.
  return isPushEnabled(user) && mobileNotifications in NOTIFICATION_FREQUENCIES
    ? { value: mobileNotifications, options: NOTIFICATION_FREQUENCIES }
    : { value: 'suppressed', options: { ...NOTIFICATION_FREQUENCIES, suppressed: 'Suppressed (None)' } };
}

/** Nothing while the person is reminded by the app. */
export function emailChoice(
  user: UserRecord,
  shown: ReminderSettings,
): Choice<NotificationFrequency> | undefined {
  if (hasAnyToken(user) && shown.mobileNotifications !== 'inactive') return undefined;
  // The stored mail frequency is ignored for an anonymous signup: a record that says "never" still
  // shows "inactive".
  return user.anonymousSignup
    ? { value: 'inactive', options: { inactive: 'Inactive (Change Email)' } }
    : { value: shown.emailNotifications, options: { ...NOTIFICATION_FREQUENCIES, never: 'Never' } };
}

/** What keeps pushes from arriving. */
export function pushWarnings(user: UserRecord): string[] {
  if (user.mobileDevicePushNotificationAllowed || user.mobilePWAPushNotificationAllowed) {
    return isPushEnabled(user) ? [] : ['Change your notification frequency!'];
  }
  // Gives a list of none or one, so that the two places can be spread into one result. A record
  // without tokens yields two warnings, one with a valid token for either place yields one.
  const activateIn = (place: string, token?: string) =>
    isPushToken(token) ? [] : [`You need to activate the notification permission in your ${place} settings!`];
  return [
    ...activateIn('app', user.mobileDeviceToken),
    ...activateIn('system or browser', user.mobilePWAToken),
  ];
}
