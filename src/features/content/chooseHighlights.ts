import type { UserRecord } from '@/core/data/records/user';
import { shuffled } from '@/core/platform/chance';

const anyFour = (ids: string[]) => shuffled([...new Set(ids)]).slice(-4);

/** Up to five contents for a person: those promoted today, else some that the person has met before. */
export function chooseHighlights(promoted: string[], user: UserRecord) {
  const {
    contentBookmarked = [],
    contentRecommendations = [],
    contentLiked = [],
    contentLastNotification,
  } = user;
  let choice = { title: 'Daily Highlights', ids: promoted.toReversed() };
  if (promoted.length === 0 && contentBookmarked.length > 0)
    choice = { title: 'Bookmarks', ids: anyFour(contentBookmarked) };
  for (const more of [contentRecommendations, contentLiked]) {
    if (choice.ids.length <= 1) choice = { title: 'Daily Tips', ids: anyFour([...choice.ids, ...more]) };
  }
  if (contentLastNotification && !choice.ids.includes(contentLastNotification))
    choice = { title: 'Daily Tips', ids: [...choice.ids, contentLastNotification] };
  return choice;
}
