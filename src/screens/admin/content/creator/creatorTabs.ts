/** Who gets which tab of the creator tool. */
import type { UserRecord } from '@/core/data/records/user';
import { hasRole, isStaff, ROLES } from '@/core/data/session/roles';
import { hasOwnBrand } from './ownCatalogue';

export const BRAND = 'Brand & App Settings';
export const PROGRAMS = 'Programs & Modules';
export const ARTICLES = 'Articles & Videos';
export const QUESTIONS = 'Bot Questions';
export const TRAINING = 'Add Question';

/** A remote coach is none. */
export const leadsEdition = (user: UserRecord) => isStaff(user) || hasRole(user, ROLES.COACHADMIN);

export function creatorTabs(user: UserRecord): string[] {
  if (!leadsEdition(user)) return [BRAND, PROGRAMS, ARTICLES];
  // An empty `adminPrograms` counts like a missing one: staff with `[]` get four tabs.
  return [BRAND, PROGRAMS, ARTICLES, QUESTIONS, ...(user.adminPrograms?.length ? [TRAINING] : [])];
}

/**
 * Only a coach admin without an own brand begins with the brand settings.
 */
export const startTab = (user: UserRecord) =>
  hasRole(user, ROLES.COACHADMIN) && !hasOwnBrand(user) ? BRAND : PROGRAMS;

/**
 * An own brand is enough whatever the role, so a remote coach whose `programCode` is among the
 * `adminPrograms` qualifies.
 */
export const getsWizard = (user: UserRecord) =>
  hasRole(user, ROLES.COACHADMIN, ROLES.TEAM) || hasOwnBrand(user);
