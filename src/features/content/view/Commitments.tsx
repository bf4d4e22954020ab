/*
 * Shows the actions of an opened item as rows that turn into goals when tapped, with one more row
 * for a goal in the person's own words. Both ways end in commit, which checks the length, shows a
 * message, carries out the deed, and passes the text on to the chat or the diary. The typed text
 * lives in a draft and the last saved goal in local state, and the own row shows whichever
 * applies.
 */
import AddIcon from '@mui/icons-material/AddCircleOutlineRounded';
import RenewIcon from '@mui/icons-material/ChangeCircleRounded';
import EditIcon from '@mui/icons-material/EditRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Card from '@mui/material/Card';
import ListItemButton from '@mui/material/ListItemButton';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { type Ref, useState } from 'react';
import type { ContentEngagementRecord } from '@/core/data/records/contentEngagement';
import { useDraft } from '@/core/data/session/useDraft';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { actionsOf } from '../ContentItem';
import { addAction, addExistingAction, isLongEnoughToCommit } from '../engagement/commitments';
import { carryOut, type Reading, tellDiary } from '../engagement/Reading';
import { Section } from './Section';

interface Props {
  ref: Ref<HTMLElement>;
  reading: Reading;
  record: ContentEngagementRecord;
  takeIntoChat?: (text: string) => void;
}

/**
 * The message is also compared with this constant to choose the error colour, so both places must
 * use it.
 */
const TOO_SHORT = 'Description is too short';
const ROW = { gap: 1.5, paddingBlock: 1.25, fontSize: 16 };

/** The item's actions, and one of the person's own, each a tap away from being a goal. */
export function Commitments({ ref, reading, record: { actions: taken = [] }, takeIntoChat }: Props) {
  const actions = actionsOf(reading.item);
  const [message, setMessage] = useState('');
  const [ownGoal, setOwnGoal] = useState('');
  // Without a draft the field falls back to the last saved goal. An emptied field is a draft of
  // its own and does not bring the goal back.
  const [ownText = ownGoal, setOwnText] = useDraft(`content/${reading.item.id}/commitment`);
  const [isEditing, setEditing] = useState(false);
  // Stands after the hooks, which React needs in the same order on each render. An item without
  // actions offers no own commitment either.
  if (actions.length === 0) return null;

  // The deed is compared by identity to choose the message, so a wrapped addAction would be
  // announced as an update.
  function commit(text: string, deed: typeof addAction, giveBack?: () => void) {
    if (!isLongEnoughToCommit(text)) return setMessage(TOO_SHORT);
    setMessage(deed === addAction ? 'Added Action to Goals' : 'Updated action in Goals');
    // The message is shown before the deed is carried out; this callback takes it back and lets
    // the caller restore its own state.
    carryOut(reading, deed(reading, text), 'commitment', () => {
      setMessage('');
      giveBack?.();
    });
    // Inside a chat the text goes into the answer, and the diary is not told.
    if (takeIntoChat) return takeIntoChat(text);
    const question = `What do you think about: ${reading.item.title}`;
    tellDiary(reading, { answer: text, question, utteranceClass: 'utter_ask_activity' });
  }

  function saveOwn() {
    const text = ownText.trim();
    const isDone = isLongEnoughToCommit(text);
    // A text that is too short keeps the field open with its draft, and commit then only shows the
    // message.
    setEditing(!isDone);
    if (isDone) {
      setOwnGoal(text);
      // Dropping the draft makes the row show the goal just set above.
      setOwnText(undefined);
    }
    // If the commitment is given back, the text becomes a draft again and the field reopens, so
    // nothing has to be retyped.
    commit(text, addAction, () => {
      setOwnText(text);
      setEditing(true);
    });
  }

  // Affects only how the closed row looks: a draft of three characters is kept but shown as the
  // invitation to add one.
  const hasOwnText = ownText.length > 3;
  return (
    <Section ref={ref} title="Commitments" mark={taken.length > 0 && 'done'}>
      <Card>
        {actions.map((action) => {
          // An action counts as taken by its exact text, so one that has been reworded appears as
          // new.
          const isTaken = taken.includes(action);
          return (
            <ListItemButton
              key={action}
              onClick={oncePerTap(() => commit(action, isTaken ? addExistingAction : addAction))}
              sx={ROW}
            >
              {isTaken ? (
                <RenewIcon titleAccess="Renew" sx={{ color: 'successText' }} />
              ) : (
                <AddIcon titleAccess="Commit" sx={{ color: 'accentText' }} />
              )}
              {action}
            </ListItemButton>
          );
        })}
        {isEditing ? (
          <Box sx={{ display: 'flex', alignItems: 'center', gap: 1.5, padding: 2 }}>
            <TextField
              placeholder="My follow up activity"
              slotProps={{ htmlInput: { 'aria-label': 'My follow up activity' } }}
              value={ownText}
              onChange={(event) => setOwnText(event.target.value)}
              multiline
              fullWidth
              autoFocus
            />
            <Button onClick={oncePerTap(saveOwn)}>Save</Button>
          </Box>
        ) : (
          <ListItemButton
            onClick={oncePerTap(() => setEditing(true))}
            sx={{ ...ROW, color: hasOwnText ? 'inherit' : 'accentText' }}
          >
            {hasOwnText ? <EditIcon titleAccess="Edit" sx={{ color: 'successText' }} /> : <AddIcon />}
            {hasOwnText ? <span dir="auto">{ownText}</span> : 'Add another commitment...'}
          </ListItemButton>
        )}
      </Card>
      <Typography
        role="status"
        align="center"
        sx={{ color: message === TOO_SHORT ? 'errorText' : 'successText' }}
      >
        {message}
      </Typography>
    </Section>
  );
}
