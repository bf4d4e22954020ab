/*
 * Two cards of content for a session, both drawn by TipsCard with a different query. One shows the
 * tips picked for the current dialogue, the other a random quote that fits the user's leadership
 * quality.
 */
import { TipsCard } from '@/features/content/TipsCard';
import { useChatState } from '../screen/ChatContext';

export function GeneralTips() {
  const tips = useChatState(({ dialogue }) => dialogue?.contentSelection);
  // A selection of one entry is not shown at all.
  if (!tips || tips.length < 2) return null;
  // Entries without a contentId drop out here, after the length was checked, so the list can be
  // shorter than the selection.
  const ids = tips.flatMap(({ contentId }) => contentId ?? []);
  return (
    <TipsCard
      titleOfGroup="General Tips"
      specialQuery="contentByIds"
      qualityFilter={ids}
      visualLimit={5}
      swipe
      hasHelp
    />
  );
}

export function QuoteOfTheDay() {
  const user = useChatState((state) => state.user);
  return (
    <TipsCard
      titleOfGroup="Quote of the Day"
      specialQuery="randomQuotes"
      qualityFilter={user.todaysLeadershipQuality || user.currentLeadershipQuality || ''}
      visualLimit={1}
      raised
      showDisclaimer={false}
      allQualitiesLoaded={user.contentUnliked}
    />
  );
}
