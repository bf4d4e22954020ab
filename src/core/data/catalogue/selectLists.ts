import type { CatalogueLists } from './entries';
import { lookupValueField } from './lookups';
import { PUBLIC_EDITION } from './publicEdition';

/** The catalogue as the options of select controls. */
export function selectLists({
  leadershipCategories: programs,
  leadershipQualities: modules,
}: CatalogueLists) {
  return {
    leadershipCategoriesValues: programs.map(({ value }) => value),
    leadershipCategoriesText: programs.map(
      ({ program, text }) => `(${program === PUBLIC_EDITION ? 'Velmo' : 'Premium'}) ${text}`,
    ),
    leadershipQualitiesValues: modules.map(({ value }) => value),
    leadershipQualitiesText: modules.map(
      ({ category, text }) => `(${lookupValueField(programs, category)}) ${text}`,
    ),
  };
}
