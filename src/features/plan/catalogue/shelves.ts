/** What the catalogue offers to whom. */

import { catalogueRequest } from '@/core/data/catalogue/catalogueRequest';
import type { CatalogueLists, ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { DefaultSet } from '@/core/data/records/signupCode';
import type { UserRecord } from '@/core/data/records/user';
import { suitsLifeStage } from '@/core/data/user/lifeStages';

/** The catalogue, and who is looking at it. */
export interface Browsing extends CatalogueLists {
  /**
   * Read here for the editions, the current program, the wish to hide public content and, in
   * `relatedPrograms`, the life stage.
   */
  user: UserRecord;
  brand: DefaultSet;
}

/** A standard program with what is listed under it. */
interface Shelf {
  /**
   * Holds a public program's own entry; its `value` is what the entries listed under it refer to.
   */
  mother: ProgramEntry;
  programs: ProgramEntry[];
  modules: ModuleEntry[];
}

/**
 * Takes the editions from the catalogue request, so the checks here go by the same list as that
 * request.
 */
const editionsOf = (user: UserRecord) => catalogueRequest(user).programs;

export const hasPublicEdition = (user: UserRecord) => editionsOf(user).includes(PUBLIC_EDITION);

/**
 * A brand without a list, or with an empty one, sets no limit and so offers the public edition.
 * Once the list names editions, the public one must be among them.
 */
const brandOffersPublic = ({ programMinPrograms: editions = [] }: DefaultSet) =>
  editions.length === 0 || editions.includes(PUBLIC_EDITION);

/** The programs of the person's own editions; of the public ones only the current. */
export const myPrograms = ({ user, leadershipCategories }: Browsing): ProgramEntry[] =>
  leadershipCategories.filter(
    ({ program, active, value }) =>
      active &&
      editionsOf(user).includes(program) &&
      (program !== PUBLIC_EDITION || value === user.currentCategory),
  );

/**
 * Any one of three reasons leaves no shelves at all: the person lacks the public edition, has it
 * hidden, or the brand does not offer it.
 */
export function publicShelves({ user, brand, leadershipCategories, leadershipQualities }: Browsing): Shelf[] {
  // Hiding needs a second edition to take effect. With the public edition as the only one, the
  // wish is ignored, since the catalogue would otherwise have nothing left to offer.
  const isHidden = user.hidePublicContent && editionsOf(user).length > 1;
  if (!hasPublicEdition(user) || isHidden || !brandOffersPublic(brand)) return [];

  const publicPrograms = leadershipCategories.filter(
    ({ program, active }) => active && program === PUBLIC_EDITION,
  );
  // Every public program is tried as a mother, also one that is itself listed under another. Those
  // with nothing under them drop out in the last filter.
  return publicPrograms
    .map((mother) => {
      const listed = publicPrograms.filter(
        (program) => program.public && program.motherCategory === mother.value,
      );
      // Free programs come first in reversed catalogue order, premium ones last in their given
      // order: free A, premium B, free C, premium D becomes C, A, B, D. `filter` makes a new
      // array, so `reverse` leaves the catalogue's own order alone.
      return {
        mother,
        programs: [
          ...listed.filter(({ premium }) => !premium).reverse(),
          ...listed.filter(({ premium }) => premium),
        ],
        modules: leadershipQualities.filter(
          ({ active, asCategory, category }) => active && asCategory && category === mother.value,
        ),
      };
    })
    .filter(({ programs, modules }) => programs.length + modules.length > 0);
}

/** The premium programs beside or under this one, of any edition. */
export function relatedPrograms(
  { user, brand, leadershipCategories }: Browsing,
  shown: ProgramEntry,
): ProgramEntry[] {
  // The position counts here, not mere membership: a person whose first edition is another one
  // gets no related programs, even if the public edition follows later in the list.
  if (editionsOf(user)[0] !== PUBLIC_EDITION || !brandOffersPublic(brand)) return [];
  // For a program under M this is M, which finds its siblings. A program without a mother stands
  // in itself, which finds the programs under it.
  const mother = shown.motherCategory || shown.value;
  return leadershipCategories.filter(
    (program) =>
      program.value !== shown.value &&
      program.motherCategory === mother &&
      program.active &&
      program.public &&
      program.premium &&
      (editionsOf(user).includes(program.program) || suitsLifeStage(program, user)),
  );
}

/** Whether the person may give the program's edition back. */
export function isRemovable(
  { user, brand, leadershipCategories }: Browsing,
  { program: edition }: ProgramEntry,
): boolean {
  // An edition can go if it is not needed, the person has it and at least one other remains. With
  // editions [PUBLIC_EDITION, 'a'], 'a' is removable unless the current program belongs to it or
  // the brand lists it; the public edition never is.
  const editions = editionsOf(user);
  const isNeeded =
    edition === PUBLIC_EDITION ||
    leadershipCategories.some(
      ({ program, value }) => program === edition && value === user.currentCategory,
    ) ||
    brand.programMinPrograms?.includes(edition);
  return !isNeeded && editions.length > 1 && editions.includes(edition);
}
