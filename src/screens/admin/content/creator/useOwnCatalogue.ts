import { useMemo, useState } from 'react';
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { moduleEntry, programEntry } from '@/core/data/catalogue/readEntries';
import { orderBy, type Query, query, where } from '@/core/data/gateway/database';
import { portionsOf } from '@/core/data/gateway/fitList';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { together } from '@/core/data/live/together';
import type { Status } from '@/core/data/live/useLive';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { administered } from '@/screens/admin/training/lines/editions';

export interface OwnCatalogue {
  /** The creator's own, active or not. One that has just been made comes first. */
  programs: ProgramEntry[];
  modules: ModuleEntry[];
  /** Everything in her editions, and the base modules: what keys must differ from, and modules derive from. */
  allPrograms: ProgramEntry[];
  allModules: ModuleEntry[];
  status: Status;
  retry(): void;
}

/** Live, unlike `useCatalogue`, which is cached and holds no drafts. */
export function useOwnCatalogue(): OwnCatalogue {
  const gateway = useGateway();
  const { adminPrograms } = useSessionUser();
  const editions = adminPrograms ?? [];
  const within = <T>(records: Query<T>, codes: string[]) =>
    portionsOf(codes).map((some) => query(records, where('program', 'in', some)));
  const programRows = useQuery(within(gateway.leadershipCategories(), editions));
  const moduleRows = useQuery(
    within(
      query(gateway.leadershipQualities(), orderBy('category')),
      editions.length > 0 ? [...new Set([...editions, PUBLIC_EDITION])] : [],
    ),
  );
  const arrivals = useArrivals(programRows.data.map(({ id }) => id));

  const lists = useMemo(() => {
    const allPrograms = programRows.data
      .map(programEntry)
      .sort((a, b) => arrivals.indexOf(b.cid) - arrivals.indexOf(a.cid));
    const allModules = moduleRows.data.map(moduleEntry);
    // The base modules are read for every creator, but are hers only with the base edition.
    const modules = allModules.filter(({ program }) => adminPrograms?.includes(program));
    return {
      allPrograms,
      allModules,
      ...administered({ adminPrograms }, { programs: allPrograms, modules }),
    };
  }, [programRows.data, moduleRows.data, arrivals, adminPrograms]);

  return { ...lists, ...together([programRows, moduleRows]) };
}

/** The ids in the order in which they first came. */
function useArrivals(ids: string[]) {
  const [arrivals, setArrivals] = useState(ids);
  const fresh = ids.filter((id) => !arrivals.includes(id));
  if (fresh.length > 0) setArrivals([...arrivals, ...fresh]);
  return arrivals;
}
