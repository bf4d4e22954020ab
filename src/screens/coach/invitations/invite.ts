import dayjs from 'dayjs';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { add, get, serverTimestamp } from '@/core/data/gateway/database';
import type { Person } from '@/core/data/records/user';
import type { ListedUser } from './readUserList';

export interface Invitee extends ListedUser {
  /** When the mail is to go out. Missing where the coach has chosen no usable time. */
  at: Date | undefined;
}

export interface Outcome {
  email: string;
  status: string;
  isInvited: boolean;
  /** An address that has an account is both invited and a problem. */
  isProblem: boolean;
}

/** No group is optional and repeated at once, so no text can make it hang. */
const ADDRESS = /^\w+(?:[.-]\w+)*@\w+(?:[.-]\w+)*\.\w{2,10}$/;
const LATEST_IN_DAYS = 15;

/** The form's first date and time. They are past, so the mail goes out at once. */
export const preparedTime = (now: Date) => ({
  date: dayjs(now).subtract(24, 'hour').toISOString().slice(0, 10),
  time: '13:30',
});

/** The instant of the form's fields in the device's time, unless it is too far ahead. */
export function chosenTime({ date, time }: { date: string; time: string }, now: Date): Date | undefined {
  const instant = new Date(`${date}T${time}`);
  return instant <= dayjs(now).add(LATEST_IN_DAYS, 'day').toDate() ? instant : undefined;
}

/** A list's mails go out a minute apart. */
export const spacedOut = (users: ListedUser[], now: Date): Invitee[] =>
  users.map((user, index) => ({ ...user, at: dayjs(now).add(index, 'minute').toDate() }));

/** Checks one person and stores the invitation. Never fails: the outcome tells how it went. */
export async function invite(gateway: FirebaseGateway, coach: Person, invitee: Invitee): Promise<Outcome> {
  const { code, at } = invitee;
  const name = invitee.name.trim();
  const email = invitee.email.trim().toLowerCase();
  const problem = (status: string) => ({ email, status, isInvited: false, isProblem: true });

  if (!ADDRESS.test(email)) return problem(`Please make sure the email format is correct: ${email}`);
  if (!at) return problem('Please choose a valid date within the next 2 weeks!');
  if (name.length < 2 || !code) {
    return problem('Please assign a sign-up coach-code and ensure the username is not too short!');
  }

  try {
    const newId = (await get(gateway.accountEmail(email)))?.userId;
    await add(gateway.invitedUsers(), {
      creatorId: coach.uid,
      creatorEmail: coach.email,
      creatorUsername: coach.username,
      code,
      email,
      username: name,
      newId,
      timezone: coach.timezone || 'UTC',
      scheduledAt: new Date(at.getTime() + 1000),
      createdAt: serverTimestamp(),
    });
    const status = newId
      ? `${email} is already in use! The user will get an Email with the request to add the Coach-Code (${code}) !\nNew user informed to join the team for: ${email} !`
      : `Congratulations! New user/coachee was created for: ${email} !`;
    return { email, status, isInvited: true, isProblem: Boolean(newId) };
  } catch (error) {
    console.error(error);
    return problem(`The invitation could not be saved for: ${email} !`);
  }
}
