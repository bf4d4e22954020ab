/*
 * Makes the editor for a setting that holds a list of strings chosen from options. `settingEditor`
 * gets a member whose `show` draws the stored list on the card and whose dialog works on a
 * `ListDraft`: `openList` starts it, `MultiSelectInput` is its input, and `decideSelection` turns
 * it into a verdict under the rules in the props. The chips of `belowValue` go round that path and
 * save straight from the card.
 */
import Box from '@mui/material/Box';
import FormControlLabel from '@mui/material/FormControlLabel';
import Radio from '@mui/material/Radio';
import RadioGroup from '@mui/material/RadioGroup';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import { type ListDraft, openList } from '../frame/ListDraft';
import type { Member } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { Bullets, ValueRow } from '../frame/ValueRow';
import { write } from '../frame/Verdict';
import { displayText, isOffered, listOptions, type Option, type Options } from '../options';
import { decideSelection, type SelectionRules } from './decideSelection';
import { MultiSelectInput, type MultiSelectInputProps } from './MultiSelectInput';

interface Props extends SelectionRules, MultiSelectInputProps {
  selectOptions: Options<string>;
  /** Words by which the dialog can narrow the options. */
  groupFilter?: readonly string[];
  /** The card shows only the entries that are among the options, by their value. */
  hideUnavailable?: boolean;
  /** Shown for a missing list. */
  emptyStage?: string;
  /** Chips under the stored list. `save` writes at once, without `updateExtraChange`; a read-only card has none. */
  belowValue?(list: string[] | undefined, save?: (list: string[]) => void): ReactNode;
  /** For a card that is changed by its chips alone. */
  hideEditButton?: boolean;
}

export const MultiSelectSettingEditor = settingEditor<Props, ListDraft>(
  function useMember(props): Member<ListDraft> {
    // Kept outside the draft, so picking a filter word does not count as unsaved work in the
    // dialog.
    const [filter, setFilter] = useState('');
    const options = listOptions(props.selectOptions);
    return {
      hideEditButton: props.hideEditButton,
      show: ({ value, shownLabel, saveNow }) => (
        <>
          <ValueRow label={shownLabel} emptyStage={props.emptyStage}>
            {Array.isArray(value) && (
              <Bullets entries={entriesShown(value, options, props.hideUnavailable)} />
            )}
          </ValueRow>
          {props.belowValue?.(
            Array.isArray(value) ? value : undefined,
            saveNow && ((list) => saveNow(write(list, { isUnstamped: true }))),
          )}
        </>
      ),
      dialogStart: props.groupFilter?.length ? (
        <GroupFilter words={props.groupFilter} filter={filter} onChange={setFilter} />
      ) : undefined,
      open: (value) => openList(value),
      input: (field) => <MultiSelectInput {...props} field={field} options={options} filter={filter} />,
      // Overrides the default by which a message disables "Save": after the refusal of an empty
      // list the button stays usable, and the next save sets the message anew.
      maySave: () => true,
      decide: (opened, draft) => decideSelection(opened, draft, props),
    };
  },
);

/**
 * An entry that is not among the options is left out with `hideUnavailable`. Otherwise it stays
 * visible but cut to five characters, so 'foreign' becomes 'forei... - No change rights'.
 */
function entriesShown(list: unknown[], options: Option[], hideUnavailable?: boolean): ReactNode[] {
  if (hideUnavailable) return list.filter((entry) => isOffered(options, entry)).map(String);
  return list.map((entry) =>
    isOffered(options, entry) ? (
      displayText(options, entry)
    ) : (
      <Box key={String(entry)} component="span" sx={{ color: 'warningText' }}>
        {String(entry).slice(0, 5)}... - No change rights
      </Box>
    ),
  );
}

/**
 * The empty word comes first and is labelled 'All'. `searchOptions` ignores a filter of fewer than
 * two characters, so '' narrows nothing.
 */
function GroupFilter(props: { words: readonly string[]; filter: string; onChange(filter: string): void }) {
  return (
    <Box>
      <Typography sx={{ fontWeight: 700 }}>Filter Selection</Typography>
      <RadioGroup
        row
        aria-label="Filter Selection"
        value={props.filter}
        onChange={(_, word) => props.onChange(word)}
      >
        {['', ...props.words].map((word) => (
          <FormControlLabel key={word} value={word} label={word || 'All'} control={<Radio size="small" />} />
        ))}
      </RadioGroup>
    </Box>
  );
}
