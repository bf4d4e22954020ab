import type { Chat, Dialogue } from '../session/Chat';
import { passTurn } from '../session/pace';
import { isControlWord } from '../transcript/isControlWord';
import { askAgent } from './askAgent';
import { askQuestioning, usesQuestioning } from './askQuestioning';
import { addMessage, writeAnswer } from './chatWrites';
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
  const { user, messages } = chat.getState();
  let uid = '';
  const isKept = await writeAnswer(chat, ownWords, (writes) => {
    uid = addMessage(chat, writes, dialogue, { isCoach: false, text: [answer] });
    if (dialogue.phase === 'session_ended' || dialogue.phase === 'created') {
      writes.update(chat.gateway.dialogue(dialogue.id), { phase: 'running' });
    }
  });
  if (!isKept) return;
  voteQuestion(chat, voteFor(answer));

  // The listener may be slower than the agent, so the turn does not count on it for its own answer.
  const said = [...messages, { uid, isCoach: false, text: [answer], utteranceClass: [] }];
  await (usesQuestioning(user, dialogue) ? askQuestioning : askAgent)(chat, dialogue, said);
}
