import type { Chat, ChatState } from './Chat';

/** Waits for a state of the chat. Never settles once the chat is closed. */
export function until(chat: Chat, holds: (state: ChatState) => unknown): Promise<void> {
  const name = Symbol();
  return new Promise((resolve) => {
    function check(state: ChatState) {
      if (!holds(state)) return;
      chat.lifetime.release(name);
      resolve();
    }
    chat.lifetime.hold(name, () => chat.subscribe(check));
    if (!chat.lifetime.isOver()) check(chat.getState());
  });
}
