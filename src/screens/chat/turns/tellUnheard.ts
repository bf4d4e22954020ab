import { exchangeUnderWay, noteExchange } from '../session/agentLine';
import type { Chat } from '../session/Chat';
import { dropUnheard, isUnheard, unheardIn } from '../session/unheard';
import { until } from '../session/until';

const FIRST_RETRY_MS = 1500;
const LONGEST_RETRY_MS = 30_000;

/**
 * Tells the agent what it has not heard: one answer after the other, each until it is heard. Settles once all of it is,
 * or at the first failure; the chat then tries again by itself.
 */
export async function tellUnheard(chat: Chat, retryMs = FIRST_RETRY_MS): Promise<void> {
  const id = chat.getState().dialogue?.id ?? '';
  chat.lifetime.release('retry');
  while (exchangeUnderWay(id)) await exchangeUnderWay(id);

  const { dialogue, messages } = chat.getState();
  const [answer] = unheardIn(id);
  if (!dialogue || !answer) return;
  // The listener may be slower than the agent, so the turn does not count on it for its own answer.
  const said = [...messages.filter(({ uid }) => !isUnheard(id, uid)), answer.message];
  const hearing = answer.tell(chat, dialogue, said, answer.wasTried);
  await noteExchange(
    id,
    hearing.then((outcome) => outcome === 'replied'),
  );

  if ((await hearing) === 'unheard' && unheardIn(id)[0] === answer) {
    answer.wasTried = true;
    const { firstUnheard = answer.message.uid } = chat.getState();
    chat.setState({ missed: 'answer', firstUnheard, takesAnswer: true, quote: undefined });
    return retryLater(chat, retryMs);
  }
  dropUnheard(id, (each) => each === answer);
  const [next] = unheardIn(id);
  if (!next) return;
  // By then the reply is listed too, which belongs to what was said before.
  await until(chat, (state) => state.messages.some(({ uid }) => uid === next.message.uid));
  return tellUnheard(chat);
}

/** Only in sight: of two tabs with this chat, one is enough. */
function retryLater(chat: Chat, retryMs: number) {
  const retry = () => {
    if (!globalThis.document?.hidden) void tellUnheard(chat, Math.min(2 * retryMs, LONGEST_RETRY_MS));
  };
  const occasions = ['online', 'visibilitychange'];
  chat.lifetime.hold('retry', () => {
    const timer = setInterval(retry, retryMs);
    for (const occasion of occasions) globalThis.addEventListener?.(occasion, retry);
    return () => {
      clearInterval(timer);
      for (const occasion of occasions) globalThis.removeEventListener?.(occasion, retry);
    };
  });
}
