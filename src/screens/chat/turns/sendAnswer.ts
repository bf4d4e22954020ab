import type { Chat, Dialogue } from '../session/Chat';
import { passTurn } from '../session/pace';
import { isControlWord } from '../transcript/isControlWord';
import { askAgent } from './askAgent';
import { askQuestioning, usesQuestioning } from './askQuestioning';
import { writeAnswer } from './chatWrites';
import { tellUnheard } from './tellUnheard';
import { voteFor, voteQuestion } from './voteQuestion';

/** Takes the person's turn and returns the dialogue, or nothing when it is not their turn. */
export function beginTurn(chat: Chat): Dialogue | undefined {
  const { dialogue, takesAnswer } = chat.getState();
  if (!dialogue || !takesAnswer) return undefined;
  passTurn(chat);
  chat.setState({ draft: '', draftIsSuggested: false });
  return dialogue;
}

/** Any answer after the first. Settles when the reply is stored on the device. */
export async function sendAnswer(chat: Chat, answer: string): Promise<void> {
  // What was typed comes before a tapped answer, which can be tapped again.
  const ownWords = chat.getState().draft || (isControlWord(answer) ? '' : answer);
  const dialogue = answer ? beginTurn(chat) : undefined;
  if (!dialogue) return;
  const { tab } = chat.getState();
  const isKept = await writeAnswer(
    chat,
    dialogue,
    {
      text: answer,
      typed: ownWords,
      // What the agent could not hear may be a cry for help, which the questioning function would ask past.
      tell: (chat, dialogue, said, isRetry) =>
        !isRetry && usesQuestioning(chat.getState().user, dialogue, said)
          ? askQuestioning(chat, dialogue, said, tab)
          : askAgent(chat, dialogue, said, tab),
    },
    (writes) => {
      if (dialogue.phase === 'session_ended' || dialogue.phase === 'created') {
        writes.update(chat.gateway.dialogue(dialogue.id), { phase: 'running' });
      }
    },
  );
  if (!isKept) return;
  voteQuestion(chat, voteFor(answer));
  await tellUnheard(chat);
}
