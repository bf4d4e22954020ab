/*
 * Holds the state behind an open list. Pending edits live in this hook, while target, selection
 * and filter live in the host's move. Rows are derived on each render from the stored entries and
 * the edits, then filtered, then matched with the selection. Edits reach the record through save,
 * whereas a move goes to giveToIntent at once; both run through one deed, so a save waits until a
 * move is done.
 */
import { type Dispatch, type SetStateAction, useMemo, useState } from 'react';
import { useStore } from 'zustand';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import { giveToIntent, type IntentTarget } from '../assigning/giveToIntent';
import type { ResultStore } from '../checks/resultStore';
import { toggled } from '../toggled';
import type { ExampleList, Move } from './ExampleList';
import type { RowActions } from './ExampleRow';
import { listByWords } from './listByWords';
import { NO_EDITS, rowsOf, withAdded, without, withText } from './listEdits';
import { saveEdits } from './listWrites';

export interface OpenList {
  list: ExampleList & { entries: string[]; results: ResultStore };
  move: Move;
  setMove: Dispatch<SetStateAction<Move>>;
  onClose(): void;
}

/** A list as it is stored now, with the person's edits laid over it, and what can be done with its rows. */
export function useOpenList(
  { list, move, setMove, onClose }: OpenList,
  showDetails: RowActions['showDetails'],
) {
  const gateway = useGateway();
  const { target } = move;
  const [edits, setEdits] = useState(NO_EDITS);
  const [added, setAdded] = useState('');
  const deed = useDeed();
  const [isSaving, setSaving] = useState(false);

  // Otherwise a reply of the parser redraws its own row alone.
  const featured = useStore(list.results, (known) => (target && move.isFeaturedOnly ? known : undefined));
  const allRows = rowsOf(list.entries, edits);
  // With the filter on, a row passes if the parser's result for its stored text has the target's
  // intent. The stored text decides even for an edited row, and a row without one stays visible.
  const rows = allRows.filter(
    ({ stored }) => !featured || !stored || featured.get(stored)?.intent === target?.intent,
  );
  const selection = new Set(move.selection);
  // Taken from the filtered rows, so a ticked row that the filter hides is not moved.
  const selected = rows.filter(({ key }) => selection.has(key));
  const stored = list.record && { ref: list.record, field: list.field };
  // With keepsMoved there is no list to leave, and moveSelected then keeps the edits too.
  const origin = { list: list.keepsMoved ? undefined : stored };
  // Text still in the add box counts as an edit, so save stores it without a separate add. Blanks
  // alone do not count.
  const allEdits = added.trim() ? withAdded(edits, [added]) : edits;

  const rowActions = useMemo<RowActions>(
    () => ({
      // Both steps go into one update: the row takes its new text, and the further pieces become
      // added rows.
      type: (row, text, pieces = []) => setEdits((before) => withAdded(withText(before, row, text), pieces)),
      tick: ({ key }, isTicked) =>
        setMove((before) => ({ ...before, selection: toggled(before.selection, key, isTicked) })),
      // Replaces the whole move: this row becomes the only selected one and the filter is switched
      // on.
      aim: ({ key }, { sentiment, intent }) =>
        setMove({ target: { sentiment, intent, tense: 'default' }, selection: [key], isFeaturedOnly: true }),
      showDetails,
    }),
    [setMove, showDetails],
  );

  function addRows(texts: string[]) {
    setEdits(withAdded(edits, texts));
    setAdded('');
  }

  const moveSelected = (to: IntentTarget) =>
    deed.run(async () => {
      const gifts = selected.map(({ text, stored }) => ({
        text,
        replaces: stored,
        list: listByWords(text, to.tense),
      }));
      const line = await giveToIntent(gateway, to, gifts, { origin });
      // Removes the keys that were selected when the move began. Rows ticked while it ran stay
      // selected.
      setMove((before) => ({ ...before, selection: before.selection.filter((key) => !selection.has(key)) }));
      // Drops the edits of moved rows when their text leaves this list. A row with blank text
      // keeps its edit.
      if (origin.list)
        setEdits((before) =>
          without(
            before,
            selected.filter(({ text }) => text.trim()),
          ),
        );
      return line;
    }, selected.map(({ key }) => key).join());

  async function save() {
    // Without a record or an edit there is nothing to write, so save merely closes.
    if (!stored || allEdits.size === 0) return onClose();
    setSaving(true);
    const isSaved = await deed.run(async () => {
      const saved = await saveEdits(gateway, stored, allEdits, list.isSorted ?? false);
      list.onSaved?.(saved);
      return '';
    });
    setSaving(false);
    // After a failure the list stays open, with the edits still in place.
    if (isSaved) onClose();
  }

  return {
    allRows,
    /** Those that the move panel lets through. */
    rows,
    isFeaturedOnly: Boolean(featured),
    selection,
    hasSelected: selected.length > 0,
    /** The list that a text leaves when it is given to an intent. */
    origin,
    rowActions,
    added,
    setAdded,
    addRows,
    moveSelected,
    save,
    isSaving,
    hasEdits: allEdits.size > 0,
    // Saved during a move, an edit would bring its sentence back.
    canSave: Boolean(stored) && !deed.busy && !(deed.hasMessage && allEdits.size === 0),
    statusLine: deed.statusLine,
  };
}
