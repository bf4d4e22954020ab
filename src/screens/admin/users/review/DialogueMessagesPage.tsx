/*
 * Shows one dialogue as two plain tables, its properties and its messages. The id comes from the
 * address; the record comes from the navigation's state if that holds one, and otherwise from a
 * live subscription. Whichever it is, `readDialogue` turns it into typed fields before `ReadOut`
 * shows it, and `ReadOut` queries the messages on its own.
 */
import Box from '@mui/material/Box';
import Stack from '@mui/material/Stack';
import { useLocation, useMatch } from 'react-router';
import { limit, query } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isDocumentId } from '@/core/data/isDocumentId';
import { useDocument } from '@/core/data/live/useDocument';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { isMap } from '@/core/data/storedValues';
import { ROUTES } from '@/core/routes';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { transcriptQuery } from '@/features/conversation/transcriptQuery';
import { type Column, column } from '@/screens/admin/frames/list/columns';
import { StaffLoading, StaffPage } from '@/screens/admin/frames/list/StaffPage';
import { StaffTable } from '@/screens/admin/frames/list/StaffTable';
import { NO_RECORD } from '@/screens/admin/frames/record/RecordCards';
import { FactLines } from '../FactLines';
import { type Dialogue, type Message, readDialogue, readMessage } from '../readRecords';
import { WordsTable } from './WordsTable';

const MOST_MESSAGES = 100;

/**
 * The rows are pairs of name and value, as `Object.entries` makes them.
 */
const PROPERTY_COLUMNS: Column<[string, unknown]>[] = [
  column('Property', 160, ([name]) => name),
  column('Value', 200, ([, value]) => value),
];

/**
 * A message's pieces of text go on a line each, and one without text leaves the cell without a
 * value.
 */
const MESSAGE_COLUMNS: Column<Message>[] = [
  column('User', 90, ({ isCoach }) => (isCoach ? 'Bot/Coach' : 'User')),
  column('Utterance', 270, ({ text }) => text?.join('\n')),
];

/** The plain read-out of one dialogue, at an address of its own. A navigation may bring the `dialogue` along. */
export function DialogueMessagesPage() {
  const gateway = useGateway();
  const id = useMatch(ROUTES.ADMIN_DIALOGUES_DETAILS)?.params.id;
  // Navigation state can hold anything, so it stays `unknown` until `isMap` has checked it.
  const brought: unknown = useLocation().state?.dialogue;
  const isFollowed = isDocumentId(id) && !isMap(brought);
  // Hooks must run on every render, so the condition goes into the argument: undefined means there
  // is nothing to follow.
  const followed = useDocument(isFollowed ? gateway.dialogue(id) : undefined);
  const stored = isMap(brought) ? brought : followed.data;
  // When nothing is followed, no load will ever finish. Counting that as ready lets a malformed id
  // end in `NO_RECORD` and not in endless loading.
  const status = isFollowed ? followed.status : 'ready';

  return (
    <Box sx={{ maxWidth: 900, marginInline: 'auto', overflowWrap: 'anywhere' }}>
      <StaffPage title={`Dialogue (${id})`}>
        <Box sx={{ margin: 1 }}>
          <FactLines facts={{ 'Coach:': useSessionUser().uid }} />
        </Box>
        {status === 'loading' && <StaffLoading />}
        {status === 'failed' && <LoadFailure what="The dialogue" onRetry={followed.retry} />}
        {status === 'ready' && (stored ? <ReadOut dialogue={readDialogue({ ...stored, id })} /> : NO_RECORD)}
      </StaffPage>
    </Box>
  );
}

/**
 * A component of its own, so the messages are queried only once the dialogue is there to supply
 * the user's id.
 */
function ReadOut({ dialogue }: { dialogue: Dialogue }) {
  const { id, userId = '' } = dialogue;
  // Whatever the transcript query orders after the first 100 messages is left out.
  const messages = useQuery(
    query(transcriptQuery(useGateway(), userId, id, { withStatements: true }), limit(MOST_MESSAGES)),
  );
  // The order here is the order of the rows. 'N/A' stands for false as well as for a missing
  // value.
  const properties = Object.entries({
    'User ID': userId,
    'Coach ID': dialogue.coachId,
    'Ask More': dialogue.askMore,
    'Ask More Processed': dialogue.askMoreProcessed || 'N/A',
  });

  return (
    <Stack spacing={2}>
      <StaffTable name="Properties" rows={properties} columns={PROPERTY_COLUMNS} wraps />
      <WordsTable
        name="The messages"
        rows={{ ...messages, data: messages.data.map(readMessage) }}
        columns={MESSAGE_COLUMNS}
        emptyText="Nothing has been said yet."
      />
    </Stack>
  );
}
