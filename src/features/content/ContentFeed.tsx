/*
 * Draws a feed of contents that loads more as its end scrolls into view. The outer component waits
 * for the catalogue, and the inner one then creates a feed with a store of its own and draws from
 * the items and status in it. Items appear as cards, rows or a carousel, and a tap on one goes
 * through a single function, which hands it to the host or to the feed's own reader. Effects tell
 * the host about new items and the final count.
 */
import UpIcon from '@mui/icons-material/ArrowCircleUpRounded';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Typography from '@mui/material/Typography';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'zustand';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { scrollBehavior } from '@/core/platform/screen/motion';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { ContentCarousel } from './ContentCarousel';
import type { ContentItem, OpenItem } from './ContentItem';
import { CardColumns, columnsFor } from './cards/CardColumns';
import { createFeed } from './feed/createFeed';
import { type FeedFilters, feedRequest } from './feed/FeedRequest';
import { type ReaderProps, useContentReader } from './useContentReader';

interface Props extends FeedFilters, ReaderProps {
  /** From 600 on the cards stand in two columns. */
  screenWidth?: number;
  /** In place of a single column. */
  showCarousel?: boolean;
  /** Rows in place of cards, and few words around them. */
  showMinimal?: boolean;
  raised?: boolean;
  /**
   * Drops the "Limited to" line only; the arrow back to the top stays.
   */
  hideLimitPrompt?: boolean;
  /** Cards offer actions as answers. They go to `messageSubmitFull`, or else to `messageSubmit`. */
  showActions?: boolean;
  /**
   * Used only when showActions and messageSubmit are given too.
   */
  messageSubmitFull?: (text: string) => void;
  /** The host opens the items itself. */
  handleOpen?: OpenItem;
  /** Gets the items shown, whenever there are more. */
  itemsSubmit?: (items: ContentItem[]) => void;
  /** Gets their number when loading has ended. */
  resultCounter?: (count: number) => void;
}

/** Contents chosen for the person, without end. It takes its filters once: for others, give it another key. */
export function ContentFeed(props: Props) {
  const { status, refresh } = useCatalogue();
  if (status === 'failed') return <LoadFailure inline what="The tips" onRetry={refresh} />;
  // Feed is mounted only with a ready catalogue, because it builds its request from the leadership
  // qualities once and would not pick them up later.
  return status === 'ready' ? (
    <Feed {...props} />
  ) : (
    <Typography color="textSecondary">Please wait a moment</Typography>
  );
}

function Feed(props: Props) {
  const { visualLimit, showMinimal, messageSubmit, handleOpen } = props;
  const gateway = useGateway();
  const user = useSessionUser();
  const { leadershipQualities } = useCatalogue();
  // The initializer of the state keeps one feed for the life of the component. Creating it in the
  // body would start a new one, with new random choices, at each drawing.
  const [feed] = useState(() =>
    createFeed(gateway, feedRequest(props, user, leadershipQualities, Math.random)),
  );
  const { items, status } = useStore(feed.store);
  const top = useRef<HTMLDivElement>(null);
  const { contentOpened, overWriteQualityValue } = props;
  const own = useContentReader({ messageSubmit, contentOpened, overWriteQualityValue });

  // Effect events read the latest props and items, so a host that passes new callbacks at each
  // drawing does not set off the effects below.
  const submitItems = useEffectEvent((items: ContentItem[]) => props.itemsSubmit?.(items));
  const reportCount = useEffectEvent(() => props.resultCounter?.(items.length));
  useEffect(() => feed.show(), [feed]);
  useEffect(() => {
    if (items.length > 0) submitItems(items);
  }, [items]);
  // Depends on the status alone: the count is told when the feed turns to ended, not at each new
  // page, and it may be 0.
  useEffect(() => {
    if (status === 'ended') reportCount();
  }, [status]);

  // Without a host's handler the own reader opens the item, at its comments or else as content, so
  // the kind "read" becomes "content" too. With a handler the host gets the kind unchanged, and
  // the item's subtitle, if it has one, also goes out as a message.
  const open: OpenItem = (item, kind) => {
    if (!handleOpen) return own.open(item, kind === 'comment' ? kind : 'content');
    handleOpen(item, kind);
    if (item.subtitle) messageSubmit?.(item.subtitle);
  };

  const columns = columnsFor(props.screenWidth);
  const isEmpty = items.length === 0;
  // The carousel gets no callback for its end, so only the columns ask for more. They get none
  // either under a visualLimit, or while there are no items, when the end would be in view at once
  // and ask for a page beside the first one.
  return (
    <Box ref={top} sx={{ minWidth: 0, scrollMarginTop: 300 }}>
      {props.showCarousel && columns === 1 ? (
        <ContentCarousel contentSelection={items} handleOpen={open} />
      ) : (
        <CardColumns
          items={items}
          columns={columns}
          showMinimal={showMinimal}
          raised={props.raised}
          previewedComments={1}
          onAnswer={
            props.showActions && messageSubmit ? (props.messageSubmitFull ?? messageSubmit) : undefined
          }
          onOpen={open}
          onEndInView={visualLimit || isEmpty ? undefined : feed.loadMore}
        />
      )}
      {status === 'loading' && showMinimal && isEmpty && <Typography role="status">...</Typography>}
      {status === 'loading' && !showMinimal && (
        <LoadingProgress
          type="LoadingPageAnimated"
          loadingText={isEmpty ? 'loading tips' : 'searching more tips'}
        />
      )}
      {status === 'failed' && <LoadFailure inline what="The tips" onRetry={feed.loadMore} />}
      {status === 'ended' && isEmpty && !props.showCarousel && (
        <Typography color="textSecondary" align="center">
          More content coming soon
        </Typography>
      )}
      {status === 'ended' && !isEmpty && !showMinimal && (
        <ButtonBase
          onClick={() => top.current?.scrollIntoView({ behavior: scrollBehavior() })}
          sx={{
            display: 'grid',
            justifyItems: 'center',
            gap: 1,
            width: '100%',
            paddingBlock: 4,
            color: 'mutedText',
            typography: 'body2',
          }}
        >
          {Boolean(visualLimit) && !props.hideLimitPrompt && `Limited to ${visualLimit} articles`}
          <UpIcon titleAccess="Back to the top" sx={{ fontSize: 48 }} />
        </ButtonBase>
      )}
      {own.reader}
    </Box>
  );
}
