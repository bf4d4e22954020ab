import type { Deletion } from '@/core/data/session/followRecord';

/** What the sign-in page tells somebody whose account was deleted. */
export const FAREWELLS: Record<Deletion, string> = {
  closed: 'This account was deleted. You are welcome to sign up again.',
  removed: 'Your coach or our support has deleted your data. You can log in again and start anew.',
};
