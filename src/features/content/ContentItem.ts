import type { WithId } from '@/core/data/gateway/database';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { ContentRecord } from '@/core/data/records/content';
import { textsIn } from '@/core/data/storedValues';

export interface ContentItem extends WithId<ContentRecord> {
  /** The module by which a list found it. */
  leadershipQualitySearchTerm?: string;
}

/** A content of the library, or a dialogue's copy of one, which names it by `contentId` or, if old, not at all. */
export type ContentOrCopy = Partial<ContentItem> & { contentId?: string };

export const idOf = ({ contentId, id }: ContentOrCopy) => [contentId, id].find(isDocumentId);

/** Where an item opens: at its top, its comments or its text. */
export type OpenKind = 'content' | 'comment' | 'read';
export type OpenItem = (item: ContentItem, kind?: OpenKind) => void;

export const isQuote = ({ category }: ContentRecord) => category === 'quotes';

export function mediaOf({ youtubeId, mediaType, s3Url }: ContentRecord) {
  return {
    youtube: Boolean(youtubeId),
    video: mediaType === 'video' && Boolean(s3Url),
    audio: mediaType === 'audio' && Boolean(s3Url),
  };
}

/** "3 min read". A short text has none. */
export const readingTime = ({ textWordCount: words = 0 }: ContentRecord) =>
  words > 90 ? `${Math.round((words * 6) / 1000)} min read` : undefined;

/** Actions and ideas count only once they are approved. */
export const actionsOf = ({ validated, actions }: ContentRecord) => (validated ? textsIn(actions) : []);
export const ideasOf = ({ validated, explanation }: ContentRecord) => (validated ? textsIn(explanation) : []);
