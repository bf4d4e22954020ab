// Every kind of setting editor on one record, signed in as the demo's ADMIN. "?dark" shows it in dark mode.
import { DEMO_PEOPLE } from '@cloud/seed/people';
import Container from '@mui/material/Container';
import { signInWithEmailAndPassword } from 'firebase/auth';
import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { HashRouter } from 'react-router';
import { Notice } from '@/app/Notice';
import { AppThemeProvider } from '@/app/theme/AppThemeProvider';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { createGateway } from '@/core/data/gateway/createGateway';
import { GatewayContext } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import { useSession } from '@/core/data/session/useSession';
import { firebaseConfig } from '@/core/settings';
import { EditedRecord } from '@/features/editors/EditedRecord';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';
import { optionsOf } from '@/features/editors/options';
import { AccountSession } from '@/screens/accounts/AccountSession';
import { ResponseListEditor } from '@/screens/admin/training/generation/ResponseListEditor';
import { type SAMPLE, SAMPLE_ID } from './sample';

type Sample = typeof SAMPLE;

/**
 * One gateway for the whole page: the picture card, the sign-in and the components below all use
 * it. The local cloud is expected at the address that served the page.
 */
const gateway = createGateway(firebaseConfig, { localCloud: location.origin });
/**
 * Shared by the "Weekday" and "Days" cards, so both offer the same three choices.
 */
const DAYS = optionsOf({ mon: 'Monday', tue: 'Tuesday', wed: 'Wednesday' });
/**
 * `numbered(3)` gives `option_0` to `option_2` with the texts "Option 0" to "Option 2". The cards
 * "Few options" and "Many options" use 20 and 1,000 of them, and `bench/editors.ts` finds these
 * cards by title, names both sizes in its figure and ticks 20 boxes. Changes to titles or sizes
 * have to be made in both places. In "Groups", the remainder by three chooses the set, so options
 * 1, 4 and 7 share "Set 1".
 */
const numbered = (length: number) =>
  Array.from({ length }, (_, number) => ({ value: `option_${number}`, text: `Option ${number}` }));

// biome-ignore format: a table, one card on a line
const CARDS: CardTable<Sample> = [
  { editor: 'text', title: 'Texts', params: ['title', 'subtitle'], labels: ['Title', 'Subtitle'], infoText: ['Shown on the tile'], max: 60, titleFormat: true },
  { editor: 'boolean', title: 'Flags', params: ['active', 'public'], labels: ['Active', 'Public'], infoText: ['Shown in the app'] },
  { editor: 'number', title: 'Votes', params: ['votes'], min: 0, max: 20 },
  { editor: 'time', title: 'Reminder', params: ['time'] },
  { editor: 'select', title: 'Status', params: ['status'], selectOptions: ['inactive', 'active'], showButtons: true },
  { editor: 'select', title: 'Weekday', params: ['day'], selectOptions: DAYS, emptyOption: true, addNewOption: true, max: 30 },
  { editor: 'multiSelect', title: 'Few options', params: ['few'], selectOptions: numbered(20), selectAtLeastOne: true },
  { editor: 'multiSelect', title: 'Many options', params: ['many'], selectOptions: numbered(1000), selectAtLeastOne: true },
  { editor: 'multiSelect', title: 'Groups', params: ['grouped'], selectOptions: numbered(9).map((option, at) => ({ ...option, group: `Set ${at % 3}` })), selectPreOpen: true, groupFilter: ['_1', '_4'] },
  { editor: 'array', title: 'Days', params: ['days'], selectOptions: DAYS },
  { editor: 'map', title: 'Features', params: ['features'], noLabel: true, mapOptions: optionsOf({ darkmode: 'Start dark', gamification: 'Show badges' }), selectOptions: [{ value: true, text: 'Yes' }, { value: false, text: 'No' }] },
  <ResponseListEditor<Sample> key="responses" title="Responses" params={['responses']} noLabel max={150} addNewButton addMoveIntent="inform_sentiment_sample" />,
  { editor: 'objectList', title: 'Questions', params: ['questions'], mapOptions: optionsOf({ question: 'Question', description: 'Description' }) },
  { editor: 'objectList', title: 'Custom keys', params: ['custom.team_TEMPLATE'], objectSet: true, templateParam: 'code', mapOptions: ['code'], max: 3 },
  { editor: 'dictList', title: 'Intro', params: ['intro'], mapOptions: ['Hello', 'Welcome'], max: 60, maxItems: 2 },
  { editor: 'color', title: 'Colour', params: ['color'], defaultValue: '#39CCCC' },
  { editor: 'image', title: 'Picture', params: ['url'], uploadDatabase: gateway.storageImages(`content/${SAMPLE_ID}`), imgFormat: 'square' },
  { editor: 'richText', title: 'Article', params: ['text'], addWordCount: true, contentVariants: ['<p>First</p>', '<p>Second</p>'] },
];

/**
 * The module card is made here and not in `CARDS`, because its options come from a hook, which
 * works only while a component renders. The other cards need nothing from React and stay the same
 * objects from one render to the next.
 */
function Cards() {
  // This one reference is both what the live data is read from and what the editors are given as
  // the place to update.
  const reference = gateway.content(SAMPLE_ID);
  const { leadershipQualities, leadershipCategories } = useCatalogue();
  // The qualities are passed twice, once as the options to choose from and once under their own
  // name next to the categories.
  const moduleCard: CardTable<Sample>[number] = {
    editor: 'module',
    title: 'Module',
    params: ['module'],
    selectOptions: leadershipQualities,
    selectOptionsFilter: leadershipCategories,
    leadershipQualities,
    leadershipCategories,
    emptyOption: true,
  };
  // The cards go into a new array with the module card last, so the shared `CARDS` is never
  // changed by a render.
  return (
    <EditedRecord content={useDocument(reference).data} dbUpdateLink={reference}>
      <EditorCards cards={[...CARDS, moduleCard]} />
    </EditedRecord>
  );
}

/**
 * `Cards` is mounted only once the session has a user, and until then the container is empty. This
 * keeps the record and the catalogue from being asked for too early. The session is read here,
 * below `AccountSession` in the tree.
 */
function Page() {
  return <Container maxWidth="sm">{useSession().user && <Cards />}</Container>;
}

const root = document.getElementById('root');
// Checked before the sign-in, so a page without the element fails at once and with a clear
// message.
if (!root) throw new Error('The page has no element "root"');
// The module waits here, so nothing is drawn before the account is signed in. If the sign-in
// fails, for instance because the demo people are not in the cloud, the error ends the module and
// the page stays blank.
await signInWithEmailAndPassword(gateway.auth, DEMO_PEOPLE.service.email, DEMO_PEOPLE.service.password);
// The gateway is the outermost of the providers, so the theme, the session and the cards can all
// reach it. Dark mode needs the query to be exactly "?dark": "?dark=1" stays light. The router
// keeps its route after the "#", so moving about leaves that query alone. `Notice` sits beside the
// page and not in it, so it is there even while no user is known.
createRoot(root).render(
  <StrictMode>
    <GatewayContext value={gateway}>
      <AppThemeProvider darkMode={location.search === '?dark'}>
        <HashRouter>
          <AccountSession>
            <Page />
            <Notice />
          </AccountSession>
        </HashRouter>
      </AppThemeProvider>
    </GatewayContext>
  </StrictMode>,
);
