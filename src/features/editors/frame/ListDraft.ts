import { isBlank, isSame, listOf } from '@/core/data/storedValues';

/** A list in a dialog. A row that is taken out stays as a blank, so that the other rows keep their places. */
export interface ListDraft<Entry = string> {
  entries: (Entry | '')[];
  /** The one new entry of this opening. */
  added: Entry | '';
}

export const openList = <Entry = string>(value: unknown): ListDraft<Entry> => ({
  entries: listOf<Entry>(value),
  added: '',
});

export const withEntry = <Entry>(
  draft: ListDraft<Entry>,
  row: number,
  entry: Entry | '',
): ListDraft<Entry> => ({
  ...draft,
  entries: draft.entries.map((old, index) => (index === row ? entry : old)),
});

export const isUntouched = <Entry>(opened: unknown, { entries, added }: ListDraft<Entry>) =>
  isBlank(added) && isSame(entries, listOf(opened));

/** The list that is written: without blanks, and with `sorting` in the order of character codes. */
export function finishedList<Entry>({ entries, added }: ListDraft<Entry>, sorting?: boolean): Entry[] {
  const list = [...entries, added].filter((entry): entry is Entry => !isBlank(entry));
  return sorting ? list.sort() : list;
}
