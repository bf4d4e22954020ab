/*
 * Offers thumbs, and on request a comment, for one sentence of a message. Every choice goes
 * through `rate`, which starts the write by `rateSentence` in the background and tells the parent
 * at once. What is shown as chosen is not kept here but read from the message, so it changes when
 * a new copy of the message comes in. Only the draft of a comment and the state of its dialog are
 * local.
 */
import SwitchIcon from '@mui/icons-material/AutorenewRounded';
import NoCommentIcon from '@mui/icons-material/ChatBubbleOutlineRounded';
import CommentIcon from '@mui/icons-material/ChatRounded';
import Button from '@mui/material/Button';
import IconButton from '@mui/material/IconButton';
import Tooltip from '@mui/material/Tooltip';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import type { ShownMessage } from '../messages/ShownMessage';
import { MessageField } from '../voice/MessageField';
import { type Rating, rateSentence } from './rateSentence';
import { Thumb } from './Thumb';

const SHORTEST_COMMENT = 5;

interface Props {
  message: ShownMessage;
  /** The sentence's place in the message's `text`. */
  position: number;
  withComment?: boolean;
  /** Asks for another question. Its button takes the place of the thumb down. */
  switchHandler?: () => void;
  /**
   * Called without waiting for the write, after a thumb as after a comment, and also if the thumb
   * already stood and nothing is written.
   */
  onRated?: () => void;
}

/** The buttons by which a person judges one sentence of the coach. */
export function SentenceFeedback({ message, position, withComment, switchHandler, onRated }: Props) {
  const gateway = useGateway();
  // The list may be missing or end before this position; then neither thumb is chosen.
  const vote = message.voteUser?.[position];

  function rate(rating: Rating) {
    inBackground(gateway, rateSentence(gateway, message, position, rating), 'rateSentence');
    onRated?.();
  }

  return (
    <div>
      <Thumb direction="up" vote={vote} onClick={() => rate({ vote: 'up' })} />
      {withComment && (
        <CommentButton stored={message.voteFeedback?.[position]} onSend={(comment) => rate({ comment })} />
      )}
      {switchHandler ? (
        <Tooltip title="Change Question">
          <IconButton onClick={() => switchHandler()}>
            <SwitchIcon fontSize="small" sx={{ color: 'mutedText' }} />
          </IconButton>
        </Tooltip>
      ) : (
        <Thumb direction="down" vote={vote} onClick={() => rate({ vote: 'down' })} />
      )}
    </div>
  );
}

function CommentButton({ stored = '', onSend }: { stored?: string; onSend(comment: string): void }) {
  const [isOpen, setOpen] = useState(false);
  // Until something is typed the field follows the stored comment. The default stands in for
  // undefined only, so a field that has been emptied stays empty.
  const [typed = stored, setTyped] = useState<string>();
  const Icon = stored ? CommentIcon : NoCommentIcon;
  // Leaves the draft alone: it is there again when the dialog is reopened.
  const close = () => setOpen(false);

  function send() {
    // 'Good' has four characters, so nothing happens and the dialog stays open; 'Great' has five
    // and is sent.
    if (typed.length < SHORTEST_COMMENT) return;
    close();
    // Lets the field follow the stored comment again. `typed` still holds the text in this call,
    // so it can be sent afterwards.
    setTyped(undefined);
    onSend(typed);
  }

  const actions = (
    <Button variant="outlined" onClick={close}>
      Close
    </Button>
  );

  return (
    <>
      <IconButton aria-label={stored ? 'Edit comment' : 'Comment'} onClick={() => setOpen(true)}>
        <Icon fontSize="small" sx={{ color: stored ? 'accentText' : 'mutedText' }} />
      </IconButton>
      <SmallDialog open={isOpen} onClose={close} title="Feedback" actions={actions}>
        <Typography sx={{ marginBottom: 2 }}>Please share your feedback to improve Velmo?</Typography>
        <MessageField
          autoFocus
          placeholder="What is in your mind?"
          value={typed}
          onChange={setTyped}
          onSend={send}
          invitingLength={SHORTEST_COMMENT}
        />
      </SmallDialog>
    </>
  );
}
