import { exchangeUnderWay, noteExchange } from '../session/agentLine';
import type { Chat, Dialogue } from '../session/Chat';
import { dropUnheard, isUnheard, type UnheardAnswer, unheardIn } from '../session/unheard';
import { until } from '../session/until';
import type { ChatMessage } from '../transcript/ChatMessage';

const FIRST_RETRY_MS = 1500;
const LONGEST_RETRY_MS = 30_000;
/** An agent that has nothing to say to an answer is asked about it no more often by itself. */
const MOST_EMPTY_REPLIES = 3;

/**
 * Tells the agent what it has not heard: one answer after the other, each until it is heard. Settles once all of it is,
 * or at the first failure; the chat then tries again by itself. What only ever gets empty replies waits for the person's
 * next words, and holds them up no further.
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
  await noteExchange(id, hear(chat, dialogue, answer, said));

  const isHopeless = (answer.emptyReplies ?? 0) >= MOST_EMPTY_REPLIES;
  if (isHopeless && unheardIn(id).length > 1) dropUnheard(id, (each) => each === answer);
  const [next] = unheardIn(id);
  if (!next) return;
  if (next === answer) {
    const { firstUnheard = answer.message.uid } = chat.getState();
    chat.setState({ missed: true, firstUnheard, takesAnswer: true, quote: undefined });
    return isHopeless ? undefined : retryLater(chat, retryMs);
  }
  // By then the reply is listed too, which belongs to what was said before.
  await until(chat, (state) => state.messages.some(({ uid }) => uid === next.message.uid));
  return tellUnheard(chat);
}

/** Tells whether there is a reply now. Without one the answer stays unheard. */
async function hear(chat: Chat, dialogue: Dialogue, answer: UnheardAnswer, said: ChatMessage[]) {
  const isHeard = await answer.tell(chat, dialogue, said, answer.wasTried);
  answer.wasTried = true;
  // Before the exchange counts as over, or whoever waits for its end would tell the answer again.
  if (isHeard) dropUnheard(dialogue.id, (each) => each === answer);
  return isHeard;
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
