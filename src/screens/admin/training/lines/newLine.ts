import { type Fields, serverTimestamp } from '@/core/data/gateway/database';
import type { UtteranceRecord, UtteranceTemplate } from '@/core/data/records/training';
import { UNFILTERED } from '@/features/conversation/vocabulary/lineDefaults';
import type { LineFields } from './Line';

/** A line before it has its id. */
export type NewLine = Omit<Fields<UtteranceRecord>, 'mongodb_id' | 'utterance_class'> & {
  utterance_class: string;
};

interface Wording extends Pick<UtteranceTemplate, 'text' | 'buttons'> {
  explanation?: string;
  event?: string;
}

/** The base of every new line: switched off, for both chats. `fields` name its author, modules and programs. */
export function newLine(
  utteranceClass: string,
  { text, explanation, event, buttons }: Wording,
  fields: Partial<NewLine>,
): NewLine {
  return {
    ...UNFILTERED,
    status: 'inactive',
    agent: ['priming', 'reflection'],
    mindset_type: ['default'],
    ...fields,
    utterance_class: utteranceClass,
    template: { text, attachment: { explanation, event, utterance_class: utteranceClass }, buttons },
  };
}

const CARRIED = [
  'author',
  'leadership',
  'category',
  'session',
  'persona',
  'mindset_type',
  'day',
  'day_time',
  'input_channels',
  'sentiment',
  'intents',
  'requirements',
  'tenses',
  'vote',
  'voteCount',
] as const;

/** A copy for any class. One whose source does not say whom it is for stays switched off. */
export function copyOf(source: LineFields, utteranceClass: string, defaultAuthor: string): NewLine {
  const { template, status, leadership, category } = source;
  const wording = template
    ? {
        text: template.text,
        explanation: template.attachment?.explanation || undefined,
        event: template.attachment?.event || undefined,
        buttons: template.buttons?.length ? template.buttons : undefined,
      }
    : { text: 'new utter', explanation: '' };
  return newLine(utteranceClass, wording, {
    createdAt: serverTimestamp(),
    status: status === 'active' && leadership && category ? 'active' : 'inactive',
    agent: source.agent ?? [''],
    author: [defaultAuthor],
    leadership: ['default'],
    category: ['default'],
    ...Object.fromEntries(
      CARRIED.flatMap((name) => (source[name] === undefined ? [] : [[name, source[name]]])),
    ),
  });
}
