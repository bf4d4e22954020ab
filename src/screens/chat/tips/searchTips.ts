import type { ModuleEntry } from '@/core/data/catalogue/entries';
import type { Chat } from '../session/Chat';
import { rankTips } from './rankTips';
import { readTips } from './readTips';
import { tipSearch } from './tipSearch';

/** Finds tips for the question in play. After a reply the old ones go at once. A newer search calls this one off. */
export async function searchTips(chat: Chat, catalogue: readonly ModuleEntry[], afterReply = false) {
  const { messages, user } = chat.getState();
  if (messages.length === 0) return;
  let isWanted = true;
  chat.lifetime.hold('tips', () => () => {
    isWanted = false;
  });
  if (afterReply) chat.setState({ tips: undefined });

  const search = tipSearch({ messages, user, catalogue, afterReply });
  const rows = await readTips(chat, search).catch((error) => {
    console.warn('failure load questions', error);
    return [];
  });
  if (isWanted) chat.setState({ tips: rankTips(rows, search, user) });
}
