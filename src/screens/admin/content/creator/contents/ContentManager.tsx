/*
 * Lets a creator browse, add, edit and tag the contents of the programs they administer. The
 * program codes of the user drive live queries, whose results are grouped by program and module
 * for one page of programs at a time and handed to ContentBrowser. Cards, the settings dialog and
 * the tagger come from one hook, so a tagging run started for a row uses the same tagger as the
 * cards. The catalogue supplies names where the creator's own modules don't.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { tellRefusal } from '@/core/data/errors/tellRefusal';
import { orderBy, query, where } from '@/core/data/gateway/database';
import { portionsOf } from '@/core/data/gateway/fitList';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { together } from '@/core/data/live/together';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import type { ContentItem } from '@/features/content/ContentItem';
import { startInTurn } from '@/screens/admin/content/tagging/startAITagging';
import { PageTabs } from '@/screens/admin/frames/browse/PageTabs';
import { StaffLoading } from '@/screens/admin/frames/list/StaffPage';
import { authorName } from '@/screens/admin/frames/record/authorName';
import { DeedButton } from '@/screens/admin/frames/record/DeedButton';
import { activeInOrder } from '../ownCatalogue';
import { placesOf } from '../settings/Form';
import { useOwnCatalogue } from '../useOwnCatalogue';
import { ContentBrowser, NO_EDITIONS, NoContents, type Place } from './ContentBrowser';
import { groupContents, offeredPrograms, pagesOf, QUOTES } from './groupContents';
import { addNewContent, newContent } from './newContent';
import { useContentCards } from './useContentCards';

const NO_PROGRAMS =
  "Before anything else, you must either create 'Programs & Modules' or obtain administrative rights for existing ones.";

/** The tab "Articles & Videos": the articles and quotes of the creator's programs. */
export function ContentManager() {
  const gateway = useGateway();
  const user = useSessionUser();
  const own = useOwnCatalogue();
  const { leadershipCategories, leadershipQualities } = useCatalogue();
  const editions = user.adminPrograms ?? [];
  // One query for each portion of the codes, since the database limits how many values an 'in'
  // filter takes. The titles are sorted within each query.
  const contents = useQuery(
    portionsOf(editions).map((codes) =>
      query(gateway.contents(), where('program', 'in', codes), orderBy('title', 'desc')),
    ),
  );
  const programs = offeredPrograms(own.programs);
  // One call serves all the cards, so they share a single dialog and a single tagger.
  const { cardOf, settingsDialog, tagging } = useContentCards(placesOf(programs, own));
  const [chosenPage, setChosenPage] = useState(0);
  const [runningRows, setRunningRows] = useState<string[]>([]);

  const pages = pagesOf(programs);
  // The chosen page can outlive its programs: with page 2 chosen and only two pages left, page 1
  // is shown. The choice itself is kept.
  const page = Math.min(chosenPage, pages.length - 1);
  // Her own modules are live. The catalogue names those of others, in which an article may stand too.
  const modules = [
    ...activeInOrder(own.modules),
    ...leadershipQualities.filter(({ qid }) => !own.modules.some((module) => module.qid === qid)),
  ];

  // Works on the articles the row had when the button was pressed; later ones are not taken up. A
  // refusal is caught and told for each article, so it does not reach startInTurn as a failed
  // start.
  async function tagRow(row: string, items: ContentItem[]) {
    // Several rows can run at once, so each change starts from the latest list and not from the
    // one of this render.
    setRunningRows((rows) => [...rows, row]);
    await startInTurn(
      items.map(({ id }) => id),
      (id) => tagging.start(id).catch(tellRefusal),
    );
    setRunningRows((rows) => rows.filter((other) => other !== row));
  }

  function toolsOf({ group, row }: Place, items: ContentItem[]) {
    // Articles can be created just in a program that is offered. For another group there is no
    // content to add, and the button stays disabled.
    const program = programs.find(({ value }) => value === group);
    const content = program && newContent(program, row, modules);
    // The same module may stand under two programs, so the row alone would mark both as running.
    const key = `${group} ${row}`;
    return (
      <>
        <DeedButton
          disabled={!content}
          deed={async () => content && addNewContent(gateway, content, authorName(user))}
        >
          {row === QUOTES ? 'Create Quote' : 'Create Article'}
        </DeedButton>
        {row !== QUOTES && items.length > 0 && (
          <Box>
            <Button
              variant="outlined"
              color="secondary"
              disabled={runningRows.includes(key)}
              onClick={oncePerTap(() => tagRow(key, items))}
            >
              Update A.I.
            </Button>
            <Typography role="status" variant="body2" color="textSecondary">
              {runningRows.includes(key) &&
                'It takes up an article every 20 seconds. Please keep this page open until the last one.'}
            </Typography>
          </Box>
        )}
      </>
    );
  }

  // The order matters. A user without editions is told so before any loading state, and a failure
  // comes before the spinner. That there are no programs can be said only after loading, or the
  // hint would flash up on each visit.
  function face() {
    if (editions.length === 0) return <NoContents>{NO_EDITIONS}</NoContents>;
    const { status, retry } = together([own, contents]);
    if (status === 'failed') return <LoadFailure what="Your contents" onRetry={retry} />;
    if (status === 'loading') return <StaffLoading text="loading programs" />;
    if (programs.length === 0) return <NoContents>{NO_PROGRAMS}</NoContents>;
    // The key makes a new browser for each page, so an opened group or a filter text does not
    // carry over to programs where it has no meaning.
    return (
      <ContentBrowser
        key={page}
        groups={groupContents(contents.data, pages[page] ?? [], modules)}
        programs={[...own.programs, ...leadershipCategories]}
        modules={[...modules, ...own.modules]}
        toolsOf={toolsOf}
        cardOf={(item) => cardOf(item)}
      />
    );
  }

  // The dialog stands beside the face, so it stays mounted when the face changes to a loading or
  // failure message.
  return (
    <>
      <PageTabs count={pages.length} page={page} onPage={setChosenPage} />
      {face()}
      {settingsDialog}
    </>
  );
}
