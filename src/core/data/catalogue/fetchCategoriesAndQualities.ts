import type { FirebaseGateway } from '../gateway/createGateway';
import { getAll, orderBy, query, where } from '../gateway/database';
import type { CatalogueRequest } from './catalogueRequest';
import type { CatalogueLists } from './entries';
import { groupQualities } from './groupQualities';
import { PUBLIC_EDITION } from './publicEdition';
import { sortCategories } from './sortCategories';

const valuesOf = (entries: { value: string }[] = []) => entries.map(({ value }) => value);

/** Asks the server for a person's programs and modules. What `earlier` lists hold stays visible while it is active. */
export async function fetchCategoriesAndQualities(
  gateway: FirebaseGateway,
  request: CatalogueRequest,
  earlier?: CatalogueLists,
): Promise<CatalogueLists> {
  const active = where('active', '==', true);
  const [programs, modules] = await Promise.all([
    getAll(query(gateway.leadershipCategories(), active)),
    getAll(
      query(
        gateway.leadershipQualities(),
        active,
        ...ofEditions(request.programs),
        orderBy('category'),
        orderBy('text'),
      ),
    ),
  ]);
  const leadershipCategories = sortCategories(programs, request, valuesOf(earlier?.leadershipCategories));
  const leadershipQualities = groupQualities(
    modules,
    request,
    valuesOf(leadershipCategories),
    valuesOf(earlier?.leadershipQualities),
  );
  return { leadershipCategories, leadershipQualities };
}

/** The public catalogue offers modules of any edition. Otherwise the filter names at most ten editions. */
function ofEditions(editions: string[]) {
  if (editions.includes(PUBLIC_EDITION)) return [];
  const named = editions.length >= 10 ? editions.slice(0, 8) : editions;
  return [where('program', 'in', [...named, PUBLIC_EDITION])];
}
