import type { Timestamp } from './Timestamp';

interface Badge {
  /** The chain, "_" and the target: "total_points_25", "leadership_category_balance_100". */
  name: string;
  title: string;
  description: string;
  /** A badge without a picture is never shown. */
  iconUrl: string;
  /** Where in the statistics its points are kept: "total", "leadership_category" or "type". */
  category: string;
  /** "total", the value of a program, "xp_content" or "xp_social". */
  family: string;
  /** The points at which it is reached. */
  target: number;
  /** The badge before it in its chain. */
  parent: string;
  active: boolean;
  createdAt: Timestamp;
}

/** badges/{id}: what can be earned, as staff define it. Only a copy is sure to have its `name` as id. */
export interface BadgeRecord extends Partial<Badge> {
  /** "default" or the code of an edition. */
  program?: string;
  /** The first entry repeats the target. */
  requirements?: { value?: number }[];
  author?: string[];
}

/** users/{uid}/badges/{name}: a badge that the back end has opened for a person. A chain has one open at a time. */
export interface UserBadgeRecord extends Partial<Badge> {
  /** Repeats the document id, in some records wrongly. */
  id?: string;
  completed?: boolean;
}
