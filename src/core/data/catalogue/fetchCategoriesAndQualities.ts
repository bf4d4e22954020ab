import type { FirebaseGateway } from '../gateway/createGateway';
import { type Filter, getAll, type Query, queryAny, type WithId, where } from '../gateway/database';
import { portionsOf } from '../gateway/fitList';
import type { ModuleRecord } from '../records/catalogue';
import type { CatalogueRequest } from './catalogueRequest';
import type { CatalogueLists, ProgramEntry } from './entries';
import { groupQualities } from './groupQualities';
import { PUBLIC_EDITION } from './publicEdition';
import { sortCategories } from './sortCategories';

interface Options {
  /** What they hold stays visible while it is active. */
  earlier?: CatalogueLists;
  /** Gets the lists one answer earlier, without the modules that an edition has filed in a program of another. */
  showFirst?(lists: CatalogueLists): void;
}

/**
 * Asks the server for a person's programs and modules, and for none that would be dropped: anybody can found an
 * edition, and a thousand of them must not slow anybody's start.
 */
export async function fetchCategoriesAndQualities(
  gateway: FirebaseGateway,
  request: CatalogueRequest,
  { earlier = { leadershipCategories: [], leadershipQualities: [] }, showFirst }: Options = {},
): Promise<CatalogueLists> {
  const { currentProgram, currentModule, additionalModules } = request;
  const editions = [...new Set([...request.programs, PUBLIC_EDITION])];
  const isForeign = ({ program }: { program: string }) => !editions.includes(program);

  // What stays visible, but is in none of the editions. Modules are found with their programs, except for strays.
  const keptPrograms = valuesOf(earlier.leadershipCategories);
  const knownPrograms = [currentProgram, ...valuesOf(earlier.leadershipCategories.filter(isForeign))];
  const strays = earlier.leadershipQualities.filter(
    (module) => isForeign(module) && !keptPrograms.includes(module.category),
  );
  const ofEditions = each('program', editions);
  const shared = [where('public', '==', true), ...ofEditions];
  // Whoever has left the public edition gets only modules of the own editions and the base ones.
  const offersForeign = request.programs.includes(PUBLIC_EDITION);

  const [programs, modules] = await Promise.all([
    activeOnes(gateway.leadershipCategories(), [...shared, ...each('value', knownPrograms)]),
    activeOnes(
      gateway.leadershipQualities(),
      offersForeign
        ? [
            ...shared,
            ...each('category', knownPrograms),
            ...each('value', [currentModule, ...additionalModules, ...valuesOf(strays)]),
          ]
        : ofEditions,
    ),
  ]);

  const leadershipCategories = sortCategories(programs, request, keptPrograms);
  const listsWith = (found: WithId<ModuleRecord>[]): CatalogueLists => ({
    leadershipCategories,
    leadershipQualities: groupQualities(
      inOrder(found),
      request,
      valuesOf(leadershipCategories),
      valuesOf(earlier.leadershipQualities),
    ),
  });
  const first = listsWith(modules);
  if (!offersForeign) return first;

  showFirst?.(first);
  const unasked = leadershipCategories.filter(({ value }) => !knownPrograms.includes(value));
  const others = await filedByOthers(gateway, unasked, editions);
  return others.length > 0 ? listsWith([...modules, ...others]) : first;
}

/** The modules in these programs that the filters on editions have not found. */
async function filedByOthers(gateway: FirebaseGateway, programs: ProgramEntry[], editions: string[]) {
  const filedIn = (some: ProgramEntry[], ...filters: Filter[]) =>
    activeOnes(gateway.leadershipQualities(), each('category', valuesOf(some)), ...filters);
  const found = await Promise.all([
    filedIn(programs.filter(({ program }) => !editions.includes(program))),
    ...editions.map((edition) =>
      filedIn(
        programs.filter(({ program }) => program === edition),
        where('program', '!=', edition),
      ),
    ),
  ]);
  return found.flat();
}

const valuesOf = (entries: { value: string }[]) => entries.map(({ value }) => value);

const each = (field: string, values: (string | undefined)[]): Filter[] =>
  [...new Set(values)].flatMap((value) => (value ? where(field, '==', value) : []));

/** The active records that fit any of the filters. */
async function activeOnes<T>(records: Query<T>, any: Filter[], ...all: Filter[]): Promise<WithId<T>[]> {
  const found = await Promise.all(
    portionsOf(any).map((some) => getAll(queryAny(records, [where('active', '==', true), ...all], some))),
  );
  return [...new Map(found.flat().map((record) => [record.id, record])).values()];
}

/** By program, then by title. */
function inOrder(records: WithId<ModuleRecord>[]) {
  const place = ({ category = '', text = '', id }: WithId<ModuleRecord>) => [category, text, id].join('\0');
  return records.toSorted((a, b) => (place(a) < place(b) ? -1 : 1));
}
