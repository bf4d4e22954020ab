/*
 * Looks up the active records of an intent class in its three tenses and shows a panel for each
 * one found. A panel explains the sentiment, gives the guide, and lists responses and user
 * examples through the editor cards. The card table is built once for all panels, and its
 * conditions decide per record which tenses appear.
 */
import Box from '@mui/material/Box';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { query, type WithId, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import type { IntentRecord, Tense } from '@/core/data/records/training';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { Panel } from '@/core/widgets/settings/Panel';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { TENSE_FIELDS, TENSES } from '@/features/conversation/vocabulary/tenses';
import { EditedRecord } from '@/features/editors/EditedRecord';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';

/**
 * Looked up by a record's sentiment. A sentiment without an entry gives undefined, and its line
 * stays empty.
 */
const EXPLANATIONS: Record<string, string> = {
  inform_positive_short: 'A positive response or sentiment that should lead to a follow-up question.',
  inform_positive_long: 'Information about an accomplishment or intention with description.',
  inform_neutral_short: 'An indication about a topic or goal is provided and requires a follow-up question',
  inform_neutral_long: 'A conclusion about a topic is provided.',
  inform_negative_short: 'A negative response or sentiment that requires a follow-up question.',
  inform_negative_long: 'A failure reason is provided.',
  chat: 'A question was asked.',
};

const RESPONSE_TITLES: Record<Tense, string> = {
  default: 'Affirmative response of bot',
  past: 'Affirmative response (past tense)',
  future: 'Affirmative response (future tense)',
};

/**
 * Two cards for each tense, the bot's responses before the user's examples. TENSE_FIELDS names the
 * record's fields, so the order of TENSES is the order on screen.
 */
const CARDS = TENSES.flatMap((tense): CardTable<IntentRecord> => {
  const { examples, responses } = TENSE_FIELDS[tense];
  const list = {
    editor: 'list',
    noLabel: true,
    // Both cards of a tense depend on its examples: a missing or empty list gives undefined or 0,
    // and neither card is shown.
    when: (record: IntentRecord) => record[examples]?.length,
  } as const;
  // The example card sets its access to false, whatever the role of the person; the response card
  // sets none of its own.
  return [
    { ...list, title: RESPONSE_TITLES[tense], params: [responses] },
    { ...list, title: 'User Input Examples', params: [examples], access: false, showShort: true },
  ];
});

interface Props {
  open: boolean;
  onClose(): void;
  intentClassName: string;
}

/** Explains an intent class, with its past and future variants, to somebody who is about to choose it. */
export function IntentInfoDialog({ open, onClose, intentClassName }: Props) {
  return (
    <SideDialog open={open} onClose={onClose} title="Info about A.I. Intent">
      <IntentsOfClass name={intentClassName} />
    </SideDialog>
  );
}

function IntentsOfClass({ name }: { name: string }) {
  const gateway = useGateway();
  // A name of fewer than two characters starts no query.
  const isName = name.length >= 2;
  // For "chat" these are "chat", "chat_past" and "chat_future", so one query covers the tenses.
  const names = [name, `${name}_past`, `${name}_future`];
  const { data, status, retry } = useQuery(
    isName
      ? query(gateway.agentIntentClasses(), where('active', '==', true), where('class', 'in', names))
      : undefined,
  );

  if (status === 'failed') return <LoadFailure what="The intent" onRetry={retry} />;
  // Progress is shown only if a query was made. Otherwise a short name could wait for an answer
  // that never comes; it goes on to the line for no records instead.
  if (status === 'loading' && isName) return <LoadingProgress />;
  if (data.length === 0) return <Typography>There is no active intent of the class "{name}".</Typography>;
  // The variants are separate records, so a class can fill up to three panels or more if names
  // repeat.
  return data.map((record) => <IntentPanel key={record.id} record={record} />);
}

function IntentPanel({ record }: { record: WithId<IntentRecord> }) {
  const gateway = useGateway();
  // The heading pairs the description with the first response as a sample. The optional access
  // covers a record without responses.
  const heading = (
    <Box component="span">
      <Box component="b" sx={{ display: 'block' }}>
        {record.description}
      </Box>{' '}
      {record.responses?.[0]}
    </Box>
  );
  // Staff get write access to the record from here, and others see the same cards without it.
  return (
    <Panel label={heading}>
      <Stack sx={{ gap: 1, paddingInline: 2 }}>
        <Typography variant="body2" color="textSecondary">
          {record.sentiment} &gt; {record.class}
        </Typography>
        <Typography sx={{ fontWeight: 700 }}>{EXPLANATIONS[record.sentiment]}</Typography>
        <Typography>{record.guide}</Typography>
      </Stack>
      <EditedRecord
        content={record}
        dbUpdateLink={gateway.agentIntent(record.id)}
        access={isStaff(useSessionUser())}
      >
        <EditorCards cards={CARDS} />
      </EditedRecord>
    </Panel>
  );
}
