/*
 * Assigns a reader to each field of a content record and builds from them the function that turns
 * a raw record into a ContentItem. Lists, maps and nested objects are composed from the same small
 * readers, so their inner values are read by type as well.
 */
import type { ContentRecord } from '@/core/data/records/content';
import {
  flag,
  list,
  mapTo,
  number,
  only,
  type Readers,
  recordReader,
  text,
  time,
} from '@/core/data/records/recordReader';
import type { ContentItem } from './ContentItem';

/**
 * A new field of the record needs its reader here. The id and the search term are added below,
 * because the id comes from the document's name and the term from the quote search.
 */
export const CONTENT_READERS: Readers<ContentRecord> = {
  createdAt: time,
  updatedAt: time,
  author: list(text),
  status: text,

  program: text,
  leadership_category: text,
  leadership_quality: list(text),
  category: text,

  active: flag,
  public: flag,
  validated: flag,
  requirements: list(text),
  sentiment: text,
  unlockXP: number,
  promotion: only({ weekday: text }),
  isCourse: flag,
  isNonCommunity: flag,
  isGoalSetting: flag,
  isReviewable: flag,
  interactiveQuestions: list(only({ question: text, description: text })),

  title: text,
  subtitle: text,
  text,
  textWordCount: number,
  url: text,
  mediaType: text,
  s3Url: text,
  youtubeId: text,
  source: text,
  sourceTitle: text,
  sourceUrl: text,
  amazonUrl: text,
  resources: list(only({ type: text, url: text, text })),
  backgroundColor: text,
  topicTitle: text,

  actions: list(text),
  explanation: list(text),
  tags: list(text),

  utteranceClass: list(text),
  intentTags: mapTo(flag),
  intentSearchTags: list(text),
  intentCategory: mapTo(flag),
  analyzed: flag,
  analyzedDate: time,
  utteranceDescriptions: only({ utter: list(text), response: list(text) }),

  contentVotes: number,
  commentsCount: number,
};

/** For an article on its way to a screen: anybody can found an edition, and write its articles. */
export const readContent = recordReader<ContentItem>({
  id: text,
  ...CONTENT_READERS,
  leadershipQualitySearchTerm: text,
});
