import { createHash } from 'node:crypto';
import { DEMO_PROJECT } from '@/core/demoProject';

/** The article that everybody finds under "Discuss". */
const COMMUNITY_ARTICLE = 'first-hour';

/** Like a generated id, since the app's random windows cut the order of ids, but the same at each start. */
export function contentId(name: string): string {
  if (name === COMMUNITY_ARTICLE) return DEMO_PROJECT.communityFallbackContentId;
  return createHash('sha256').update(name).digest('base64').replace(/[+/]/g, '').slice(0, 20);
}
