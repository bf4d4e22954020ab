/*
 * Shows a stored list as bullets and edits it in a dialog with drop-downs. Opening turns the list
 * into a draft with one value for each stored row and one value to add. Each drop-down replaces
 * the draft through `change`, and decideSelection compares it with the opened list to settle what
 * is saved. Rows are drawn from the field's value but show the draft's entries, so a row number
 * must mean the same entry in both.
 */
import { alpha, useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { isAdmin } from '@/core/data/session/roles';
import { useSession } from '@/core/data/session/useSession';
import { listOf } from '@/core/data/storedValues';
import { InputRow } from '../frame/InputRow';
import { type ListDraft, openList, withEntry } from '../frame/ListDraft';
import type { Member, OpenField } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { Bullets, ValueRow } from '../frame/ValueRow';
import { displayText, isOffered, listOptions, type Options } from '../options';
import { ChoiceHeading, ChoiceSelect, choicesOf, noAccess, REMOVE } from './ChoiceSelect';
import { decideSelection, type SelectionRules } from './decideSelection';

interface Props extends Pick<SelectionRules, 'sorting' | 'maxNumberOfItems'> {
  selectOptions: Options;
  /** Shown for a missing list. */
  emptyStage?: string;
  /**
   * Takes REMOVE out of the first row only. Another value can still be chosen there.
   */
  firstItemMandatory?: boolean;
  /** Entries that nobody may change or remove here. */
  fixedEntries?: readonly unknown[];
  /**
   * Rows are then numbered from 1 instead of being labelled with their stored entry.
   */
  noLabel?: boolean;
}

type Draft = ListDraft<unknown>;

/** A list with one drop-down for each entry, and one more to add an entry. */
export const ArraySetting = settingEditor<Props, Draft>((props): Member<Draft> => {
  const options = listOptions(props.selectOptions);
  return {
    show: ({ value, shownLabel }) => (
      <ValueRow label={shownLabel} emptyStage={props.emptyStage}>
        {Array.isArray(value) && <Bullets entries={value.map((entry) => displayText(options, entry))} />}
      </ValueRow>
    ),
    open: (value) => openList(value),
    input: (field) => <ArrayInput {...props} field={field} />,
    decide: (opened, draft) => decideSelection(opened, draft, props),
  };
});

/**
 * The limit counts stored entries, not the draft. With a limit of 3 and three stored entries, the
 * drop-down for adding stays away even after one row is set to REMOVE.
 */
function ArrayInput({ field, maxNumberOfItems = Infinity, ...props }: Props & { field: OpenField<Draft> }) {
  const { label, draft, change } = field;
  const { palette } = useTheme();
  const admin = isAdmin(useSession().user);
  const options = listOptions(props.selectOptions);
  // An entry set to REMOVE keeps its row, because rows come from here and not from the draft, so
  // the choice can be taken back.
  const stored = listOf(field.value);

  // Marks choices that the list already holds. With 'a' and 'b' stored, the row of 'a' shows 'a'
  // in green and 'b' in blue. The drop-down for adding passes no entry of its own.
  const tinted = (own?: unknown) =>
    choicesOf(options).map((choice) => {
      const color = choice.value === own ? palette.themeAlertGreen : palette.themeAlertBlue;
      return stored.includes(choice.value) ? { ...choice, tint: alpha(color, 0.25) } : choice;
    });

  // A stored entry that isn't offered is added as a choice, or else the drop-down would show it as
  // nothing chosen.
  const choicesFor = (entry: unknown, row: number) => [
    ...tinted(entry),
    ...(isOffered(options, entry) ? [] : [{ ...noAccess(entry), tint: alpha(palette.themeGold, 0.35) }]),
    ...(row === 0 && props.firstItemMandatory ? [] : [REMOVE]),
  ];

  return (
    <>
      <ChoiceHeading label={label} />
      <Typography variant="body2" color="textSecondary">
        Selection options
      </Typography>
      {stored.map((entry, row) => (
        <InputRow
          // biome-ignore lint/suspicious/noArrayIndexKey: rows keep their places while the dialog is open
          key={row}
          isNarrow={props.noLabel}
          label={props.noLabel ? `${row + 1}.` : <b>{String(entry)}</b>}
        >
          <ChoiceSelect
            name={`${label} ${row + 1}`}
            choices={choicesFor(entry, row)}
            value={draft.entries[row]}
            disabled={props.fixedEntries?.includes(entry) || (!admin && !isOffered(options, entry))}
            onChange={(value) => change(withEntry(draft, row, value))}
          />
        </InputRow>
      ))}
      {stored.length < maxNumberOfItems && (
        <ChoiceSelect
          name={`Add to ${label}`}
          choices={[...tinted(), { value: '', label: '---ADD---' }]}
          value={draft.added}
          onChange={(added) => change({ ...draft, added })}
        />
      )}
    </>
  );
}
