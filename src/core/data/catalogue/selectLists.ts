import type { CatalogueLists } from './entries';
import { lookupValueField } from './lookups';
import { PUBLIC_EDITION } from './publicEdition';

/** The catalogue as the options of select controls. */
export function selectLists({
  leadershipCategories: programs,
  leadershipQualities: modules,
}: CatalogueLists) {
  return {
    programOptions: programs.map(({ value, program, text }) => ({
      value,
      text: `(${program === PUBLIC_EDITION ? 'Velmo' : 'Premium'}) ${text}`,
    })),
    moduleOptions: modules.map(({ value, category, text }) => ({
      value,
      text: `(${lookupValueField(programs, category)}) ${text}`,
    })),
  };
}
