import { refuse, SKIP, type Verdict, write } from '../frame/Verdict';
import { cleanRichText, countWords } from './cleanRichText';

export interface RichDraft {
  /** The newest text. It is cleaned when its input is left, and at Save. */
  html: string;
  /** What is typed into the raw field, until that is left. */
  raw?: string;
  /** What the widget shows. It takes a text anew whenever this object changes. */
  loaded: { html: string };
  /** "taken" offers Save without an edit. */
  stage: 'untouched' | 'taken' | 'edited' | 'processed';
  variant: number;
}

/** A record holds 1 MiB, of which some is left for what the write brings along. */
const LARGEST_RECORD_BYTES = 1_040_000;

export const isEdited = ({ stage }: RichDraft) => stage === 'edited' || stage === 'processed';

/** An emptied raw field leaves the text as it was. */
export const newestText = ({ raw, html }: RichDraft) => (raw?.trim() ? raw : html);

export function decideRichText(
  { name, opened, record }: { name: string; opened: unknown; record: object | undefined },
  draft: RichDraft,
  addWordCount?: boolean,
): Verdict {
  if (!isEdited(draft) || newestText(draft) === opened) return SKIP;
  const html = cleanRichText(newestText(draft));
  if (!html.trim() || html === opened) return SKIP;

  if (new TextEncoder().encode(JSON.stringify({ ...record, [name]: html })).length > LARGEST_RECORD_BYTES) {
    return refuse(
      html.includes('data:image')
        ? 'The text is too large because of its pictures. Please make them smaller, or remove some.'
        : 'The text is too large. Please shorten it.',
    );
  }
  return write(html, addWordCount ? { along: { [`${name}WordCount`]: countWords(html) } } : {});
}
