import { type DocumentReference, type Listener, refEqual, watch } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useLive } from '@/core/data/live/useLive';
import type { ContentEngagementRecord } from '@/core/data/records/contentEngagement';
import { useSessionUser } from '@/core/data/session/useSessionUser';

interface Seen {
  record?: ContentEngagementRecord;
  /** The server has spoken: what the record lacks is missing for sure. */
  confirmed: boolean;
}

// Not `useDocument`, whose listeners linger: a person scrolls past hundreds of cards in a minute.
const OWN_RECORD = {
  none: { confirmed: false },
  isEmpty: ({ record }: Seen) => !record,
  isSame: refEqual<ContentEngagementRecord, ContentEngagementRecord>,
  follow: (
    ref: DocumentReference<ContentEngagementRecord>,
    next: Listener<Seen>,
    fail: (error: Error) => void,
  ) => watch(ref, (record, confirmed) => next({ record, confirmed }, confirmed), fail),
};

const NOTHING_YET: ContentEngagementRecord = {};

/** What the signed-in person has done with a content, live. */
export function useEngagement(contentId: string | undefined) {
  const gateway = useGateway();
  const { uid, contentBookmarked = [] } = useSessionUser();
  const { data, status, retry } = useLive<DocumentReference<ContentEngagementRecord>, Seen>(
    contentId ? gateway.contentBookmark(contentId, uid) : undefined,
    OWN_RECORD,
  );
  const { record = NOTHING_YET, confirmed } = data;
  // A tap before the record has arrived must not count a bookmark again.
  const isBookmarked = record.bookmark ?? (status !== 'ready' && contentBookmarked.includes(contentId ?? ''));
  return { record, confirmed, isBookmarked, status, retry };
}

export type Engagement = ReturnType<typeof useEngagement>;
