import type { CatalogueLists } from './entries';
import { lookupValueField } from './lookups';
import { PUBLIC_EDITION } from './publicEdition';

/** The catalogue as the options of select controls. */
export function selectLists({
  leadershipCategories: programs,
  leadershipQualities: modules,
}: CatalogueLists) {
  return {
    // Each load shuffles the programs, which would move them under the pointer in an open list.
    programOptions: programs
      .map(({ value, program, text }) => ({
        value,
        text: `(${program === PUBLIC_EDITION ? 'Velmo' : 'Premium'}) ${text}`,
      }))
      .sort((a, b) => a.text.localeCompare(b.text)),
    moduleOptions: modules.map(({ value, category, text }) => ({
      value,
      text: `(${lookupValueField(programs, category)}) ${text}`,
    })),
  };
}
