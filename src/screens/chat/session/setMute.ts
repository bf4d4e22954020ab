import { write } from '../turns/chatWrites';
import type { Chat } from './Chat';

/** Fast mode never speaks, so who wants the voice loses it. */
export function setMute(chat: Chat, muteAudio: boolean): void {
  const changes = muteAudio ? { muteAudio } : { muteAudio, 'features.fastmode': false };
  write(chat, (writes) => writes.update(chat.gateway.user(chat.getState().user.uid), changes));
}
