import { useMemo, useState } from 'react';
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { moduleEntry, programEntry } from '@/core/data/catalogue/readEntries';
import { orderBy, query, where } from '@/core/data/gateway/database';
import { fitList } from '@/core/data/gateway/fitList';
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
  const editions = fitList(adminPrograms ?? []);
  const isCreator = editions.length > 0;
  const programRows = useQuery(
    isCreator ? query(gateway.leadershipCategories(), where('program', 'in', editions)) : undefined,
  );
  const moduleRows = useQuery(
    isCreator
      ? query(
          gateway.leadershipQualities(),
          where('program', 'in', [...new Set([...editions, PUBLIC_EDITION])]),
          orderBy('category'),
        )
      : undefined,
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

  return { ...lists, ...together(isCreator ? [programRows, moduleRows] : []) };
}

/** The ids in the order in which they first came. */
function useArrivals(ids: string[]) {
  const [arrivals, setArrivals] = useState(ids);
  const fresh = ids.filter((id) => !arrivals.includes(id));
  if (fresh.length > 0) setArrivals([...arrivals, ...fresh]);
  return arrivals;
}
