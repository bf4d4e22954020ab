import { now } from '@/core/platform/clock';
import { settings } from '@/core/settings';
import { isDenied } from '../errors/codeOf';
import type { FirebaseGateway } from '../gateway/createGateway';
import { arrayUnion, type Fields, serverTimestamp, set, update } from '../gateway/database';
import { inBackground } from '../inBackground';
import type { NotificationChannel, ScheduledNotificationRecord } from '../records/notification';
import type { InAppMessage, UserRecord } from '../records/user';
import { firstName } from './names';

type Receiver = Pick<
  UserRecord,
  'uid' | 'username' | 'mobileDeviceToken' | 'mobileNotifications' | 'emailNotifications'
>;

interface Notice {
  context: string;
  comment: string;
  senderName?: string;
  /** When it is due; by default now. */
  when?: Date;
  /** Its `dialogueId` is what entitles the sender to alert somebody else. */
  inAppMessage?: InAppMessage;
}

/**
 * Tells somebody about something: in the app, and by push or mail where they can be reached. The uid "default"
 * stands for the support account. Gives the last way chosen, which is no proof of delivery.
 */
export function notifyUser(
  gateway: FirebaseGateway,
  receiver: Receiver | undefined,
  { context, comment, senderName, when = now(), inAppMessage }: Notice,
): NotificationChannel | 'in-app' | 'none' {
  if (!receiver?.uid) return 'none';
  const userId = receiver.uid === 'default' ? settings.supportAccountUid : receiver.uid;

  if (inAppMessage?.userId) inBackground(gateway, addUnread(gateway, userId, inAppMessage), 'notifyUser');

  const channel = channelOf(receiver);
  if (!channel) return inAppMessage?.userId ? 'in-app' : 'none';
  const scheduled = schedule(gateway, userId, slotOf(when), {
    createdAt: serverTimestamp(),
    channel,
    movable: false,
    prio: 2,
    scheduledAt: when,
    emailsId: 'alerts',
    status: 'open',
    userId,
    comment: senderName ? `${senderName}: ${comment}` : comment,
    messageUserName: firstName(receiver.username),
    senderName: senderName || 'Velmo',
    context,
    dialogueId: inAppMessage?.dialogueId,
  });
  inBackground(gateway, scheduled, 'notifyUser');
  return channel;
}

function channelOf({ mobileDeviceToken, mobileNotifications, emailNotifications }: Receiver) {
  if (mobileDeviceToken && mobileNotifications !== 'inactive') return 'mobile';
  return emailNotifications && emailNotifications !== 'never' ? 'email' : undefined;
}

/** Names ten minutes of a day; the month counts from 0. */
const slotOf = (when: Date) =>
  `alert_${when.getMonth()}-${when.getDate()}-${when.getHours()}:${Math.round(when.getMinutes() / 10)}`;

async function addUnread(gateway: FirebaseGateway, uid: string, message: InAppMessage) {
  try {
    await update(gateway.user(uid), { newMessages: arrayUnion(message) });
  } catch (error) {
    // The rules refuse an entry that the receiver has not read yet, and then there is nothing to add.
    if (!isDenied(error)) throw error;
  }
}

async function schedule(
  gateway: FirebaseGateway,
  uid: string,
  slot: string,
  record: Fields<ScheduledNotificationRecord>,
) {
  try {
    await set(gateway.usersNotification(uid, slot), record);
  } catch (error) {
    if (!isDenied(error)) throw error;
    // The rules let nobody overwrite an alert, so the slot is probably taken.
    await set(gateway.usersNotification(uid, `${slot}-${Math.random().toString(36).slice(2, 10)}`), record);
  }
}
