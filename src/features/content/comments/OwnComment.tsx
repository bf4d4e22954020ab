/*
 * Shows the person's own comment on an item either as a field to write in or as the stored text
 * with an edit button. The draft is kept per item and overrides the stored text until a save
 * clears it. Saving masks addresses, trims, and hands the write to `carryOut` with a callback that
 * puts the draft back. Once the text passes `isShownComment`, the name switch, the votes and the
 * replies appear below it.
 */
import PersonIcon from '@mui/icons-material/AccountCircleRounded';
import EditIcon from '@mui/icons-material/EditOutlined';
import HiddenIcon from '@mui/icons-material/VisibilityOffOutlined';
import VisibleIcon from '@mui/icons-material/VisibilityOutlined';
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import IconButton from '@mui/material/IconButton';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { cutText } from '@/core/data/cutText';
import { isShownComment, LONGEST_COMMENT } from '@/core/data/records/contentEngagement';
import { useDraft } from '@/core/data/session/useDraft';
import { MessageField } from '@/features/conversation/voice/MessageField';
import { carryOut } from '../engagement/Reading';
import { type Commenting, isNameShown, saveContentComment, showName } from './commentDeeds';
import { maskAddresses } from './maskAddresses';
import { Replies } from './Replies';
import { useReplyField } from './useReplyField';

interface Props {
  commenting: Commenting;
  /** Runs the action if the person may comment yet, and else says why not. */
  ifUnlocked(action: () => void): void;
  messageSubmit?: (text: string) => void;
}

const SHORTEST_COMMENT = 10;
const ROW = { display: 'flex', alignItems: 'center', gap: 0.75 };

/** The person's own comment, with what others have answered. */
export function OwnComment({ commenting, ifUnlocked, messageSubmit }: Props) {
  const { record, user, item } = commenting;
  const { commentVotes = 0, commentsBack = [] } = record;
  // Cut to the same bound as the field, so an overlong stored text can be edited and compared with
  // the draft at that length.
  const stored = cutText(record.comment ?? '', LONGEST_COMMENT);
  // With no draft the stored text shows through, so `setDraft(undefined)` is enough to fall back
  // to the record.
  const [draft = stored, setDraft] = useDraft(`content/${item.id}/comment`);
  // A draft that only comes back does not take the focus.
  const [wasEditTapped, setEditTapped] = useState(false);
  const reply = useReplyField(commenting, user.uid, commentsBack);
  // The field opens on a tap, for a draft that differs from the stored text, or when nothing is
  // stored yet. Without the middle case, a draft kept from an earlier visit would stay out of
  // sight.
  const isEditing = wasEditTapped || draft !== stored || !stored;
  // Masked while still being typed, so the length test for sending counts what would be saved:
  // "see " followed by an address of twenty characters counts as 5, below the 10 needed.
  const comment = isEditing ? maskAddresses(draft).trim() : stored;
  const isVisible = isNameShown(record);

  // `draft` and `comment` are this render's values, so clearing the state first loses neither. The
  // callback restores the raw draft rather than the masked text, and `messageSubmit` is called
  // without waiting for the write.
  function save() {
    setDraft(undefined);
    setEditTapped(false);
    carryOut(commenting, saveContentComment(commenting, comment), 'comment', () => setDraft(draft));
    messageSubmit?.(comment);
  }

  return (
    <Card sx={{ display: 'grid', gap: 1, padding: 2 }}>
      {isEditing ? (
        <MessageField
          placeholder="Share what's on your mind with other people."
          value={draft}
          longest={LONGEST_COMMENT}
          onChange={(text) => ifUnlocked(() => setDraft(text))}
          onSend={() => ifUnlocked(save)}
          maySend={comment.length >= SHORTEST_COMMENT}
          autoFocus={wasEditTapped}
        />
      ) : (
        <div>
          <Box sx={ROW}>
            <PersonIcon fontSize="small" sx={{ color: 'accentText' }} />
            <Typography variant="body2" sx={{ flex: 1, fontWeight: 700 }}>
              Me
            </Typography>
            <IconButton aria-label="Edit comment" size="small" onClick={() => setEditTapped(true)}>
              <EditIcon fontSize="small" />
            </IconButton>
          </Box>
          <Typography>“{stored}”</Typography>
        </div>
      )}
      {isShownComment(comment) && (
        <>
          <Typography component="div" variant="body2" color="textSecondary" sx={ROW}>
            <IconButton
              aria-label={isVisible ? 'Hide my name' : 'Show my name'}
              size="small"
              edge="start"
              disabled={isEditing}
              onClick={() => carryOut(commenting, showName(commenting, !isVisible), 'change')}
            >
              {isVisible ? <VisibleIcon fontSize="small" /> : <HiddenIcon fontSize="small" />}
            </IconButton>
            {isVisible ? 'Username visible' : 'Name is hidden'}
            <b> Upvotes - {Math.max(0, commentVotes)}</b>
          </Typography>
          <Replies commenting={commenting} author={user.uid} replies={commentsBack} />
          {commentsBack.length > 0 && reply.field}
        </>
      )}
    </Card>
  );
}
