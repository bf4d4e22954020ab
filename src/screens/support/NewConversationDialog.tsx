/*
 * Lets a person start a support conversation, or a coach start one with a client, from a topic and
 * a first question. Both texts live as drafts, so they outlast a closed dialog. On Start the
 * drafts are emptied first and the request is sent through useSave; success closes the dialog,
 * failure puts the texts back. The save state also drives the buttons, the hint and the failure
 * message.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import OutlinedInput from '@mui/material/OutlinedInput';
import Typography from '@mui/material/Typography';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Person } from '@/core/data/records/user';
import { useDraft } from '@/core/data/session/useDraft';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { channelOf } from '@/core/data/user/notifyUser';
import { useSave } from '@/core/data/useSave';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { createSupportDialogue } from '@/features/support/conversations/supportConversation';
import { clientName } from '@/features/support/teams/clientName';
import type { Inbox } from './inboxes';

interface Props {
  inbox: Inbox;
  /** Whom a coach writes to. */
  client?: Person;
  open: boolean;
  onClose(): void;
}

export function NewConversationDialog({ inbox: { groupId }, client, open, onClose }: Props) {
  const gateway = useGateway();
  const writer = useSessionUser();
  // Keeps a separate draft for each group and client. Without a client the last part is empty, as
  // in conversation/#TEAM/, so that draft never mixes with one meant for a client.
  const subject = `conversation/${groupId}/${client?.uid ?? ''}`;
  const [topic = '', setTopic] = useDraft(`${subject}/topic`);
  const [question = '', setQuestion] = useDraft(`${subject}/question`);
  const { state, busy, save } = useSave();
  // Spaces at the ends do not count. The topic needs at least 4 characters and the question at
  // least 3: "Gym " is too short, "Gyms" is enough.
  const isComplete = topic.trim().length > 3 && question.trim().length > 2;

  async function start() {
    // Takes the texts before the drafts are emptied. Without a client, user is undefined.
    const request = { groupId, user: client, topic, question };
    // Without a connection it waits on the device, and after a reload it would stand here a second time.
    setTopic(undefined);
    setQuestion(undefined);
    // The dialog closes only once saving has succeeded. Until then the person may close it
    // themselves, and the label reads Close instead of Cancel because the request is already on
    // its way.
    if (await save(() => createSupportDialogue(gateway, writer, request))) return onClose();
    // Puts the old text back only if the draft is still undefined. Anything typed while the
    // request was running wins, even a field that was typed in and emptied again.
    setTopic((typed) => typed ?? topic);
    setQuestion((typed) => typed ?? question);
  }

  // The hint is held back while busy, because start has just emptied the fields and isComplete is
  // false by then. Without that check it would ask for texts that were already sent.
  return (
    <SideDialog
      open={open}
      onClose={onClose}
      title="Add personal conversation"
      closeLabel={busy ? 'Close' : 'Cancel'}
      busy={busy}
      actions={
        <>
          <Box sx={{ flex: 1, pl: 1 }}>
            {!isComplete && !busy && (
              <Typography color="textSecondary">Please provide a topic and comment</Typography>
            )}
            <SaveStatus state={state} failedText="The conversation could not be started. Please try again." />
          </Box>
          <Button disabled={!isComplete || busy} onClick={start}>
            Start
          </Button>
        </>
      }
    >
      <Box sx={{ display: 'grid', gap: 2 }}>
        <Typography variant="h6" component="h3">
          Start a new conversation
        </Typography>
        {client && (
          <Typography>
            Client: <b>{clientName(client)}</b>
            <br />
            Notification: {channelOf(client) ?? 'in-app'}
          </Typography>
        )}
        <Field label="Title of topic or request" hint="Add a topic..." value={topic} onChange={setTopic} />
        <Field
          label="Question or comment"
          hint="Add a question..."
          rows={3}
          value={question}
          onChange={setQuestion}
        />
      </Box>
    </SideDialog>
  );
}

interface FieldProps {
  label: string;
  hint: string;
  rows?: number;
  value: string;
  onChange(text: string): void;
}

/**
 * A labelled text field that grows with its content. The label element wraps the input, which ties
 * the two together without an id. Without rows it starts at the input's default height.
 */
function Field({ label, hint, rows, value, onChange }: FieldProps) {
  return (
    <Typography component="label" sx={{ display: 'grid', gap: 0.5 }}>
      {label}
      <OutlinedInput
        multiline
        minRows={rows}
        placeholder={hint}
        value={value}
        onChange={(event) => onChange(event.target.value)}
      />
    </Typography>
  );
}
