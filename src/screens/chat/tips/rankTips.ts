/*
 * Turns the rows read for a search into at most five tips. Rows are made unique, fitted to the
 * person and filtered, then sorted by a rank from 1, the best, to 6. When the search recommends,
 * the close matches that have a summary are handed back alone; if there are none, the whole
 * selection goes to `found`.
 */
import type { UserRecord } from '@/core/data/records/user';
import { suitsLifeStage } from '@/core/data/user/lifeStages';
import { pickOne, shuffled } from '@/core/platform/chance';
import type { ContentItem } from '@/features/content/ContentItem';
import { personalizeContentQuality } from '@/features/content/personalizeContentQuality';
import type { TipSearch } from './tipSearch';

const MOST_TIPS = 5;
const WORST_RANK_TO_RECOMMEND = 4;

interface RecommendedTip extends ContentItem {
  /** One of its key conclusions. */
  summary: string;
}

export interface Tips {
  /** The best for the question in play. Empty while there are recommended ones. */
  found: ContentItem[];
  /** Good enough to stand in the conversation. */
  recommended: RecommendedTip[];
}

/** The five best of the rows. Among tips of one rank chance decides. */
export function rankTips(rows: ContentItem[], search: TipSearch, user: UserRecord): Tips {
  // `readTips` joins the hits of two tags, so a tip with both arrives twice. The Map keeps one row
  // for each id.
  const offered = [...new Map(rows.map((row) => [row.id, row])).values()]
    .map((row) => personalizeContentQuality(row, user))
    .filter((tip) => tip.leadership_quality?.length && suitsLifeStage(tip, user));
  const rank = (tip: ContentItem) => rankOf(tip, search, user);
  // The sort is stable, so the shuffled order survives among equal ranks.
  const found = shuffled(offered)
    .sort((a, b) => rank(a) - rank(b))
    .slice(0, MOST_TIPS);

  const best = search.recommends ? found.filter((tip) => rank(tip) <= WORST_RANK_TO_RECOMMEND) : [];
  const recommended = summarize(best);
  return { found: recommended.length > 0 ? [] : found, recommended };
}

function rankOf(tip: ContentItem, { tags, modules }: TipSearch, user: UserRecord) {
  const { leadership_quality: ownModules = [], intentSearchTags: ownTags = [] } = tip;
  const sharedModules = ownModules.filter((module) => modules.includes(module)).length;
  const sharedTags = tags.filter((tag) => ownTags.includes(tag)).length;
  // A single tag is no lead tag: ['work', 'phone'] gives 'phone', ['work'] gives none.
  const leadTag = (tags.length > 1 && tags.at(-1)) || '';
  const hasLeadTag = leadTag.length > 1 && ownTags.includes(leadTag);

  if (hasLeadTag && ownModules.includes(user.currentLeadershipQuality ?? '')) return 1;
  if (hasLeadTag || (sharedTags >= 3 && sharedModules >= 1)) return 2;
  if (sharedTags >= 2) return 3;
  if (sharedModules >= 2) return 4;
  return sharedModules >= 1 ? 5 : 6;
}

function summarize(tips: ContentItem[]): RecommendedTip[] {
  // Tips arrive best first, so the better of two with the same title stays. One without a summary
  // does not occupy its title.
  const byTitle = new Map<string | undefined, RecommendedTip>();
  for (const tip of tips) {
    const summary = pickOne(tip.explanation ?? []);
    if (summary && !byTitle.has(tip.title)) byTitle.set(tip.title, { ...tip, summary });
  }
  return [...byTitle.values()];
}
