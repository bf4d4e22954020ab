import type { CatalogueLists, ProgramEntry } from '@/core/data/catalogue/entries';
import { findByValue, lookupValueField } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { Person, UserRecord } from '@/core/data/records/user';
import { hasRole } from '@/core/data/session/roles';
import { planModules } from '@/core/data/user/planFields';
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

/** Stands for what its creator has switched off, since a coach can no longer read its name. */
export const UNREADABLE = 'Not available';

/** What the editors of a client's modules offer: those in his pools, and what his plan holds already. */
export function moduleChoices(
  { leadershipCategories, leadershipQualities }: CatalogueLists,
  client: UserRecord,
) {
  const { programs: pools = [], currentCategory: category } = client;
  const unreadable = planModules(client)
    .filter((value) => !findByValue(leadershipQualities, value))
    .map((value) => ({ value, text: UNREADABLE, category }));
  const isOpen = ({ active, program }: { active: boolean; program: string }) =>
    active && pools.includes(program);

  return {
    leadershipCategories,
    leadershipQualities: [...leadershipQualities, ...unreadable],
    selectOptionsFilter: leadershipCategories.filter(isOpen).map(({ value, text, program }) => ({
      value,
      text: `(${program === PUBLIC_EDITION ? 'Velmo' : 'Premium'}) ${text}`,
    })),
    selectOptions: [
      ...unreadable,
      ...leadershipQualities.filter(isOpen).map(({ value, text, category }) => ({
        value,
        text: `(${lookupValueField(leadershipCategories, category)}) ${text}`,
      })),
    ],
  };
}

/** The program goes into the same write as its module. */
export const withProgram = ({ category }: { category?: string }) =>
  category ? { currentCategory: category } : undefined;

export const maySetPools = (coach: Person, client: Person) =>
  hasRole(coach, 'ADMIN') || coach.uid === client.uid || !isManager(client);
