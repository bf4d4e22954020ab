import type { SessionKind } from '@/core/data/records/dialogue';
import { LINES } from './botDocuments';

/** What the coach says in a past chat of the demo. It is a stored line, since staff look those up from the transcript. */
export type QuotedLine = [utteranceClass: string, text: string];

function quote(fits: (utteranceClass: string, text: string, agents: string[]) => boolean): QuotedLine {
  for (const { utterance_class: name = '', template: { text = '' } = {}, agent = [] } of LINES) {
    if (fits(name, text, agent)) return [name, text];
  }
  throw new Error('A past chat quotes a line that is not stored.');
}

export const lineSaying = (words: string): QuotedLine => quote((_, text) => text === words);

/** One without a name to fill in. */
export const goodbyeOf = (kind: SessionKind): QuotedLine =>
  quote((name, text, agents) => name === 'utter_goodbye' && agents.includes(kind) && !text.includes('{'));
