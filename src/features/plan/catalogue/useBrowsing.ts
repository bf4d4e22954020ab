import { useEffect, useEffectEvent, useState } from 'react';
import { useBrand } from '@/core/data/brand/useBrand';
import type { ProgramEntry } from '@/core/data/catalogue/entries';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import type { UserRecord } from '@/core/data/records/user';
import { useScreenView } from '@/core/platform/useScreenView';
import type { Browsing } from './shelves';

/** The catalogue for somebody who has just opened it: fresh from the server, but in the order first shown. */
export function useBrowsing(user: UserRecord): Browsing {
  const { leadershipCategories, leadershipQualities, refresh } = useCatalogue();

  useScreenView('PagePrograms');
  const begin = useEffectEvent(() => void refresh());
  useEffect(() => begin(), []);

  return {
    user,
    brand: useBrand(),
    leadershipCategories: useSteadyOrder(leadershipCategories),
    leadershipQualities,
  };
}

/** Each load shuffles the programs, which must not happen under the finger. New ones join at the end. */
function useSteadyOrder(programs: ProgramEntry[]): ProgramEntry[] {
  const [order, setOrder] = useState<string[]>([]);
  const unseen = programs.map(({ cid }) => cid).filter((cid) => !order.includes(cid));
  if (unseen.length > 0) setOrder([...order, ...unseen]);
  return programs.toSorted((a, b) => order.indexOf(a.cid) - order.indexOf(b.cid));
}
