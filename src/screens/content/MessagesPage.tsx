/*
 * Shows tabs of comments on contents tied to the user: bookmarks, own comments, replies, program
 * and module. The page waits for the catalogue, because Discussions takes tab titles from it. Each
 * tab joins a feed description to a CommentsFeed, which is given the description and finds the
 * comments. Unread ids are kept in two ways: frozen on arrival for the feeds, and worked out again
 * on each render for the counts on the tabs. A badge tile in the header leads to the tutorials.
 */
import { useState } from 'react';
import { titleFor } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import type { InAppMessage, UserRecord } from '@/core/data/records/user';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useScreenView } from '@/core/platform/useScreenView';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { UnreadCount } from '@/core/widgets/status/UnreadCount';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { type Pane, TabbedScreen } from '@/features/frames/TabbedScreen';
import { unreadOf } from '@/features/support/unread';
import { TutorialsDialog } from '@/features/tutorials/TutorialsDialog';
import { earnedBadges } from '@/features/xp/badges/badgeLists';
import { useBadges } from '@/features/xp/badges/useBadges';
import { XPProgressBar } from '@/features/xp/XPProgressBar';
import { CommentsFeed } from './CommentsFeed';
import type { CommentFeed } from './commentFeeds';
import { WithCatalogue } from './WithCatalogue';

type Group = InAppMessage['group'];

/**
 * A message without a contentId becomes an empty array, which flatMap drops. Ids are not made
 * unique here, so two messages about one content add two to a count.
 */
const unreadContents = (user: UserRecord, group: Group) =>
  unreadOf(user, { group }).flatMap(({ contentId }) => contentId || []);

/** "Discuss": what others say about the person's contents. */
export function MessagesPage() {
  useScreenView('PageCommunity');
  return (
    <WithCatalogue loadingText="loading user comments">
      <Discussions />
    </WithCatalogue>
  );
}

/**
 * Rendered only once WithCatalogue sees the status "ready", so the lookups for titles find their
 * lists loaded.
 */
function Discussions() {
  const user = useSessionUser();
  const { leadershipCategories: programs, leadershipQualities: modules } = useCatalogue();
  const {
    currentCategory: program,
    currentLeadershipQuality: module,
    todaysLeadershipQuality: todays,
  } = user;
  // The starting value must belong to a tab that is sure to exist; "Responses" and "Today" can be
  // absent.
  const [tab, setTab] = useState('Discuss');
  // As they were on arrival: reading takes the marks away, but not the cards.
  const [unread] = useState({
    comments: unreadContents(user, 'comment'),
    replies: unreadContents(user, 'reply'),
  });

  // Keyed by subject, a feed is mounted afresh when the person's program or module changes.
  // Without a group the count is 0, which is why unread comments are counted under "My Comments"
  // but not under "My Bookmarks", though both feeds get them.
  const pane = (value: string, title: string | undefined, feed: CommentFeed, group?: Group): Pane => ({
    value,
    title,
    label: <UnreadCount count={group ? unreadContents(user, group).length : 0}>{title}</UnreadCount>,
    content: <CommentsFeed key={feed.subject} feed={feed} />,
  });

  // An absent tab is the value false, and the filter below removes nothing else. Hence
  // Boolean(todays): a bare todays could leave undefined or an empty string in the list. The
  // replies tab depends on the ids from arrival, so it stays when reading brings its count from 2
  // down to 0.
  const panes = [
    pane('Discuss', 'My Bookmarks', { key: 'commentFavorites', unread: unread.comments }),
    pane('Comments', 'My Comments', { key: 'commentComments', unread: unread.comments }, 'comment'),
    unread.replies.length > 0 &&
      pane('Responses', 'My Replies', { key: 'commentResponses', unread: unread.replies }, 'reply'),
    pane('Category', titleFor(programs, program, 'My Program'), { key: 'commentCategory', subject: program }),
    pane('Module', titleFor(modules, module, 'My Module'), { key: 'commentQuality', subject: module }),
    Boolean(todays) &&
      pane('Today', titleFor(modules, todays, "Today's Module"), { key: 'commentQuality', subject: todays }),
  ];

  return (
    <TabbedScreen
      Icon={PAGE_ICONS.Discuss}
      title="Discuss"
      side={{ title: 'Discuss', hint: 'What like-minded people say' }}
      help="social"
      tabsLabel="Coaching Modules"
      panes={panes.filter((pane) => pane !== false)}
      value={tab}
      onChange={setTab}
      phoneCorner={<XPProgressBar />}
      header={<Milestone />}
    />
  );
}

/** The latest badge for taking part, which leads to how it is done. */
function Milestone() {
  // The fallback to latestTotal applies when there is no latest badge. With neither, or with a
  // badge that has no description, the tile invites the person to comment and reply.
  const { latest, latestTotal } = earnedBadges(useBadges().data, 'xp_social');
  const badge = latest ?? latestTotal;
  const [showsHelp, setShowsHelp] = useState(false);
  return (
    <>
      <ImageTile
        title="Milestone:"
        subtitle={badge?.description || 'Comment and reply'}
        strongSubtitle
        image={badge?.iconUrl}
        backgroundColor="white"
        onClick={() => setShowsHelp(true)}
      />
      <TutorialsDialog open={showsHelp} badgeFamily="social" onClose={() => setShowsHelp(false)} />
    </>
  );
}
