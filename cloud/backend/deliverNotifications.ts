import type { Plain } from '@cloud/core/Reader';
import * as v from 'valibot';
import type { ScheduledNotificationRecord } from '@/core/data/records/notification';
import type { UserRecord } from '@/core/data/records/user';
import { mailName } from '@/core/data/user/mailName';
import { isPushToken } from '@/core/platform/push/isPushEnabled';
import { isRemindedByPush, renewReminder } from './accounts/reminders';
import { unsubscribeLink } from './accounts/unsubscribeLink';
import type { Backend } from './Backend';
import type { TimeDuty } from './Duty';
import { mailTo } from './mailTo';

// Another person may have written these. What is no text is left out, or the alert would fail and stay due for ever.
const Text = v.fallback(v.string(), '');
const Name = v.pipe(Text, v.transform<string, string>(mailName));
const Wording = v.object({ messageUserName: Name, senderName: Name, comment: Text, context: Text });
type Wording = v.InferOutput<typeof Wording>;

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

    const isReminder = renewReminder(backend, uid, user, id);
    const isMail = notification.channel !== 'mobile';
    if (isReminder && isMail && isRemindedByPush(user)) return;

    const wording = v.parse(Wording, notification);
    const isSent = isMail ? mail(backend, uid, user, wording) : push(backend, user, wording);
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

function push(backend: Backend, user: Plain<UserRecord>, { senderName, comment, context }: Wording) {
  if (user.mobileNotifications === 'inactive' || user.mobileNotifications === 'never') return false;
  const browserToken = user.mobilePWAPushNotificationAllowed ? user.mobilePWAToken : undefined;
  const tokens = [user.mobileDeviceToken, browserToken].filter(isPushToken);
  for (const token of new Set(tokens)) {
    const words = isCopied(backend, token)
      ? { title: 'Velmo', body: 'There is a message for you.' }
      : { title: comment || senderName || 'Velmo', body: context };
    backend.sendPush({ token, ...words });
  }
  return tokens.length > 0;
}

/**
 * A device serves one person. But a coach can read a client's token and put it into a record of his own, so that she
 * gets his words as the service's, also after she has left him.
 */
function isCopied(backend: Backend, token: string) {
  const holders = ['mobileDeviceToken', 'mobilePWAToken'].flatMap((field) =>
    backend.query('users', { where: [[field, '==', token]] }),
  );
  return new Set(holders.map(({ id }) => id)).size > 1;
}

function mail(backend: Backend, uid: string, user: Plain<UserRecord>, wording: Wording) {
  if (user.emailNotifications === 'never') return false;
  const { messageUserName, senderName, comment, context } = wording;
  return mailTo(
    backend,
    { uid },
    {
      subject: `A message from ${senderName || 'Velmo'}`,
      text: [`Hi ${messageUserName || 'there'},`, comment, context].filter(Boolean).join('\n\n'),
      links: [
        { label: 'Open Velmo', url: backend.appUrl },
        { label: 'Unsubscribe', url: unsubscribeLink(backend, uid) },
      ],
    },
  );
}
