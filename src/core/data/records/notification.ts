import type { Timestamp } from './Timestamp';

export type NotificationChannel = 'mobile' | 'email';

/** users/{uid}/notificationsScheduled/{id}. The back end delivers it when due and moves it to the sent ones. */
export interface ScheduledNotificationRecord {
  createdAt: Timestamp;
  channel: NotificationChannel;
  /** Whether the back end may choose a better time. */
  movable: boolean;
  prio: number;
  scheduledAt: Timestamp;
  /** Names the mail template. */
  emailsId: string;
  /** "open" until it is delivered. */
  status: string;
  /** The receiver. */
  userId: string;
  comment: string;
  /** The receiver's first name. */
  messageUserName: string;
  senderName: string;
  /** The writer's uid, as the rules see to. Missing where the receiver or the service writes. */
  senderId?: string;
  context: string;
  /** The support conversation that entitles the sender to alert somebody else. */
  dialogueId?: string;
}

/** users/{sender}/alertsSent/{receiver}. Ten alerts pass freely, then one in ten minutes. */
export interface AlertCountRecord {
  count: number;
  sentAt: Timestamp;
  /** The alert that was counted last. */
  notificationId: string;
}
