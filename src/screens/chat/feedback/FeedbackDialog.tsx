/*
 * Collects a vote and a comment on the chat, opens the rating of single questions on request, and
 * shows the session's results. A vote is stored at the tap, whereas the comment stays in local
 * state until the dialog closes or the person leaves. Closing, sending, saving and taking an idea
 * all go through `close`; leaving the chat hands the comment to `leaveWithFeedback` instead.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Divider from '@mui/material/Divider';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useNavigate } from 'react-router';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import { ROUTES } from '@/core/routes';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { MessageFeedback } from '@/features/conversation/feedback/MessageFeedback';
import { Thumb } from '@/features/conversation/feedback/Thumb';
import { MessageField } from '@/features/conversation/voice/MessageField';
import { ShareButtons } from '@/features/profile/sharing/ShareButtons';
import { useChat, useChatState } from '../screen/ChatContext';
import { leaveWithFeedback } from '../session/leaving';
import { write } from '../turns/chatWrites';
import { SessionInsights } from './SessionInsights';

/** Rates the chat as a whole and its questions, and shows what it has brought. However it closes, the comment is kept. */
export function FeedbackDialog({ open, onClose }: { open: boolean; onClose(): void }) {
  const chat = useChat();
  const navigate = useNavigate();
  const dialogue = useChatState((state) => state.dialogue);
  const [comment, setComment] = useState('');
  // Nothing here turns it back, so once opened the ratings stay open as long as the component is
  // mounted.
  const [ratesQuestions, setRatesQuestions] = useState(false);
  // Stands after the hooks, as React needs the same hooks in the same order on every render.
  if (!dialogue) return null;

  // Only the beginning of the phase is compared further down, so any phase that starts with
  // 'session_ended' offers to leave the chat, and a missing one does not.
  const { vote, phase } = dialogue;
  // Callers pass just the field that changes, so a vote does not carry an unfinished comment with
  // it.
  const store = (changes: Pick<DialogueRecord, 'vote' | 'feedback'>) =>
    write(chat, (writes) => writes.update(chat.gateway.dialogue(dialogue.id), changes));

  function close() {
    // The field starts empty even if feedback was stored before. Skipping an empty comment keeps a
    // mere look into the dialog from overwriting it.
    if (comment) store({ feedback: comment });
    onClose();
  }

  // Does not call `close`, so the comment is not also stored from here. It is passed on even when
  // empty, and before the route changes.
  function leave() {
    leaveWithFeedback(chat, comment);
    navigate(ROUTES.HOME);
  }

  return (
    <SideDialog open={open} onClose={close} title="Feedback">
      <Stack spacing={2}>
        <Typography variant="h3" align="center">
          What is your feedback and what do you wish to be enhanced?
        </Typography>
        <Box
          role="group"
          aria-label="Rate this chat"
          sx={{ display: 'flex', justifyContent: 'center', gap: 4 }}
        >
          {(['up', 'down'] as const).map((direction) => (
            <Thumb
              key={direction}
              direction={direction}
              vote={vote}
              size={44}
              onClick={() => store({ vote: vote === direction ? '' : direction })}
            />
          ))}
        </Box>
        <MessageField
          sendsEmpty
          placeholder="Please share your feedback with the Technical Support"
          value={comment}
          onChange={setComment}
          onSend={close}
        />
        <Box sx={{ display: 'flex' }}>
          {phase?.startsWith('session_ended') && (
            <Button variant="outlined" color="secondary" onClick={leave}>
              Leave Chat
            </Button>
          )}
          <Button variant="contained" onClick={close} sx={{ marginLeft: 'auto' }}>
            Save Feedback
          </Button>
        </Box>
        <VoteReply vote={vote} comment={comment} />
        <Divider />
        <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', minHeight: 40 }}>
          <Typography variant="h5" component="h3">
            Rate Questions
          </Typography>
          {!ratesQuestions && (
            <Button variant="outlined" color="secondary" onClick={() => setRatesQuestions(true)}>
              Rate Questions
            </Button>
          )}
        </Box>
        {ratesQuestions && <MessageFeedback dialogue={dialogue} />}
        <Divider />
        <SessionInsights dialogue={dialogue} onLeave={close} />
      </Stack>
    </SideDialog>
  );
}

/**
 * Answers the vote: thanks to 'up' the person can share, and any other vote brings a note on who
 * receives the feedback. The comment comes straight from the field, so the share buttons have it
 * before it is stored.
 */
function VoteReply({ vote, comment }: { vote: DialogueRecord['vote']; comment: string }) {
  // Covers a vote not yet cast as well as the '' that is stored when the chosen thumb is tapped
  // again.
  if (!vote) return null;
  return vote === 'up' ? (
    <div>
      <Typography align="center">Share your AI Coach experience with others:</Typography>
      <ShareButtons feedback={comment} />
    </div>
  ) : (
    <Typography align="center">
      The Technical Support will receive this feedback. <br />
      If there is anything you would like Velmo to improve, please let us know.
    </Typography>
  );
}
