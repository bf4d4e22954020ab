/*
 * Builds the library screen, whose tabs come and go with what the reader does. `ContentPage` waits
 * for the catalogue, and `Library` then keeps the current tab, the opened modules and the last
 * search in state. Choosing a tile or submitting a search changes that state, from which the list
 * of panes is derived on each render. `tab` holds the `value` of a pane, so a handler that selects
 * a tab must also cause its pane to exist.
 */
import Box from '@mui/material/Box';
import { useState } from 'react';
import { matchesValueVariant } from '@/core/data/catalogue/lookups';
import { resolveQualityPath } from '@/core/data/catalogue/resolveQualityPath';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { featureUnlock } from '@/core/data/user/featureUnlock';
import { scrollToTop } from '@/core/platform/screen/scroller';
import { useScreen } from '@/core/platform/screen/useScreen';
import { useScreenView } from '@/core/platform/useScreenView';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { ContentFeed } from '@/features/content/ContentFeed';
import { ContentTipsList } from '@/features/content/ContentTipsList';
import { columnsFor } from '@/features/content/cards/CardColumns';
import { HighlightsCard } from '@/features/content/HighlightsCard';
import { useContentReader } from '@/features/content/useContentReader';
import { HomeCard } from '@/features/frames/HomeCard';
import { type Pane, TabbedScreen } from '@/features/frames/TabbedScreen';
import { XPProgressBar } from '@/features/xp/XPProgressBar';
import { ContentSearch } from './ContentSearch';
import { ModuleTile } from './ModuleTile';
import { WithCatalogue } from './WithCatalogue';

/**
 * A single bookmark doesn't get a tab yet.
 */
const FEWEST_BOOKMARKS = 2;
/**
 * Fits as many columns of at least 260px as there is room for: 600px hold two, as three would need
 * 780px. The inner `min` lets a tile shrink in a container narrower than 260px instead of
 * overflowing it.
 */
const TILES = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fill, minmax(min(100%, 260px), 1fr))',
  gap: 1.5,
};

/** "Modules": the library. */
export function ContentPage() {
  // Called out here, so it doesn't depend on the catalogue being loaded. `Library` reads the
  // catalogue and must stay inside `WithCatalogue`.
  useScreenView('PageTips');
  return (
    <WithCatalogue loadingText="loading knowledge">
      <Library />
    </WithCatalogue>
  );
}

function Library() {
  const user = useSessionUser();
  const { modules } = resolveQualityPath(user, useCatalogue());
  const { screenWidth } = useScreen();
  const { open, reader } = useContentReader();
  const [tab, setTab] = useState('Modules');
  const [openedModules, setOpenedModules] = useState<string[]>([]);
  const [search, setSearch] = useState({ count: 0, ids: [] as string[] });
  // As they were on arrival, so that neither tab nor cards go from under the reader's finger.
  const [bookmarks] = useState(user.contentBookmarked ?? []);

  function openModule(value: string) {
    // A module opened again is added again, but that makes no second tab: the panes are filtered
    // from `modules`, and this list is only asked whether it includes a value.
    setOpenedModules([...openedModules, value]);
    setTab(value);
    scrollToTop();
  }

  function showHits(ids: string[]) {
    // The count does two jobs. Above 0 it keeps the tab 'Search' in place, even if a search found
    // nothing, and as the feed's `key` it makes each search start with a new feed.
    setSearch(({ count }) => ({ count: count + 1, ids }));
    setTab('Search');
  }

  const feed = { screenWidth, handleOpen: open, raised: true };
  const mainQualitiesIds = modules.map(({ value }) => value);
  const isTodays = (value: string) => matchesValueVariant(user.todaysLeadershipQuality, value);
  // Tabs follow the order of `modules`, not that of opening, except that today's module goes
  // first: if b is today's and a isn't, 1 - 0 is positive and b moves ahead. `filter` returns a
  // new array, so `sort` leaves `modules` itself untouched. Only today's module depends on the
  // feature 'content' being unlocked to get a tab.
  const modulePanes = modules
    .filter(({ value }) => openedModules.includes(value))
    .sort((a, b) => Number(isTodays(b.value)) - Number(isTodays(a.value)))
    .map(({ value, text }) => ({
      value,
      label: text,
      title: text,
      hasTab: !isTodays(value) || featureUnlock(user, 'content').valid,
      content: <ContentFeed {...feed} filterFlagCourse filterQuality={value} overWriteQualityValue={value} />,
    }));

  // The order here is the order of the panes. Those whose condition fails are `false` and are
  // dropped before `TabbedScreen` gets them.
  const panes: (Pane | false)[] = [
    bookmarks.length >= FEWEST_BOOKMARKS && {
      value: 'Bookmarks',
      content: (
        <ContentTipsList
          specialQuery="bookmarks"
          qualityFilter={bookmarks}
          masonryCols={columnsFor(screenWidth)}
          previewComments
          raised
        />
      ),
    },
    search.count > 0 && {
      value: 'Search',
      content: (
        <ContentFeed
          key={search.count}
          {...feed}
          isSearch
          resultOfContentSearch={search.ids}
          roleFilter={false}
          mainQualitiesIds={mainQualitiesIds}
        />
      ),
    },
    {
      value: 'Modules',
      content: (
        <>
          {modules.length > 0 && (
            <HomeCard title="Modules">
              <Box sx={TILES}>
                {modules.map((module) => (
                  <ModuleTile key={module.value} module={module} onChoose={() => openModule(module.value)} />
                ))}
              </Box>
            </HomeCard>
          )}
          <HighlightsCard linkToContent={false} />
        </>
      ),
    },
    ...modulePanes,
    { value: 'Explore', content: <ContentFeed {...feed} mainQualitiesIds={mainQualitiesIds} /> },
  ];

  // The reader stands beside the tabs rather than in a pane, since the feeds of several panes open
  // their contents through the same `open`.
  return (
    <>
      <TabbedScreen
        Icon={PAGE_ICONS.Modules}
        title="Modules"
        side={{ title: 'My Modules', hint: 'Tips to read, hear and try' }}
        help="content"
        tabsLabel="Learning Content"
        panes={panes.filter((pane) => pane !== false)}
        value={tab}
        onChange={setTab}
        phoneCorner={<XPProgressBar />}
        header={<ContentSearch onSubmit={showHits} />}
      />
      {reader}
    </>
  );
}
