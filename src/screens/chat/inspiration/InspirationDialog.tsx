/*
 * Puts the current question, its explanation and two ways to an answer into a side dialog:
 * commitments drawn from tips, and a sentence built from words. Both wait for `tips` in the chat
 * state, and a progress display stands in until it is set. Text then leaves by one of two paths:
 * `suggest` passes it to `submitInspiration`, while `send` closes the dialog and sends it as the
 * answer. Once a sentence is begun, the commitments are hidden until it is restarted.
 */
import InfoIcon from '@mui/icons-material/InfoOutlined';
import ButtonBase from '@mui/material/ButtonBase';
import Divider from '@mui/material/Divider';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useConnection } from '@/core/platform/connection/useConnection';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { shorten } from '@/core/widgets/text/shorten';
import { useChat, useChatState } from '../screen/ChatContext';
import { submitInspiration } from '../session/pace';
import { questionTense } from '../transcript/questionTense';
import { sendAnswer } from '../turns/sendAnswer';
import { SentenceBuilder } from './builder/SentenceBuilder';
import { type Commitment, Commitments } from './Commitments';

const LONGEST_EXPLANATION = 100;

/** For a person who does not know what to answer. */
export function InspirationDialog({ open, onClose }: { open: boolean; onClose(): void }) {
  const chat = useChat();
  const messages = useChatState((state) => state.messages);
  const dialogue = useChatState((state) => state.dialogue);
  const searched = useChatState((state) => state.tips);
  const explainsInFull = useChatState((state) => state.explainsInFull);
  const [commitment, setCommitment] = useState<Commitment>({ type: 'will', isExpanded: false });
  const [isComposing, setComposing] = useState(false);
  const inPlay = dialogue && questionTense(messages, dialogue.dialogueType);
  // A search that found nothing falls back to the dialogue's own selection, and without a dialogue
  // the list is empty.
  const tips = searched?.found.length ? searched.found : (dialogue?.contentSelection ?? []);
  // Keeps the chosen type of commitment and undoes only the expansion.
  const collapse = () => setCommitment({ ...commitment, isExpanded: false });

  function suggest(text: string) {
    collapse();
    submitInspiration(chat, text);
  }

  // The dialog is closed first and the promise is not awaited, so closing does not wait for the
  // answer to go out.
  function send(text: string) {
    collapse();
    onClose();
    void sendAnswer(chat, text);
  }

  // Hiding the commitments also collapses them, so they come back unexpanded after a restart.
  function noteComposing(composes: boolean) {
    setComposing(composes);
    if (composes) collapse();
  }

  return (
    <SideDialog open={open} onClose={onClose} title="Inspiration" closeLabel="Cancel">
      <Stack spacing={2}>
        {inPlay && <Typography variant="h3">{inPlay.question}</Typography>}
        <Explanation
          text={dialogue?.currentExplanation}
          isWhole={explainsInFull}
          onUnfold={() => chat.setState({ explainsInFull: true })}
        />
        {!searched && <Searching />}
        {searched && tips.length > 0 && !isComposing && (
          <>
            <Commitments tips={tips} commitment={commitment} onChange={setCommitment} onChoose={suggest} />
            <Divider>or</Divider>
          </>
        )}
        {searched && (
          <SentenceBuilder
            selectorContext={inPlay?.tense}
            tips={tips}
            onComposing={noteComposing}
            messageSubmit={suggest}
            messageSend={send}
          />
        )}
      </Stack>
    </SideDialog>
  );
}

function Explanation({ text, isWhole, onUnfold }: { text?: string; isWhole: boolean; onUnfold(): void }) {
  if (!text) return null;
  // Only a text that `shorten` has changed becomes a button. A tap sets `explainsInFull` in the
  // chat state, so the unfolding is not lost with this component.
  const shown = isWhole ? text : shorten(text, LONGEST_EXPLANATION);
  return (
    <Typography
      {...(shown !== text && { component: ButtonBase, onClick: onUnfold })}
      color="textSecondary"
      sx={{ display: 'flex', alignItems: 'start', justifyContent: 'start', gap: 1, textAlign: 'left' }}
    >
      <InfoIcon fontSize="small" titleAccess="Inspiration" />
      {shown}
    </Typography>
  );
}

function Searching() {
  return (
    <LoadingProgress
      type="LoadingPageAnimated"
      loadingText="loading inspiration"
      firebaseConnectionSpeed={useConnection().speed}
    />
  );
}
