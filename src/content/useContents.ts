/*
 * Turns a search into a live list of the contents that the session user may see.
 */
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import type { Live } from '@/core/data/useLive';
import { useQuery } from '@/core/data/useQuery';
import { type ContentItem, type ContentSearch, contentQuery, selectContents } from './contentSearch';

export function useContents(search: ContentSearch): Live<ContentItem[]> {
  const user = useSessionUser();
  const query = contentQuery(useGateway(), search);
  const { data, status, retry } = useQuery(query);
  // Without a query nothing will ever arrive, so the empty list counts as ready instead of loading
  // forever.
  return { data: selectContents(data, search, user), status: query ? status : 'ready', retry };
}
