import { useEffect, useEffectEvent } from 'react';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { isFilled } from '@/core/data/storedText';
import { ContentCarousel } from './ContentCarousel';
import { ContentList } from './ContentList';
import type { ContentItem } from './contentSearch';
import type { ReaderProps } from './useContentReader';
import { useContents } from './useContents';

interface Props extends ReaderProps {
  /** Ids of the contents to show. Without any, the feed searches. */
  resultOfContentSearch?: string[];
  /** An intent, whose topic leads the search. */
  filterIntent?: string;
  /** A module; the person's own when left out. */
  filterQuality?: string;
  visualLimit?: number;
  showCarousel?: boolean;
  /** Gets the items shown, also when there are none. */
  itemsSubmit?: (items: ContentItem[]) => void;
}

/** Tips for an intent or a module. */
export function ContentFeed(props: Props) {
  const { resultOfContentSearch: ids = [], filterIntent, filterQuality, visualLimit } = props;
  const { currentLeadershipQuality = '' } = useSessionUser();
  const module = isFilled(filterQuality) ? filterQuality : currentLeadershipQuality;
  const found = useContents(ids.length > 0 ? { ids } : { category: 'tips', module, intent: filterIntent });
  const items = found.data.slice(0, visualLimit);

  const report = useEffectEvent(() => props.itemsSubmit?.(items));
  const shownIds = found.status === 'ready' ? items.map(({ id }) => id).join() : undefined;
  useEffect(() => {
    if (shownIds !== undefined) report();
  }, [shownIds]);

  const reading = { messageSubmit: props.messageSubmit, contentOpened: props.contentOpened };
  if (props.showCarousel && found.status === 'ready')
    return <ContentCarousel contentSelection={items} {...reading} />;
  return <ContentList {...found} data={items} {...reading} />;
}
