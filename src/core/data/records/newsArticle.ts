import type { Timestamp } from './Timestamp';
import type { Role } from './user';

/** newsArticles/{id}: news on the home screen. Any field may be missing. */
export interface NewsArticleRecord {
  title?: string;
  description?: string;
  /** The label of the button that opens `url`. */
  button?: string;
  url?: string;
  /** HTML. */
  text?: string;
  imageUrl?: string;
  active?: boolean;
  /** The audience. */
  roles?: Role[];
  /** Only sorts the staff's list. */
  targetRole?: Role;
  /** 1 and 2 move the article to the front. */
  position?: number;
  createdAt?: Timestamp;
  author?: string[] | string;
  program?: string;
}
