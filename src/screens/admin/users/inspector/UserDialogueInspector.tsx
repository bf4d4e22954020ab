/*
 * Shows a dialogue beside the person it belongs to, with cards and folding panels for working on
 * both. The person's id is taken from the dialogue as it was opened; from there the two records
 * are followed separately, each with its own loading, failure and absence. What needs the person's
 * record waits for it, while the transcript needs only the dialogue. Cards write either to the
 * dialogue or to the person, depending on the component around them.
 */
import Box from '@mui/material/Box';
import Divider from '@mui/material/Divider';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { Person } from '@/core/data/records/user';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { readPerson } from '@/core/data/user/readPerson';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { Contained } from '@/core/widgets/status/Contained';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { EditedRecord } from '@/features/editors/EditedRecord';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';
import { SERVICE } from '@/features/support/conversations/sides';
import { NoRows } from '@/screens/admin/frames/list/StaffPage';
import type { DialogState } from '@/screens/admin/frames/record/RecordDialog';
import { RICH_TEXT_CARD } from '@/screens/admin/frames/record/sharedCards';
import { DialogButtons } from '../DialogButtons';
import { FactLines } from '../FactLines';
import { localTimeText } from '../facts';
import {
  ClientGoalsPanel,
  ClientProgramEditor,
  ReminderForm,
  SessionResultsCard,
  SupportChatBox,
} from '../hosted';
import { GOALS_CARD, PersonCards, REBUILD_CARD } from '../PersonCards';
import { type Dialogue, readDialogue } from '../readRecords';
import { StaffPanel } from '../StaffPanel';
import { ContentSelection } from './ContentSelection';
import { DialogueTranscript } from './DialogueTranscript';
import { DIALOGUE_FAILURE_REASONS } from './dialogueFailureReasons';
import { inspectedFacts } from './inspectedFacts';
import { Priorities } from './Priorities';
import { personIdOf } from './personIdOf';

/**
 * The dialogue's `id` also keys the content, and its person is looked up from this copy.
 */
interface Props {
  /** As its list had it. It stands in until the dialogue itself has arrived. */
  opened: Dialogue;
  /**
   * Puts the cards for the failure reason and comment before the task card, which is there either
   * way.
   */
  showFailureReport: boolean;
}

/** A reason in somebody's own words is offered too: the card would cut it short as one that is not ours to change. */
const failureCards = ({ teamAnalysisFailure: given = [] }: Dialogue): CardTable<Dialogue> => [
  {
    editor: 'multiSelect',
    title: 'Failure Reason',
    params: ['teamAnalysisFailure'],
    selectOptions: [...DIALOGUE_FAILURE_REASONS, ...given],
  },
  { editor: 'text', title: 'Failure Comment', params: ['teamAnalysisText'], max: 120 },
];
/**
 * Belongs to the dialogue's record, unlike the summary card below.
 */
const TASK_CARD = { editor: 'boolean', title: 'Task Open!', params: ['openTask'], setUpdate: true } as const;
/**
 * Used through `PersonCards`, so both fields are read from and written to the person's record, not
 * the dialogue's.
 */
const SUMMARY_CARD = {
  editor: 'text',
  title: 'Call To Action and Last Dialogue Summary',
  params: ['ctaText', 'lastTitle'],
} as const;

/**
 * Serves two cases: the dialogue names no person, or the named person has no record.
 */
const NOBODY = <NoRows>There is no record of this user.</NoRows>;

/** One dialogue and its person, both followed, with all that staff can do for them. */
export function UserDialogueInspector({ open, onClose, ...props }: Props & DialogState) {
  // The key remounts the content when another dialogue is opened, so expanded panels and choices
  // do not carry over to it.
  return (
    <SideDialog open={open} onClose={onClose} title="User Dialogues" maxWidth="md">
      <Inspection key={props.opened.id} {...props} />
    </SideDialog>
  );
}

/**
 * Brings the two records together. The facts and cards need `user`, the priorities need only
 * `uid`, and the transcript needs neither, so a missing person still leaves the conversation
 * readable.
 */
function Inspection({ opened, showFailureReport }: Props) {
  const gateway = useGateway();
  const uid = personIdOf(opened);
  // A hook cannot be skipped, so without an id it is called with undefined instead of a reference.
  const record = useDocument(uid === undefined ? undefined : gateway.user(uid));
  // `readPerson` gets the id separately. Everything that edits the person depends on this value
  // being there.
  const user = uid !== undefined && record.data ? readPerson(uid, record.data) : undefined;
  // Without an id there is nothing to wait for. Calling that "ready" leads to the notice about a
  // missing record, not to an endless loading sign.
  const personStatus = uid === undefined ? 'ready' : record.status;

  // The same reference is followed for reading and given to the cards for writing.
  const reference = gateway.dialogue(opened.id);
  const followed = useDocument(reference);
  // The id comes after the spread, so it wins over any `id` stored in the record. `opened` stands
  // in while loading, but also after a failure or a deletion.
  const dialogue = followed.data ? readDialogue({ ...followed.data, id: opened.id }) : opened;

  return (
    <>
      {followed.status === 'failed' && <LoadFailure what="The dialogue" onRetry={followed.retry} />}
      {followed.status === 'ready' && !followed.data && <NoRows>This dialogue has been deleted.</NoRows>}
      {personStatus === 'loading' && <LoadingProgress />}
      {personStatus === 'failed' && <LoadFailure what="The user" onRetry={record.retry} />}
      {personStatus === 'ready' && !user && NOBODY}
      {user && (
        <Box
          sx={{
            display: 'grid',
            gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
            alignItems: 'start',
            columnGap: 2,
          }}
        >
          <SettingsCard isCompact>
            <FactLines facts={inspectedFacts(user, dialogue)} />
          </SettingsCard>
          <div>
            <EditedRecord content={followed.data && dialogue} dbUpdateLink={reference}>
              <EditorCards<Dialogue>
                cards={[...(showFailureReport ? failureCards(dialogue) : []), TASK_CARD]}
              />
            </EditedRecord>
            <PersonCards user={user} cards={[REBUILD_CARD, SUMMARY_CARD]} />
          </div>
        </Box>
      )}
      <div>
        {user && <PersonPanels user={user} />}
        {uid !== undefined && (
          <StaffPanel label="Priorities">
            <Priorities userId={uid} />
          </StaffPanel>
        )}
        <StaffPanel label={`See Dialogue - ${localTimeText(dialogue.createdAt, user)}`} hint={dialogue.title}>
          <DialogueTranscript dialogue={dialogue} />
          <Divider sx={{ marginBlock: 2 }} />
          <Contained>
            <SessionResultsCard dialogue={dialogue as DialogueRecord} />
          </Contained>
          <ContentSelection dialogue={dialogue} />
        </StaffPanel>
      </div>
    </>
  );
}

/**
 * Panels for what staff can do for the person. `StaffPanel` mounts its children only while
 * expanded, so the reminder form, the chat and the cards start when their panel is opened. The
 * reminder panel is left out for a person without an email address.
 */
function PersonPanels({ user }: { user: Person }) {
  // The name of whoever is signed in, not of the inspected person; it goes out as the reminder's
  // sender.
  const { username } = useSessionUser();
  // In the news card `params` follows the spread, so it replaces whatever fields the shared card
  // names. In the last panel, saving a filled goal through `GOALS_CARD` sets `hasOwnVision` as
  // well, and both of its buttons open the same dialog with the plan above the goals.
  return (
    <>
      {user.email && (
        <StaffPanel label="Add a Reminder">
          <ReminderForm userId={user.uid} user={user} senderName={username} preMessage={user.ctaText} />
        </StaffPanel>
      )}
      <StaffPanel label="Add News / In-App-Notes">
        <Typography>Add a special Note into the user field:</Typography>
        <PersonCards user={user} cards={[{ ...RICH_TEXT_CARD, params: ['news'] }]} />
        <Typography sx={{ marginBottom: 1.5 }}>Send Message</Typography>
        <SupportChatBox user={user} groupId={SERVICE} isCoach />
      </StaffPanel>
      <StaffPanel label="Change CTA and Goal">
        <PersonCards user={user} cards={[GOALS_CARD]} />
        <DialogButtons labels={['Nudges', 'Coaching Plan']} title="Program Pools and Modules">
          <Stack spacing={3}>
            <ClientProgramEditor user={user} />
            <ClientGoalsPanel user={user} />
          </Stack>
        </DialogButtons>
      </StaffPanel>
    </>
  );
}
