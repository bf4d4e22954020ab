/*
 * Shows the contents that a feed's comments belong to. `CommentsFeed` turns the feed into queries,
 * and `Found` runs them, reduces the comments to content ids and hands those to `ContentTipsList`.
 * Ids from an earlier visit are cached, so that the list can stand before the queries have
 * answered.
 */
import Typography from '@mui/material/Typography';
import { useEffect, useMemo, useState } from 'react';
import { getCache, setCache } from '@/core/data/cache';
import type { Query } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQueryOnce } from '@/core/data/live/useQueryOnce';
import type { CommentRecord } from '@/core/data/records/contentEngagement';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { ContentTipsList } from '@/features/content/ContentTipsList';
import { type CommentFeed, cacheKeyOf, commentFeedQueries, contentIdsOf } from './commentFeeds';

const CACHE_MINUTES = 3600;
const COMMENTS_A_CARD = 5;

/** Contents that people talk about. It takes its feed once: for another, give it another key. */
export function CommentsFeed({ feed }: { feed: CommentFeed }) {
  const gateway = useGateway();
  const user = useSessionUser();
  // Built once and kept in state, so that `Found` gets the same queries on every render.
  const [comments] = useState(() => commentFeedQueries(gateway, user, feed));
  if (comments.length === 0) return <NothingYet />;
  // A feed with unread comments doesn't start from cached ids, which could lack the new ones. Its
  // result is still stored.
  return <Found comments={comments} cacheKey={cacheKeyOf(feed, user.uid)} usesCache={!feed.unread?.length} />;
}

function Found({
  comments,
  cacheKey,
  usesCache,
}: {
  comments: Query<CommentRecord>[];
  cacheKey: string;
  usesCache: boolean;
}) {
  // Read once on mounting, so the effect below can overwrite the entry without changing this
  // fallback.
  const [cached] = useState(() => (usesCache && getCache<string[]>(cacheKey).cacheData) || []);
  const { data, status, retry } = useQueryOnce(comments);
  const fresh = useMemo(() => contentIdsOf(data), [data]);
  useEffect(() => {
    // An empty result isn't stored. It also occurs before an answer is there, and would wipe the
    // ids of the last visit.
    if (fresh.length > 0) setCache(cacheKey, fresh, CACHE_MINUTES);
  }, [cacheKey, fresh]);

  // Ids go before status: with cached ones, a failed or empty answer still shows the list. The
  // failure, the empty text and the progress are reached only when both sources are empty.
  const ids = fresh.length > 0 ? fresh : cached;
  if (ids.length > 0)
    return (
      <ContentTipsList
        specialQuery="contentByIds"
        qualityFilter={ids}
        visualCommentsLimit={COMMENTS_A_CARD}
      />
    );
  if (status === 'failed') return <LoadFailure what="The comments" onRetry={retry} />;
  if (status === 'ready') return <NothingYet />;
  return <LoadingProgress type="LoadingPageAnimated" loadingText="loading replies to content" />;
}

function NothingYet() {
  return (
    <Typography color="textSecondary" align="center" sx={{ padding: 3 }}>
      Soon more comments of like-minded people will be available here. You can ask questions in the Learnings
      section as well.
    </Typography>
  );
}
