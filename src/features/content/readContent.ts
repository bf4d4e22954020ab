import { recordReader, text } from '@/core/data/records/recordReader';
import type { ContentItem } from './ContentItem';

/** For an article on its way to a screen: anybody can found an edition, and write its articles. */
export const readContent = recordReader<ContentItem>([
  [text, 'title', 'subtitle', 'text', 'source', 'sourceTitle'],
  [text, 'sourceUrl', 'amazonUrl', 'youtubeId', 's3Url'],
]);
