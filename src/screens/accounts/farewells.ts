import type { Deletion } from '@/core/data/session/followRecord';

/** What the sign-in page tells somebody who can't go on here. */
export const FAREWELLS = {
  closed: 'This account was deleted. You are welcome to sign up again.',
  removed: 'Your coach or our support has deleted your data. You can log in again and start anew.',
  /** Follows the outcome of the deletion. */
  own: 'All the best to you. You are welcome back at any time.',
  ended:
    'You are signed out on this device. That happens when the password or the email address was changed, or the account was deleted. If you have changed something here without a connection, please look whether it was kept.',
} satisfies Record<Deletion, string> & Record<string, string>;
