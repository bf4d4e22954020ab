import type { Plain } from '@cloud/core/Reader';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { ScheduledNotificationRecord } from '@/core/data/records/notification';
import type { UserRecord } from '@/core/data/records/user';
import { asText } from '@/core/data/storedText';
import { textsIn } from '@/core/data/storedValues';
import { isPushToken } from '@/core/platform/push/isPushEnabled';
import { isDone, isRemindedByPush, renewReminder } from './accounts/reminders';
import { unsubscribeLink } from './accounts/unsubscribeLink';
import type { Backend, Push } from './Backend';
import type { TimeDuty } from './Duty';
import { greeting, mailTo } from './mailTo';

type Notification = Plain<ScheduledNotificationRecord>;

/** Sends what is due, by the receiver's settings as they are now, and moves it to the sent notifications. */
export const deliverNotifications: TimeDuty = {
  on: 'time',

  findDue: (backend) =>
    backend
      .query<ScheduledNotificationRecord>('notificationsScheduled', {
        group: true,
        where: [
          ['status', '==', 'open'],
          ['scheduledAt', '<=', backend.now()],
        ],
        orderBy: ['scheduledAt', 'asc'],
      })
      .map(({ path }) => path),

  run(backend, path) {
    const notification = backend.get<ScheduledNotificationRecord>(path);
    if (!notification) return;
    backend.remove(path);

    // The receiver is whose collection this is, whatever the sender wrote into the record.
    const [, uid = '', , id = ''] = path.split('/');
    const userPath = `users/${uid}`;
    const user = backend.get<UserRecord>(userPath);
    if (!user) return;

    const reminder = renewReminder(backend, uid, user, id);
    const isMail = notification.channel !== 'mobile';
    if (reminder && isMail && isRemindedByPush(user)) return;
    if (reminder && isDone(reminder.kind, user, notification.scheduledAt)) return;

    // Anybody can put his own words in the place of a reminder, and anything but words into his own.
    const { comment, context } = reminder ?? notification;
    const opening = reminder ? '' : openingOf(backend, uid, user, notification);
    const words = { title: `${opening}${asText(comment)}`, body: asText(context) };
    const deliver = () => (isMail ? mail(backend, uid, user, words) : push(backend, user, words));
    const isSent = opening !== undefined && deliver();
    // An alert of a support conversation is no reminder.
    if (isSent && isMail && !notification.dialogueId) {
      backend.update(userPath, { lastEmailNotificationSentAt: backend.now() });
    }
    // The scheduled id names a time slot, which comes round again.
    backend.set(`${userPath}/notificationsSent/${backend.newId()}`, {
      ...notification,
      ...(isSent ? { status: 'sent', sentAt: backend.now() } : { status: 'undeliverable' }),
    });
  },
};

/**
 * Says who writes, before any of his words: so nobody passes for the service, whatever he calls himself. It is empty
 * where the service writes, and missing where the writer has no longer to do with the receiver, or she has yet to say that
 * his team is hers.
 */
function openingOf(backend: Backend, uid: string, user: Plain<UserRecord>, notification: Notification) {
  const { senderId, dialogueId } = notification;
  if (!senderId || senderId === uid) return 'Your own reminder – ';
  const sender = backend.get<UserRecord>(`users/${senderId}`);
  if (textsIn(sender?.roles).includes('ADMIN')) return '';
  const teams = user.teamsUnconfirmed ? [] : textsIn(user.groups);
  if (textsIn(sender?.ownedGroups).some((code) => teams.includes(code))) return 'Your coach writes – ';
  const isOwnConversation =
    dialogueId && backend.get<DialogueRecord>(`dialogues/${dialogueId}`)?.userId === senderId;
  return isOwnConversation ? 'A user writes – ' : undefined;
}

type Words = Omit<Push, 'token'>;

function push(backend: Backend, user: Plain<UserRecord>, words: Words) {
  if (user.mobileNotifications === 'inactive' || user.mobileNotifications === 'never') return false;
  const browserToken = user.mobilePWAPushNotificationAllowed ? user.mobilePWAToken : undefined;
  const tokens = [user.mobileDeviceToken, browserToken].filter(isPushToken);
  for (const token of new Set(tokens)) {
    const hidden = isCopied(backend, token) && { title: 'Velmo', body: 'There is a message for you.' };
    backend.sendPush({ token, ...(hidden || words) });
  }
  return tokens.length > 0;
}

/**
 * A device serves one person. But a coach can read a client's token and put it into a record of his own, so that she
 * gets his words as her own reminders, also after she has left him.
 */
function isCopied(backend: Backend, token: string) {
  const holders = ['mobileDeviceToken', 'mobilePWAToken'].flatMap((field) =>
    backend.query('users', { where: [[field, '==', token]] }),
  );
  return new Set(holders.map(({ id }) => id)).size > 1;
}

function mail(backend: Backend, uid: string, user: Plain<UserRecord>, { title, body }: Words) {
  if (user.emailNotifications === 'never') return false;
  return mailTo(
    backend,
    { uid },
    {
      subject: title,
      text: [greeting(user.username), title, body].filter(Boolean).join('\n\n'),
      links: [
        { label: 'Open Velmo', url: backend.appUrl },
        { label: 'Unsubscribe', url: unsubscribeLink(backend, uid) },
      ],
    },
  );
}
