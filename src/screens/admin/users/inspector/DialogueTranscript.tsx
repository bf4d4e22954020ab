/*
 * Loads the messages of one dialogue and lists them, each with buttons that open one of two
 * training dialogs. The list keeps the message for which a dialog was opened, and the rows only
 * call back. The dialogs are loaded lazily and stand beside the list, so one of each serves all
 * rows.
 */
import FindLineIcon from '@mui/icons-material/ManageSearch';
import IntentIcon from '@mui/icons-material/PlaylistAdd';
import ButtonsIcon from '@mui/icons-material/SmartButton';
import Box from '@mui/material/Box';
import IconButton from '@mui/material/IconButton';
import Tooltip from '@mui/material/Tooltip';
import Typography from '@mui/material/Typography';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useRowsOnce } from '@/core/data/live/useQueryOnce';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { mayBeQuoted } from '@/features/conversation/distress';
import { transcriptQuery } from '@/features/conversation/transcriptQuery';
import { StaffLoading } from '@/screens/admin/frames/list/StaffPage';
import { type Dialogue, type Message, readMessage } from '../readRecords';
import { messageLabels } from './messageLabels';

const AddExampleDialog = lazyDialog(
  () => import('@/screens/admin/training/assigning/AddExampleDialog'),
  'AddExampleDialog',
);

const FindLineDialog = lazyDialog(
  () => import('@/screens/admin/training/lines/manager/FindLineDialog'),
  'FindLineDialog',
);

/** What was said, with the parser's labels. From each message a way leads to the bot's training. */
export function DialogueTranscript({ dialogue: { id, userId = '' } }: { dialogue: Dialogue }) {
  // A dialogue without a person is queried with an empty `userId`. `retry` is handed to the
  // failure notice.
  const { data, status, retry } = useRowsOnce(
    transcriptQuery(useGateway(), userId, id, { withStatements: true }),
  );
  // Holds the whole message, since the dialog needs its text and also a label: `intentCoach` for
  // the coach's words, `intentUser` for the person's.
  const example = useOpened<Message>();
  // Every row gets the callback for this, but only the coach's messages draw the button.
  const sought = useOpened<Message>();

  // These returns must stay below the hooks above, which have to run in the same order on each
  // render.
  if (status === 'loading') return <StaffLoading />;
  if (status === 'failed') return <LoadFailure what="The transcript" onRetry={retry} />;

  // Kept as a list, because `mayBeQuoted` judges a message together with the whole transcript and
  // not by itself.
  const messages = data.map(readMessage);
  return (
    <>
      <Box component="ol" aria-label="Transcript" sx={{ display: 'grid', gap: 0.5, margin: 0, padding: 0 }}>
        {messages.map((message) => (
          <Said
            key={message.id}
            message={message}
            onFindLine={() => sought.show(message)}
            onIntent={mayBeQuoted(messages, message) ? () => example.show(message) : undefined}
          />
        ))}
      </Box>
      {sought.subject && <FindLineDialog {...sought.dialog} source={sought.subject.text ?? ''} />}
      {example.subject && (
        <AddExampleDialog
          {...example.dialog}
          source={example.subject.text ?? ''}
          label={example.subject.isCoach ? example.subject.intentCoach : example.subject.intentUser}
        />
      )}
    </>
  );
}

interface SaidProps {
  message: Message;
  /**
   * Set for every message, unlike `onIntent`, as the row itself decides whether to show the
   * button.
   */
  onFindLine(): void;
  /** Missing for what was said in confidence. */
  onIntent: (() => void) | undefined;
}

/**
 * Both sides share this row. The coach's has a shaded background, the button for finding the line
 * and, if answers were offered, a mark for them. The intent button depends on `onIntent` alone, so
 * it can appear on either side.
 */
function Said({ message, onFindLine, onIntent }: SaidProps) {
  // With these defaults a message without text or buttons still gets its row. Text parts become
  // lines: `['Hi', 'How are you?']` is joined by a line break, which `pre-line` keeps visible.
  const { isCoach, text = [], buttons = [] } = message;
  const { reading, module } = messageLabels(message);
  return (
    <Box
      component="li"
      sx={{
        display: 'flex',
        gap: 1,
        padding: 1,
        borderRadius: 1,
        backgroundColor: isCoach ? 'action.selected' : undefined,
      }}
    >
      <Box
        sx={{
          display: 'flex',
          flexDirection: 'column',
          alignItems: 'center',
          '& > button': { color: 'accentText' },
        }}
      >
        {isCoach && (
          <Tooltip title="Update utterance questions" disableInteractive>
            <IconButton size="small" onClick={onFindLine}>
              <FindLineIcon fontSize="small" />
            </IconButton>
          </Tooltip>
        )}
        {onIntent && (
          <Tooltip title="Add Intent training data" disableInteractive>
            <IconButton size="small" onClick={onIntent}>
              <IntentIcon fontSize="small" />
            </IconButton>
          </Tooltip>
        )}
        {isCoach && buttons.length > 0 && (
          <ButtonsIcon
            fontSize="small"
            titleAccess="With answer buttons"
            sx={{ color: 'themeAlertOrange' }}
          />
        )}
      </Box>
      <Box sx={{ flex: 1, minWidth: 0, overflowWrap: 'anywhere' }}>
        <Typography sx={{ whiteSpace: 'pre-line' }}>
          <b>{isCoach ? 'Velmo:' : 'User:'}</b> <br />
          {text.join('\r\n')}
        </Typography>
        <Typography variant="caption" component="p" color="textSecondary" align="right">
          {reading}
          <b>{module}</b>
        </Typography>
      </Box>
    </Box>
  );
}
