import Typography from '@mui/material/Typography';
import { DialogueStageStepper } from '@/features/results/DialogueStageStepper';
import { SessionResultsCard } from '@/features/results/SessionResultsCard';
import { useChat, useChatState } from '../screen/ChatContext';
import type { Dialogue } from '../session/Chat';
import { hasEnded } from '../session/chatView';
import { submitInspiration } from '../session/pace';
import { NewcomerAgenda } from '../views/NewcomerAgenda';

/** What the session has brought so far. `onLeave` comes before an idea goes into the answer field. */
export function SessionInsights({ dialogue, onLeave }: { dialogue: Dialogue; onLeave(): void }) {
  const chat = useChat();
  const isGuided = useChatState(({ way }) => way !== 'mentor');

  function takeIdea(idea: string) {
    onLeave();
    submitInspiration(chat, idea);
  }

  return (
    <>
      <SessionResultsCard
        dialogue={dialogue}
        showIdeas
        // After the end there is no answer field to take an idea, so it opens for reading.
        messageSubmit={hasEnded(dialogue) ? undefined : takeIdea}
        hasHelp
      />
      {!dialogue.wordCollection && isGuided && dialogue.dialogueStage && (
        <>
          <Typography variant="h5" component="h3">
            Conversation
          </Typography>
          <DialogueStageStepper stages={dialogue.dialogueStage} />
        </>
      )}
      <NewcomerAgenda />
    </>
  );
}
