/*
 * Opens a stored list as a draft and decides what is written back. An untouched list is skipped
 * before any trimming or sorting, so merely opening it never reorders it.
 */
import { inWriting, listOf } from '@/core/data/storedValues';
import { finishedList, isUntouched, type ListDraft } from '../frame/ListDraft';
import { refuse, SKIP, type Verdict, write } from '../frame/Verdict';
import { isTooLong, tooLongText } from './lengthLimit';

export interface ListRules {
  /** The largest number of characters of an entry. */
  max?: number;
  sorting?: boolean;
}

export const openTexts = (value: unknown): ListDraft => ({
  entries: listOf(value).map(inWriting),
  added: '',
});

export function decideList(opened: unknown, draft: ListDraft, { max, sorting }: ListRules): Verdict {
  const stored = openTexts(opened).entries;
  if (isUntouched(stored, draft)) return SKIP;
  // Entries are compared before trimming, or a stored overlong entry with outer spaces would count
  // as new and be refused.
  const edited = finishedList(draft).filter((entry) => !stored.includes(entry));
  if (edited.some((entry) => isTooLong(entry.trim(), max))) return refuse(tooLongText(max));
  const trimmed = { entries: draft.entries.map((entry) => entry.trim()), added: draft.added.trim() };
  return write(finishedList(trimmed, sorting));
}
