import type { NewsArticleRecord } from '@/core/data/records/newsArticle';

const isPinned = ({ position }: NewsArticleRecord) => typeof position === 'number' && position <= 2;

/** Pinned articles come first, the older one ahead; then the others as they came. */
export const orderNews = <Article extends NewsArticleRecord>(newestFirst: readonly Article[]): Article[] => [
  ...newestFirst.filter(isPinned).reverse(),
  ...newestFirst.filter((article) => !isPinned(article)),
];
