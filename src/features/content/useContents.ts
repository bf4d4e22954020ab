import { useGateway } from '@/core/data/gateway/GatewayContext';
import { type Live, useLive } from '@/core/data/live/useLive';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { type ContentItem, type ContentSearch, contentQuery, selectContents } from './contentSearch';
import { followContents, type NamedContents } from './followContents';

const BY_IDS = {
  none: [],
  isEmpty: (items: ContentItem[]) => items.length === 0,
  isSame: (a: NamedContents, b: NamedContents) => a.ids.join('/') === b.ids.join('/'),
  follow: followContents,
};

/** The contents with these ids, or those that a search finds. */
export function useContents(wanted: { ids: string[] } | ContentSearch): Live<ContentItem[]> {
  const user = useSessionUser();
  const gateway = useGateway();
  const named = useLive('ids' in wanted ? { gateway, ids: wanted.ids } : undefined, BY_IDS);
  const query = 'ids' in wanted ? undefined : contentQuery(gateway, wanted);
  const { data, status, retry } = useQuery(query);
  if ('ids' in wanted) return named;
  return { data: selectContents(data, wanted, user), status: query ? status : 'ready', retry };
}
