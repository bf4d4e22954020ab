/*
 * Loads a short list of contents by ids, bookmarks or random quotes, and draws it as a swipeable
 * row, as rows with comments or as columns of cards. The kind of query picks a small component
 * that calls the matching loading hook, and both of these hand their live result to one shared
 * list. That list filters, limits and personalizes the items, shows the loading, failed and empty
 * states, and owns the reader. Items taken out in the reader are remembered only while the list is
 * mounted.
 */
import Box from '@mui/material/Box';
import Link from '@mui/material/Link';
import Skeleton from '@mui/material/Skeleton';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { Link as RouterLink } from 'react-router';
import type { Live } from '@/core/data/live/useLive';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { ROUTES } from '@/core/routes';
import { Carousel } from '@/core/widgets/carousel/Carousel';
import { OnceInView } from '@/core/widgets/page/OnceInView';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { HelpButton } from '@/features/tutorials/HelpButton';
import type { ContentItem, OpenItem } from './ContentItem';
import { CardColumns } from './cards/CardColumns';
import { CommunityCard } from './cards/CommunityCard';
import { SlideCard } from './cards/SlideCard';
import { personalizeContentQuality } from './personalizeContentQuality';
import { type ReaderProps, useContentReader } from './useContentReader';
import { useContents, useRandomQuotes } from './useContents';

/**
 * The value of specialQuery tells whether qualityFilter is a list of ids or a single module, and
 * TypeScript narrows it by that.
 */
type Source =
  /** The first nine of these ids; of bookmarks the last twenty, the latest first. */
  | { specialQuery: 'contentByIds' | 'bookmarks'; qualityFilter: string[] }
  /** Of this module. */
  | { specialQuery: 'randomQuotes'; qualityFilter: string };

interface Props extends ReaderProps {
  titleOfGroup?: string;
  visualLimit?: number;
  /** Ids of contents to leave out. */
  allQualitiesLoaded?: string[];
  /** A row to swipe through. */
  swipe?: boolean;
  /** Columns of cards; by default one. */
  masonryCols?: number;
  /** Rows in place of cards, each with up to so many of the newest comments. */
  visualCommentsLimit?: number;
  previewComments?: boolean;
  raised?: boolean;
  /** False leaves "See All >" out of a row's heading. */
  linkToContent?: boolean;
  /** A help button, where there is no link. */
  hasHelp?: boolean;
  /** False draws nothing at all for an empty list. */
  showDisclaimer?: boolean;
  /** A quiet line below the items. */
  footer?: string;
}

/**
 * Limits the bookmarks, and is the default for any list without a visualLimit.
 */
const MOST_ITEMS = 20;
const MOST_IDS = 9;

/** A short list of contents that loads itself, and opens them. */
export function ContentTipsList(props: Source & Props) {
  // Each way of loading has its own component, since a hook may not be called in one branch and
  // skipped in another.
  if (props.specialQuery === 'randomQuotes') return <Quotes {...props} module={props.qualityFilter} />;
  const given = props.qualityFilter;
  if (props.specialQuery === 'contentByIds') return <Named {...props} ids={given.slice(0, MOST_IDS)} />;
  // With 25 bookmarks the line reads "These are your latest 20 of 25 bookmarks." With 20 or fewer
  // there is none, and a footer given by the host is overridden as well.
  const footer =
    given.length > MOST_ITEMS
      ? `These are your latest ${MOST_ITEMS} of ${given.length} bookmarks.`
      : undefined;
  // New bookmarks are expected at the end: of 25, the slice keeps the 6th to the 25th, and the
  // 25th comes first. The slice is a copy, so reversing it leaves the host's array as it was.
  return <Named {...props} ids={given.slice(-MOST_ITEMS).reverse()} footer={footer} />;
}

const Named = ({ ids, ...props }: Props & { ids: string[] }) => <List {...props} found={useContents(ids)} />;

/**
 * The ids to leave out go to the hook and are taken from the props, so the filter in List has
 * nothing more to do for quotes.
 */
function Quotes({ module, allQualitiesLoaded: leftOut = [], ...props }: Props & { module: string }) {
  return (
    <List {...props} found={useRandomQuotes({ module, leftOut, most: props.visualLimit || MOST_ITEMS })} />
  );
}

function List({ found: { data, status, retry }, ...props }: Props & { found: Live<ContentItem[]> }) {
  // A row stays silent when it is empty, while other lists say so, unless the host decides
  // otherwise.
  const { titleOfGroup: title, swipe, showDisclaimer = !swipe, allQualitiesLoaded = [] } = props;
  const user = useSessionUser();
  // Kept apart from the loaded data, so a removed item stays hidden when the data arrives anew.
  const [removed, setRemoved] = useState<string[]>([]);
  const { open, reader } = useContentReader({
    messageSubmit: props.messageSubmit,
    contentOpened: props.contentOpened,
    removeItemFromList: (id) => setRemoved([...removed, id]),
  });
  // The order matters. Ids to leave out go before the limit, so others fill their places; removed
  // ones go after it, so the list shrinks. With a limit of 3, items a to e, b left out and c
  // removed, the result is a, d. A visualLimit of 0 counts as none.
  const items = data
    .filter(({ id }) => !allQualitiesLoaded.includes(id))
    .slice(0, props.visualLimit || MOST_ITEMS)
    .filter(({ id }) => !removed.includes(id))
    .map((item) => personalizeContentQuality(item, user));

  // The reader stands outside the section, so it stays mounted when the last item is removed and
  // the section disappears.
  return (
    <>
      {status === 'loading' && swipe && (
        <Skeleton role="status" aria-label="Loading" variant="rounded" width={300} height={270} />
      )}
      {status === 'loading' && !swipe && showDisclaimer && (
        <LoadingProgress type="LoadingPageAnimated" loadingText="loading learnings" />
      )}
      {status === 'failed' && <LoadFailure inline what="The tips" onRetry={retry} />}
      {status === 'ready' && items.length === 0 && showDisclaimer && (
        <Typography color="textSecondary" align="center">
          More content coming soon
        </Typography>
      )}
      {items.length > 0 && (
        <Box component="section" aria-label={title} sx={{ minWidth: 0 }}>
          {title && (
            <Heading title={title} hasLink={swipe && props.linkToContent !== false} hasHelp={props.hasHelp} />
          )}
          <Items
            {...props}
            items={items}
            onOpen={(item, kind) => open(item, kind === 'comment' ? kind : 'content')}
          />
          {props.footer && (
            <Typography variant="body2" color="info" align="center" sx={{ marginTop: 1.5 }}>
              {props.footer}
            </Typography>
          )}
        </Box>
      )}
      {reader}
    </>
  );
}

/**
 * The link goes before the help button: with both asked for, only the link is drawn.
 */
function Heading({ title, hasLink, hasHelp }: { title: string; hasLink?: boolean; hasHelp?: boolean }) {
  return (
    <Box
      sx={{
        display: 'flex',
        flexWrap: 'wrap',
        alignItems: 'center',
        justifyContent: 'end',
        columnGap: 2,
        marginBottom: 1.5,
      }}
    >
      <Typography variant="h5" component="h2" sx={{ flex: 1, maxWidth: '100%', overflowWrap: 'break-word' }}>
        {title}
      </Typography>
      {hasLink && (
        <Link
          component={RouterLink}
          to={ROUTES.CONTENT}
          sx={{ flex: 'none', color: 'accentText', fontWeight: 700 }}
        >
          See All &gt;
        </Link>
      )}
      {!hasLink && hasHelp && <HelpButton family="content" about={title} />}
    </Box>
  );
}

/**
 * Chooses the form of the list. A row wins over comments, and comments over columns; a
 * visualCommentsLimit of 0 counts as not given.
 */
function Items({ items, onOpen, ...props }: Props & { items: ContentItem[]; onOpen: OpenItem }) {
  const { swipe, masonryCols, visualCommentsLimit, raised, titleOfGroup = 'Tips' } = props;
  // The number of items is the key, so the carousel is mounted afresh when an item is removed and
  // does not keep a position from the longer row.
  if (swipe) {
    return (
      <Carousel key={items.length} label={`${titleOfGroup}: slides`} phoneWidth="70vw" desktopWidth="320px">
        {items.map((item) => (
          <SlideCard key={item.id} item={item} onOpen={() => onOpen(item)} />
        ))}
      </Carousel>
    );
  }

  // These cards open at the comments, unlike the slides, which name no kind and so open as
  // content.
  if (visualCommentsLimit) {
    return (
      <Box sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 2.5 }}>
        {items.map((item) => (
          <OnceInView key={item.id} height={300}>
            <CommunityCard
              item={item}
              visualCommentsLimit={visualCommentsLimit}
              onOpen={() => onOpen(item, 'comment')}
            />
          </OnceInView>
        ))}
      </Box>
    );
  }

  // Without masonryCols the columns fall back to one. No callback for the end is passed, so this
  // list does not grow by scrolling.
  return (
    <CardColumns
      items={items}
      columns={masonryCols}
      raised={raised}
      previewedComments={props.previewComments ? 2 : 0}
      onOpen={onOpen}
    />
  );
}
