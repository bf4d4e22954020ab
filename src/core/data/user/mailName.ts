// People's names stand in the service's own mails and pushes, and must not be able to phish there. `firestore.rules`
// holds what devices write to the same bounds.
import { firstCharacters } from '../cutText';
import { asText } from '../storedText';

const LONGEST = 40;
const NOT_IN_A_NAME = /[^\p{L}\p{M}\p{N} .,'’&()-]/gu;
/** Phonetic, mathematical, full-width and other letters that pass for plain ones, or for a dot. */
const DISGUISES = /[\u1D00-\u1DBF\u2100-\u218F\uA4F8-\uA4FD\uFF01-\uFF5E\u{1D400}-\u{1D7FF}]/gu;
/** As in "example.org", but not in "J.R." or "Dr. Müller". */
const DOT_OF_A_LINK = /\.(?=[\p{L}\p{M}\p{N}]{2})/gu;
/** As people type it. */
const APOSTROPHE = /[‘`´]/g;
/** What a cut has left of a bracket, as of "Sam (they/them)". */
const OPEN_BRACKET = /\([^)]*$/;
/** The service's name, also with letters that look alike, digits, or signs and invisible marks in between. */
const SERVICE =
  /[v\u03BD\u0475][\p{M}.'’-]*[e3\u0435\u03B5][\p{M}.'’-]*[li1\u01C0\u0456\u04CF\u03B9][\p{M}.'’-]*[m\u043C\u03BC][\p{M}.'’-]*[o0\u043E\u03BF]/iu;

/** As much of a name as may stand there: one line of 40 characters, without an address or a link. */
export function mailName(name: string | undefined): string {
  const [shown = ''] = asText(name).replace(APOSTROPHE, '’').normalize('NFKC').split(/[/@]/);
  const plain = [NOT_IN_A_NAME, DISGUISES, DOT_OF_A_LINK].reduce(
    (text, sign) => text.replace(sign, ' '),
    shown,
  );
  const line = firstCharacters(plain.replace(/ +/g, ' ').trim(), LONGEST);
  return line.replace(OPEN_BRACKET, '').trim();
}

/** An accent is taken for one of the marks in between. */
export const posesAsService = (name: string): boolean => SERVICE.test(name.normalize('NFD'));
