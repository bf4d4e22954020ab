import { stripValueVariant } from '@/core/data/catalogue/lookups';
import type { Chat } from '../session/Chat';
import { write } from '../turns/chatWrites';

const BEFORE_THE_FIRST_ANSWER = ['created', 'session_requested'];

/**
 * A note in the diary opens the day's dialogue, and a look into the catalogue makes one before anything is chosen.
 * So until its first answer a dialogue follows the plan; else its goals and tips would go to the module left behind.
 */
export function fileUnderMainModule(chat: Chat): void {
  const { dialogue, user } = chat.getState();
  if (!dialogue || !BEFORE_THE_FIRST_ANSWER.includes(dialogue.phase ?? '')) return;
  const { currentCategory, currentLeadershipQuality, todaysLeadershipQuality = '' } = user;
  if (stripValueVariant(dialogue.currentLeadershipQuality) === stripValueVariant(currentLeadershipQuality))
    return;

  const plan = { currentCategory, currentLeadershipQuality, todaysLeadershipQuality };
  write(chat, (writes) => writes.update(chat.gateway.dialogue(dialogue.id), plan));
}
