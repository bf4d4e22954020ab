/*
 * Turns a sentence's intent, together with the dialogue and the session user, into the filters of
 * a content feed, and passes the handlers through to that feed.
 */
import type { DialogueRecord } from '@/core/data/records/dialogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { countsAsFilled } from '@/core/data/storedText';
import { ContentFeed } from '@/features/content/ContentFeed';
import type { ContentItem } from '@/features/content/ContentItem';
import type { ReaderProps } from '@/features/content/useContentReader';

interface Props extends ReaderProps {
  intent: string;
  dialogue: DialogueRecord | undefined;
  itemsSubmit?: (items: ContentItem[]) => void;
  resultCounter(count: number): void;
}

/** Up to three tips for a sentence of the coach, from the dialogue's module and program or else the person's. */
export function SentenceTips({ intent, dialogue, ...handlers }: Props) {
  // Quality and category are chosen separately: if the dialogue has only one of them filled, the
  // other comes from the user. Without a dialogue both do.
  const user = useSessionUser();
  return (
    <ContentFeed
      {...handlers}
      showCarousel
      showMinimal
      category="tips"
      visualLimit={3}
      filterIntent={intent}
      filterQuality={[dialogue?.currentLeadershipQuality, user.currentLeadershipQuality].find(countsAsFilled)}
      filterCategory={[dialogue?.currentCategory, user.currentCategory].find(countsAsFilled)}
    />
  );
}
