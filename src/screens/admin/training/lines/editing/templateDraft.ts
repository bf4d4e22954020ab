/*
 * Converts a stored template into the draft that a dialog edits, and the draft back into what is
 * written. Opening pads the buttons with empty rows, which are dropped again on the way back,
 * where edited titles are also shortened. The functions return new values and leave their
 * arguments unchanged. A fresh draft carries no event, so decideTemplate needs the opened template
 * as well to keep a stored one.
 */
import type { UtteranceTemplate } from '@/core/data/records/training';
import { isSame } from '@/core/data/storedValues';
import { shorten } from '@/core/widgets/text/shorten';
import { EMPTY_EXPLANATION } from '@/features/conversation/vocabulary/lineDefaults';
import { refuse, type Verdict, write } from '@/features/editors/frame/Verdict';

type Button = NonNullable<UtteranceTemplate['buttons']>[number];

export interface ButtonRow extends Button {
  /** A stored title is left as it is, however long. */
  isTitleEdited?: boolean;
}

export interface TemplateDraft {
  text: string;
  explanation: string;
  /** Empty rows included, so that a row keeps what is typed into it. */
  rows: ButtonRow[];
  /** The empty text removes the event. Missing while it is unchanged. */
  event?: string;
}

/**
 * The least number of rows. A template with seven buttons opens with seven, so none is lost.
 */
const ROWS = 5;

export const buttonRowsOf = (buttons: Button[] = []): ButtonRow[] =>
  Array.from({ length: Math.max(ROWS, buttons.length) }, (_, row) => ({
    title: buttons[row]?.title ?? '',
    payload: buttons[row]?.payload ?? '',
  }));

export const openTemplate = (template: UtteranceTemplate | undefined): TemplateDraft => ({
  text: template?.text ?? '',
  explanation: template?.attachment?.explanation ?? '',
  rows: buttonRowsOf(template?.buttons),
});

/** Five buttons that answer with a rating. */
export const ratingButtons = (slot: 'satisfaction_slot' | 'energy_slot'): Button[] =>
  [1, 2, 3, 4, 5].map((rating) => ({ title: rating, payload: `/inform_measurement{"${slot}":${rating}}` }));

/** The payload follows a title that begins with it. */
export const withTitle = ({ payload }: ButtonRow, title: string): ButtonRow => ({
  title,
  payload: title.startsWith(payload) ? title : payload,
  isTitleEdited: true,
});

/**
 * A missing title is made from the payload. A numeric title, as in the ratings, stays a number
 * unless it was edited.
 */
export const buttonsOf = (rows: ButtonRow[]): Button[] =>
  rows
    .filter(({ title, payload }) => title !== '' || payload !== '')
    .map(({ title, payload, isTitleEdited }) => ({
      title: isTitleEdited || title === '' ? shorten(String(title || payload), 18, 16) : title,
      payload,
    }));

export function decideTemplate(
  opened: UtteranceTemplate | undefined,
  draft: TemplateDraft,
  utteranceClass: string,
): Verdict {
  // The default applies to undefined only, so the empty text passes through and removes the event
  // below.
  const { explanation, rows, event = opened?.attachment?.event } = draft;
  const text = draft.text.trim();
  if (!text) return refuse('Please enter a text or question.');
  // Untouched rows give back the stored list itself. Otherwise a save of the text alone would also
  // rewrite buttons, such as giving one without a title the start of its payload.
  const buttons = isSame(rows, buttonRowsOf(opened?.buttons)) ? opened?.buttons : buttonsOf(rows);
  const template: UtteranceTemplate = {
    text,
    attachment: {
      utterance_class: utteranceClass,
      explanation: (explanation !== EMPTY_EXPLANATION && explanation) || undefined,
      event: event || undefined,
    },
    buttons: buttons?.length ? buttons : undefined,
  };
  // Written as a whole, so that parts left undefined above disappear. A new part of the template
  // has to be added to the object above, or a save drops it.
  return write(template, { isWhole: true });
}
