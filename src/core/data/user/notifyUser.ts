import { now } from '@/core/platform/clock';
import { settings } from '@/core/settings';
import { cutText } from '../cutText';
import { isDenied } from '../errors/codeOf';
import type { FirebaseGateway } from '../gateway/createGateway';
import { arrayUnion, batch, type Fields, increment, serverTimestamp, update } from '../gateway/database';
import type { NotificationChannel, ScheduledNotificationRecord } from '../records/notification';
import type { InAppMessage, UserRecord } from '../records/user';
import { displayName, firstName } from './names';

/** The rules refuse an alert of more than 10,000 characters in sum. */
const LONGEST_TEXT = 4000;

export type Receiver = Pick<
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

interface Notified {
  /** The last way chosen, which is no proof of delivery. */
  way: NotificationChannel | 'in-app' | 'none';
  /** Fails when something was refused: wait for it, or hand it to `inBackground`. */
  written: Promise<unknown>;
}

/**
 * Tells somebody about something: in the app, and by push or mail where they can be reached. The uid "default"
 * stands for the support account.
 */
export function notifyUser(
  gateway: FirebaseGateway,
  receiver: Receiver | undefined,
  { context, comment, senderName, when = now(), inAppMessage }: Notice,
): Notified {
  if (!receiver?.uid) return { way: 'none', written: Promise.resolve() };
  const userId = receiver.uid === 'default' ? settings.supportAccountUid : receiver.uid;

  const unread = inAppMessage?.userId ? addUnread(gateway, userId, inAppMessage) : undefined;

  const channel = channelOf(receiver);
  if (!channel) return { way: unread ? 'in-app' : 'none', written: Promise.resolve(unread) };

  // Anybody can open a conversation with a coach or the service, so the rules count the alerts to that side.
  const isCounted = inAppMessage?.dialogueId && inAppMessage.userId !== userId;
  const writer = gateway.auth.currentUser?.uid;
  const countedFor = isCounted ? writer : undefined;
  const signedBy = displayName(senderName);
  const scheduled = schedule(gateway, userId, slotOf(when), countedFor, {
    createdAt: serverTimestamp(),
    channel,
    movable: false,
    prio: 2,
    scheduledAt: when,
    emailsId: 'alerts',
    status: 'open',
    userId,
    comment: cutText(signedBy ? `${signedBy}: ${comment}` : comment, LONGEST_TEXT),
    messageUserName: firstName(receiver.username),
    senderName: signedBy || 'Velmo',
    senderId: writer,
    context: cutText(context, LONGEST_TEXT),
    dialogueId: inAppMessage?.dialogueId,
  });
  return { way: channel, written: Promise.all([unread, scheduled]) };
}

export function channelOf({ mobileDeviceToken, mobileNotifications, emailNotifications }: Receiver) {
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
  countedFor: string | undefined,
  record: Fields<ScheduledNotificationRecord>,
) {
  const store = (notificationId: string) =>
    batch(gateway, (writes) => {
      writes.set(gateway.usersNotification(uid, notificationId), record);
      if (!countedFor) return;
      writes.merge(gateway.alertsSent(countedFor, uid), {
        count: increment(1),
        sentAt: serverTimestamp(),
        notificationId,
      });
    });

  try {
    await store(slot);
  } catch (error) {
    if (!isDenied(error)) throw error;
    // The rules let nobody overwrite an alert, so the slot is probably taken.
    await store(`${slot}-${Math.random().toString(36).slice(2, 10)}`).catch((again) => {
      const isOverLimit = countedFor && isDenied(again);
      if (!isOverLimit) throw again;
    });
  }
}
