/*
 * Picks contents for the day and shows them as a swipeable card. It queries the tips promoted for
 * the user's module and this weekday, lets chooseHighlights make the choice from their ids and the
 * user, and keeps that choice in its state.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { limit, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { featureUnlock } from '@/core/data/user/featureUnlock';
import { now } from '@/core/platform/clock';
import { chooseHighlights } from './chooseHighlights';
import { TipsCard } from './TipsCard';

const MOST_PROMOTED = 2;

/** A few contents for today. They are chosen once, and without any nothing is drawn. */
export function HighlightsCard({ linkToContent = true }: { linkToContent?: boolean }) {
  const gateway = useGateway();
  const user = useSessionUser();
  const [choice, setChoice] = useState<ReturnType<typeof chooseHighlights>>();
  const module = stripValueVariant(user.currentLeadershipQuality);
  // The weekday is compared in lower case, such as "monday". Once there is a choice the query is
  // dropped, so later changes to the promotions do not reshuffle the card.
  const promoted = useQuery(
    module && !choice
      ? query(
          gateway.contents(),
          where('active', '==', true),
          where('category', '==', 'tips'),
          where('leadership_quality', 'array-contains', module),
          where('promotion.weekday', '==', dayjs(now()).format('dddd').toLowerCase()),
          limit(MOST_PROMOTED),
        )
      : undefined,
  );
  // Sets the state while drawing, which React allows for a component's own state. The check for a
  // missing choice is what keeps this from looping.
  if (!choice && promoted.status === 'ready')
    setChoice(
      chooseHighlights(
        promoted.data.map(({ id }) => id),
        user,
      ),
    );
  if (!choice?.ids.length) return null;

  // The link needs both the host's consent and the unlocked feature; otherwise the help button
  // takes its place. The list draws at most nine of the ids.
  return (
    <TipsCard
      swipe
      specialQuery="contentByIds"
      qualityFilter={choice.ids}
      titleOfGroup={choice.title}
      linkToContent={linkToContent && featureUnlock(user, 'content').valid}
      hasHelp
      footer="Selected articles • Actionable tips"
    />
  );
}
