import { cutText } from '@/core/data/cutText';
import { isDocumentId } from '@/core/data/isDocumentId';
import { asText } from '@/core/data/storedText';
import { NO_NAME } from '@/core/data/user/names';
import type { Backend, Mail } from './Backend';

/**
 * One address and nothing else, which can also be the id of its entry in `accountEmails`. Mailers deliver as well to
 * " maya@example.com", "<maya@example.com>", lists, letters that look alike and "maya%example.com@example.com", some to
 * what "=?utf-8?q?maya=40example.com?=" encodes, and no account is found by any of these.
 */
export const isPlainAddress = (email: string): boolean =>
  /^[a-z0-9.#$&'*+=^_`{|}~-]+@([a-z0-9-]+\.)+[a-z][a-z0-9-]+$/i.test(email) && isDocumentId(email);

/** What makes a link or an address of words. Programs that find links in a text also take a Chinese dot for one. */
const SIGNS_OF_A_LINK = /:?\/{2,}|@|(?<=[^\s.])\.(?=\p{Cf}*\p{L}{2})|[。．｡](?=[a-z]{2})/giu;

/** In "203.0.113.5", which some mail programs make a link. Dates and most versions have fewer numbers. */
const FIRST_DOT_OF_AN_IP = /(?<=(?<![a-z\d]|\d\.)\d{1,3})\.(?=\d{1,3}\.\d{1,3}\.\d{1,3}(?!\.?\d))/gi;

/** The words stay, but nobody can follow them. */
export const withoutLinks = (text: string): string =>
  text.replace(SIGNS_OF_A_LINK, ' ').replace(FIRST_DOT_OF_AN_IP, ' ');

/** As much of somebody's words as may stand in a subject or a sentence. */
export const inOneLine = (text: unknown): string =>
  cutText(withoutLinks(asText(text).trim()).replace(/[\s\p{Cc}]+/gu, ' '), 100);

/** It stands before the line that says who writes. So it takes one short word of the name, without signs and numbers. */
export const greeting = (username: unknown): string =>
  `Hi ${asText(username).match(/\p{L}[\p{L}\p{M}'’-]{0,19}/u)?.[0] ?? NO_NAME},`;

/** A person, whose mail goes to the address that her own account signs in with, or the address of somebody invited. */
type Receiver = { uid: string } | { invited: string };

/**
 * The way of every mail in the service's name; tells whether it went out. Anybody can sign up with the address of another
 * and have his own words sent there. So they go without links until its holder has proven the address.
 */
export function mailTo(backend: Backend, receiver: Receiver, mail: Omit<Mail, 'to'>): boolean {
  const signIn =
    'invited' in receiver ? { email: receiver.invited, isProven: false } : backend.signInOf(receiver.uid);
  if (!signIn || !isPlainAddress(signIn.email)) return false;

  const text = signIn.isProven ? mail.text : withoutLinks(mail.text);
  backend.sendMail({ ...mail, subject: inOneLine(mail.subject), text, to: signIn.email });
  return true;
}
