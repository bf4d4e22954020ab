import type { CatalogueLists, ProgramEntry } from '@/core/data/catalogue/entries';
import { lookupValueField } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { Person } from '@/core/data/records/user';
import { hasRole } from '@/core/data/session/roles';
import { listOptions, type Option } from '@/features/editors/options';
import { isManager } from '../teams/coachTeams';

const STANDARD = { value: PUBLIC_EDITION, text: 'Standard Programs of Velmo' };

/** The pools that a coach can hand out, each named after its first program. */
export function poolOptions(programs: ProgramEntry[], ownPools: string[] = []): Option<string>[] {
  if (programs.length === 0 && ownPools.length > 0) {
    return listOptions([...(ownPools.includes(PUBLIC_EDITION) ? [STANDARD] : []), ...ownPools]);
  }
  const own = programs.filter(({ program }) => ownPools.includes(program));
  return listOptions([STANDARD, ...own.map(({ program, text }) => ({ value: program, text }))]);
}

/** What a module's editor offers to somebody with these pools. */
export function moduleChoices(
  { leadershipCategories, leadershipQualities }: CatalogueLists,
  pools: string[] = [],
) {
  const isOpen = ({ active, program }: { active: boolean; program: string }) =>
    active && pools.includes(program);

  return {
    leadershipCategories,
    leadershipQualities,
    selectOptionsFilter: leadershipCategories.filter(isOpen).map(({ value, text, program }) => ({
      value,
      text: `(${program === PUBLIC_EDITION ? 'Velmo' : 'Premium'}) ${text}`,
    })),
    selectOptions: leadershipQualities.filter(isOpen).map(({ value, text, category }) => ({
      value,
      text: `(${lookupValueField(leadershipCategories, category)}) ${text}`,
    })),
  };
}

/** The program goes into the same write as its module. */
export const withProgram = ({ category }: { category?: string }) =>
  category ? { currentCategory: category } : undefined;

export const maySetPools = (coach: Person, client: Person) =>
  hasRole(coach, 'ADMIN') || coach.uid === client.uid || !isManager(client);
