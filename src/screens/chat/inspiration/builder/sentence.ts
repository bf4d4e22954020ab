/** A sentence has three steps: a first word, a reason and an assessment. */
import type { ContentRecord } from '@/core/data/records/content';
import type { SentenceContext, Word } from '@/core/data/records/wordFilter';
import { shuffled } from '@/core/platform/chance';
import type { Vocabulary } from './Vocabulary';

const NEGATIVE_KINDS = ['failurereason', 'challenge', 'sentiment', 'goal'];
const POSITIVE_KINDS = ['accomplishment', 'successreason', 'question', 'intention', 'activity'];

export interface OfferedWord extends Word {
  key: string;
}

export interface Step {
  /** The words that lead up to the choice. */
  lead: string;
  list: string;
  words: OfferedWord[];
}

/** The topics of `tips` join the reasons. */
export function stepsOf(context: SentenceContext, { lists }: Vocabulary, tips: ContentRecord[] = []): Step[] {
  function step(lead: string, list: string) {
    const all = { ...(list === 'wordReasons' && topicsOf(tips)), ...lists[list] };
    const words = Object.entries(all).flatMap(([key, word]) => (word.sentiment ? { ...word, key } : []));
    return { lead, list, words: shuffled(words) };
  }
  return [
    step(context.text, context.factorContext),
    step(context.factor, context.factorCategory),
    step(context.assess, context.factorAssess),
  ];
}

function topicsOf(tips: ContentRecord[]) {
  const topics: Record<string, Word> = {};
  for (const { intentCategory = {}, intentTags = {} } of tips) {
    const isOf = (kinds: string[]) => kinds.some((kind) => kind in intentCategory);
    if (!isOf(NEGATIVE_KINDS) && !isOf(POSITIVE_KINDS)) continue;
    const sentiment = isOf(NEGATIVE_KINDS) ? 'negative' : 'positive';
    for (const text of Object.keys(intentTags)) topics[text] ??= { text, sentiment };
  }
  return topics;
}

export const sentenceOf = (steps: Step[], chosen: Word[]): string =>
  `${chosen.map(({ text }, index) => `${steps[index]?.lead} ${text}`).join(' ')}.`;

export function ownWord(typed: string): OfferedWord {
  const text = typed.trim().toLowerCase();
  const plain = text.replace(/[^\w\s]/g, '').replace(/\s/g, '_');
  // Of a word in another script nothing would be left to tell it by.
  return { key: /^_*$/.test(plain) ? text : plain, text, sentiment: 'normal' };
}
