import { getOrCreateCurrentDialogue } from '@/features/diary/getOrCreateCurrentDialogue';
import type { Chat } from '../session/Chat';
import { noteFailing } from './followDialogue';

const LOOK_UP_AGAIN_MS = 1500;

/** The id of the dialogue that is due. Without a connection it keeps trying. */
export async function findDialogue(chat: Chat): Promise<string> {
  try {
    const { currentDialogue } = await getOrCreateCurrentDialogue(chat.gateway, chat.getState().user);
    noteFailing(chat, 'lookUp', false);
    return currentDialogue;
  } catch (error) {
    console.warn('Could not find the current dialogue', error);
    noteFailing(chat, 'lookUp', true);
    await chat.lifetime.pause('lookUp', LOOK_UP_AGAIN_MS);
    return findDialogue(chat);
  }
}
