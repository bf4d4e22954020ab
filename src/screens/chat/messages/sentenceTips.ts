import type { ShownMessage } from '@/features/conversation/messages/ShownMessage';

const INTENT_WITH_TIPS = /conclusions_|intention_|question_|activity_|challenge_|failure/;
const STATEMENT = /affirm|inform/;
const CLASS_WITHOUT_TIPS = /_check|_inform|_affirm|_confirm|ask_more|ask_further/;

/** The intent for which the sentence at this place of `text` gets tips, if any. */
export function tipIntentOf(message: ShownMessage, position: number): string | undefined {
  const { text = [], intentsList = [] } = message;
  const classes = [message.utteranceClass ?? []].flat();
  const intent = intentsList[position];
  if (!intent || intentsList.length !== text.length || classes.length === 0) return undefined;

  // A shorter list of classes belongs to the last sentences.
  const own = classes[position - Math.max(0, text.length - classes.length)] ?? '';
  const deciding = position === text.length - 1 ? (classes.at(-1) ?? '') : own;
  const fits = INTENT_WITH_TIPS.test(intent) && !STATEMENT.test(own) && !CLASS_WITHOUT_TIPS.test(deciding);
  return fits ? intent : undefined;
}

export interface SentenceStanding {
  isLast: boolean;
  selection: 'this' | 'other' | 'none';
  /** Its tips have been opened. */
  isOpen: boolean;
  /** "offered" also while the search has not answered. */
  tips: 'offered' | 'noneFound' | 'noIntent';
}

export interface SentenceControls {
  tips?: 'above' | 'below';
  icon?: 'tips' | 'info';
  feedback?: boolean;
  explanation?: boolean;
}

/** What stands around a sentence of a message that is fully shown. */
export function controlsOf({ isLast, selection, isOpen, tips }: SentenceStanding): SentenceControls {
  const isOffered = tips === 'offered';
  if (!isLast) {
    if (isOpen && isOffered) return { tips: 'below' };
    if (!isOpen && tips !== 'noIntent') return { icon: 'tips' };
    return selection === 'this' ? { feedback: true } : {};
  }
  if (selection === 'this')
    return isOffered ? { tips: 'above', feedback: true, explanation: true } : { feedback: true };
  if (isOpen) return {};
  if (selection === 'other') return { icon: tips === 'noIntent' ? 'info' : 'tips' };
  return isOffered ? { icon: 'tips' } : {};
}

export const isWorthShowing = (explanation = '') =>
  explanation.length > 10 && explanation !== 'EXPLANATION OF QUESTION';
