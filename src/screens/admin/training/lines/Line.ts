import { stripValueVariant } from '@/core/data/catalogue/lookups';
import type { DocumentReference } from '@/core/data/gateway/database';
import { list, number, only, recordReader, text, time, withDefaults } from '@/core/data/records/recordReader';
import type { UtteranceRecord } from '@/core/data/records/training';
import { EMPTY_TEXT } from '@/features/conversation/vocabulary/lineDefaults';

export type LineRef = DocumentReference<UtteranceRecord>;
export type LineFields = Partial<UtteranceRecord>;

/** A line of the bot, with the place that it was read from. It is addressed by that place and nothing else. */
export interface Line extends LineFields {
  ref: LineRef;
}

export const lineText = (line: LineFields) => line.template?.text ?? '';
export const classAt = (ref: LineRef) => ref.parent.parent?.id ?? '';
export const valuesOf = ({ leadership = [], category = [] }: LineFields) => [...leadership, ...category];

export const isFreeSlot = (line: LineFields) => lineText(line) === EMPTY_TEXT && valuesOf(line).length === 0;

/** Finds words anywhere in a line, in any case. */
export const lineSays = (line: LineFields, words: string) =>
  !isFreeSlot(line) && lineText(line).toLowerCase().includes(words.trim().toLowerCase());

/** Older lines may hold a module's dotted value. */
export const namesModule = (line: LineFields, module: string) =>
  stripValueVariant(line.leadership ?? []).includes(stripValueVariant(module));

const numberOrText = (stored: unknown) => number(stored) ?? text(stored);

const readFields = recordReader<LineFields>({
  mongodb_id: text,
  createdAt: time,
  updatedAt: time,
  status: text,
  utterance_class: text,
  template: withDefaults(
    only({
      text,
      attachment: only({ explanation: text, utterance_class: text, event: text }),
      buttons: list(withDefaults(only({ title: numberOrText, payload: text }), { title: '', payload: '' })),
    }),
    { text: '' },
  ),

  agent: list(text),
  leadership: list(text),
  category: list(text),
  session: list(text),
  persona: list(text),
  requirements: list(text),
  mindset_type: list(text),
  input_channels: list(text),
  day: list(text),
  day_time: list(text),
  sentiment: text,
  tenses: list(text),
  intents: list(text),

  nlu: only({ intent: text, intentAcc: number, topic: text, topicAcc: number }),
  author: list(text),
  vote: number,
  voteCount: number,
  program: text,
});

/** Anybody can become a creator, and the rules check few types. */
export function readLine(stored: LineFields, ref: LineRef): Line {
  const line = readFields(stored);
  return { ...line, ref, status: line.status === 'active' ? 'active' : 'inactive' };
}
