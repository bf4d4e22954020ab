/*
 * Shows one support conversation in a side dialog, with a field for replies and, if asked for, a
 * button that archives it. The draft is stored under the conversation's id, and the same id serves
 * as the React key, so another conversation starts with fresh state. Sending and archiving go
 * through `useSave`, whose state feeds the message about success or failure.
 */
import ArchiveIcon from '@mui/icons-material/ArchiveOutlined';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isAdmin } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { asText } from '@/core/data/storedText';
import { useSave } from '@/core/data/useSave';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { ConversationMessages } from './ConversationMessages';
import { DraftField, useMessageDraft } from './DraftField';
import { archiveDialogue, type Conversation, type Setting, sendSupportMessage } from './supportConversation';

/**
 * Whatever the dialog doesn't take out by name remains in `setting` and goes along with each
 * message sent.
 */
interface Props extends Setting {
  /** As it was at the opening: the dialog outlasts the row that it came from, and an archiving by the other side. */
  conversation: Conversation;
  open: boolean;
  onClose(): void;
  /**
   * Removes the reply field, and the archive button too, even if `offersArchive` is set.
   */
  readOnly?: boolean;
  /**
   * The button is passed as the `lead` of the messages, so a conversation without messages doesn't
   * show it.
   */
  offersArchive?: boolean;
}

/** A whole conversation. A draft survives closing, but never moves on to another conversation. */
export const SupportConversationDialog = (props: Props) => (
  <OneConversation key={props.conversation.id} {...props} />
);

function OneConversation({ conversation, open, onClose, readOnly, offersArchive, ...setting }: Props) {
  const gateway = useGateway();
  const writer = useSessionUser();
  // Unlike the chat box, this sends without `inPassing`, so a reply from here opens an archived
  // conversation again.
  const draft = useMessageDraft(conversation.id, (text) =>
    sendSupportMessage(gateway, writer, { ...setting, conversation, text }),
  );

  return (
    <SideDialog
      open={open}
      onClose={onClose}
      title="Conversation"
      closeLabel="Cancel"
      actions={!readOnly && <DraftField draft={draft} placeholder="What do you want to say?" />}
    >
      <Box sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 2, overflowWrap: 'anywhere' }}>
        <div>
          <Typography sx={{ fontWeight: 700 }}>Module: {asText(conversation.title)}</Typography>
          {isAdmin(writer) && (
            <Typography variant="body2" color="textSecondary">
              {conversation.userId}
            </Typography>
          )}
        </div>
        <ConversationMessages
          conversation={conversation}
          user={setting.user}
          lead={offersArchive && !readOnly && <ArchiveButton dialogueId={conversation.id} onDone={onClose} />}
        />
      </Box>
    </SideDialog>
  );
}

function ArchiveButton({ dialogueId, onDone }: { dialogueId: string; onDone(): void }) {
  const gateway = useGateway();
  const { state, save } = useSave();

  async function archive() {
    // `save` gives a falsy result on failure. The dialog then stays open, with the failure text
    // below the button; closing it regardless would hide that the conversation is still there.
    if (await save(() => archiveDialogue(gateway, dialogueId))) onDone();
  }

  return (
    <Box sx={{ textAlign: 'right' }}>
      <Button variant="outlined" color="secondary" startIcon={<ArchiveIcon />} onClick={archive}>
        Archive conversation
      </Button>
      <SaveStatus state={state} failedText="The conversation could not be archived. Please try again." />
    </Box>
  );
}
