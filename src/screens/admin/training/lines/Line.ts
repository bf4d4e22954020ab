import { stripValueVariant } from '@/core/data/catalogue/lookups';
import type { DocumentReference } from '@/core/data/gateway/database';
import type { UtteranceRecord, UtteranceTemplate } from '@/core/data/records/training';
import { asText } from '@/core/data/storedText';

export type LineRef = DocumentReference<UtteranceRecord>;
export type LineFields = Partial<UtteranceRecord>;

/** A line of the bot, with the place that it was read from. It is addressed by that place and nothing else. */
export interface Line extends LineFields {
  ref: LineRef;
}

/** The text of a line that stands for none: a released slot, or a placeholder that somebody is filling in. */
export const EMPTY_TEXT = 'Empty Question Template';
export const EMPTY_EXPLANATION = 'EXPLANATION OF QUESTION';

export const lineText = (line: LineFields) => line.template?.text ?? '';
export const classAt = (ref: LineRef) => ref.parent.parent?.id ?? '';
export const valuesOf = ({ leadership = [], category = [] }: LineFields) => [...leadership, ...category];

export const isFreeSlot = (line: LineFields) => lineText(line) === EMPTY_TEXT && valuesOf(line).length === 0;

/** Older lines may hold a module's dotted value. */
export const namesModule = (line: LineFields, module: string) =>
  stripValueVariant(line.leadership ?? []).includes(stripValueVariant(module));

const LISTS = [
  'agent',
  'leadership',
  'category',
  'session',
  'persona',
  'requirements',
  'day',
  'day_time',
  'intents',
  'author',
] as const;

/** Anybody can become a creator, and the rules check few types. A field of a wrong type counts as missing. */
export function readLine(fields: LineFields, ref: LineRef): Line {
  const { template, nlu, vote, voteCount } = fields;
  const line: Line = {
    ...fields,
    ref,
    status: fields.status === 'active' ? 'active' : 'inactive',
    utterance_class: asText(fields.utterance_class) || undefined,
    template: template && readTemplate(template),
    nlu: typeof nlu?.topic === 'string' ? nlu : undefined,
    vote: typeof vote === 'number' ? vote : undefined,
    voteCount: typeof voteCount === 'number' ? voteCount : undefined,
  };
  for (const name of LISTS) {
    const list = fields[name];
    line[name] = Array.isArray(list) ? list.filter((entry) => typeof entry === 'string') : undefined;
  }
  return line;
}

function readTemplate({ text, attachment, buttons }: UtteranceTemplate): UtteranceTemplate {
  return {
    text: asText(text),
    attachment: attachment && {
      explanation: asText(attachment.explanation) || undefined,
      event: asText(attachment.event) || undefined,
    },
    buttons: Array.isArray(buttons) ? buttons.filter(Boolean) : undefined,
  };
}

/** What a line says unless somebody narrows it. */
export const UNFILTERED = {
  session: ['default'],
  persona: ['default'],
  day: ['default'],
  day_time: ['default'],
  input_channels: ['velmo', 'firebase'],
  sentiment: 'default',
} satisfies LineFields;
