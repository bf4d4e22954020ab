/*
 * Picks the coach's last classed message and derives the tense of a fitting answer, from the
 * question's words first and its class second.
 */
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { ChatMessage } from './ChatMessage';

type Tense = 'did' | 'will' | 'feel' | 'conclude' | 'need';

const containsAny = (text: string, ...fragments: string[]) => fragments.some((part) => text.includes(part));

/** The question in play, and the kind of sentence that would answer it. */
export function questionTense(
  messages: readonly ChatMessage[],
  dialogueType: DialogueRecord['dialogueType'],
): { question: string; tense: Tense } | undefined {
  // A remark without a class is passed over, so 'I hear you.' leaves the earlier question in play.
  const message = messages.findLast(({ isCoach, utteranceClass }) => isCoach && utteranceClass.length > 0);
  if (!message) return undefined;
  const question = message.text.at(-1) ?? '';
  return { question, tense: tenseOf(question, message.utteranceClass.at(-1) ?? '', dialogueType) };
}

function tenseOf(question: string, utteranceClass: string, dialogueType: string): Tense {
  // The first match wins, so the order decides: 'How was it, and what will follow?' gives 'did'.
  if (containsAny(question, 'did', 'was')) return 'did';
  if (containsAny(question, 'will', 'can')) return 'will';
  if (containsAny(utteranceClass, 'mindse', 'level', 'rapport')) return 'feel';
  if (containsAny(utteranceClass, 'goal', 'achieve', 'high')) return 'conclude';
  // The same class asks for what was done in a reflection and for what is planned in other
  // dialogues.
  if (containsAny(utteranceClass, 'activ', 'prio', 'achiev')) {
    return dialogueType === 'reflection' ? 'did' : 'will';
  }
  return containsAny(utteranceClass, 'improv', 'feedb', 'help', 'expec', 'challe') ? 'need' : 'will';
}
