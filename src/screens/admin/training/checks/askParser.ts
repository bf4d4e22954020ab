import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { readParse } from '@/features/conversation/agent/readParse';
import { sendToAgent } from '@/features/conversation/agent/sendToAgent';

/** The parser's reading of a text: `null` where it finds no class, and nothing after a failure. */
export async function askParser(gateway: FirebaseGateway, text: string) {
  const reply = await parserReply(gateway, text);
  const result = reply && readParse(reply);
  return result && { ...result, text };
}

export const PARSER_FAILED_TEXT = 'The parser did not answer.';

/** The reply as it came, for those who need its rankings. `null` where it names no class, and nothing after a failure. */
export async function parserReply(gateway: FirebaseGateway, text: string) {
  // One check of a list would flood the log.
  const reply = await sendToAgent(gateway, 'nluAnalysis', { text }, { logsFailure: false });
  if (Array.isArray(reply) || !reply.intent) return undefined;
  const { name, confidence } = reply.intent;
  return name ? { ...reply, intent: { name, confidence } } : null;
}

export type ParserReply = NonNullable<Awaited<ReturnType<typeof parserReply>>>;
