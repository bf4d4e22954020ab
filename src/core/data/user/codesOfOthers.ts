import { isCode } from '../brand/storedSet';
import { type Changes, deleteField } from '../gateway/database';
import type { UserRecord } from '../records/user';
import { textsIn } from '../storedValues';
import { planModules } from './planFields';
import { foundedTeamsOf, OWN_CODES } from './teamsOf';

/** The keys of a creator's programs and modules begin with the code of her edition. */
const editionOf = (key = '') => key.match(/^([A-Z0-9]{7,})_/)?.[1];

/**
 * The codes of all who reach a person by her record. Coaches read what she does in their teams. Creators choose what she
 * is shown, what the bot asks and who answers her requests, by their brand, their editions and the modules of her plan.
 */
export function codesOfOthers(user: UserRecord): string[] {
  const { programs = [], programCode, currentCategory, todaysLeadershipQuality } = user;
  const plan = [currentCategory, todaysLeadershipQuality, ...planModules(user)].flatMap(
    (key) => editionOf(key) ?? [],
  );
  return textsIn(
    foundedTeamsOf(user),
    [programCode, ...programs].filter(isCode),
    plan.map((edition) => `#${edition}`),
  ).filter((code) => !OWN_CODES.includes(code));
}

/** They give the person rights over others, and nobody a right over her. */
const RIGHTS = ['ownedGroups', 'adminPrograms'];

/** The change after which nothing in a record names these codes, nor a program, module or article of their editions. */
export function withoutCodes(user: UserRecord, codes: string[]): Changes<UserRecord> {
  const names = codes.map((code) => code.slice(1));
  const isTheirs = (value: unknown) =>
    typeof value === 'string' &&
    (codes.includes(value) ||
      names.some((name) => value.startsWith(`${name}_`) || value.endsWith(`_${name}`)));
  return Object.fromEntries(
    Object.entries(user)
      .filter(([field]) => !RIGHTS.includes(field))
      .flatMap(([field, value]): [string, unknown][] => {
        if (isTheirs(value)) return [[field, deleteField()]];
        return Array.isArray(value) && value.some(isTheirs)
          ? [[field, value.filter((entry) => !isTheirs(entry))]]
          : [];
      }),
  );
}
