/*
 * Makes the editor for a setting that holds one value out of a list of options. The dialog keeps a
 * `ChoiceDraft`, where `choice` is a value of any type or `ADD_NEW`, and `typed` counts only for
 * the latter. On the card, `OptionButtons` can save a choice without the dialog. Both ways end in
 * `decideChoice`, so they agree on what is skipped, written or removed.
 */
import ActiveIcon from '@mui/icons-material/CheckCircleOutlined';
import InactiveIcon from '@mui/icons-material/HighlightOff';
import OtherIcon from '@mui/icons-material/LabelOutlined';
import NegativeIcon from '@mui/icons-material/SentimentDissatisfied';
import NeutralIcon from '@mui/icons-material/SentimentNeutral';
import PositiveIcon from '@mui/icons-material/SentimentSatisfiedAlt';
import TextField from '@mui/material/TextField';
import ToggleButton from '@mui/material/ToggleButton';
import ToggleButtonGroup from '@mui/material/ToggleButtonGroup';
import Typography from '@mui/material/Typography';
import { isBlank } from '@/core/data/storedValues';
import type { CardField, Member, OpenField } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { ValueRow } from '../frame/ValueRow';
import { displayText, isOffered, listOptions, type Option, type Options } from '../options';
import { counter } from '../texts/lengthLimit';
import { ChoiceHeading, ChoiceSelect, choicesOf, noAccess, REMOVE } from './ChoiceSelect';
import { ADD_NEW, type ChoiceDraft, decideChoice } from './decideChoice';

interface Props {
  selectOptions: Options;
  /** The field may be removed. */
  emptyOption?: boolean;
  /** Shown for a missing field. */
  emptyStage?: string;
  /** A value may be typed in. */
  addNewOption?: boolean;
  /** Counts the characters of a typed value, and enforces nothing. */
  max?: number;
  /** Up to four options stand on the card as buttons that save at once, in place of the dialog. */
  showButtons?: boolean;
}

export const SelectSettingEditor = settingEditor<Props, ChoiceDraft>((props): Member<ChoiceDraft> => {
  const options = listOptions(props.selectOptions);
  const hasButtons = props.showButtons && !props.addNewOption && options.length <= 4;
  return {
    hideEditButton: props.showButtons,
    show: (field) => (
      <>
        <ValueRow label={field.shownLabel} emptyStage={props.emptyStage}>
          {field.value !== undefined && displayText(options, field.value)}
        </ValueRow>
        {hasButtons && field.saveNow && <OptionButtons {...field} options={options} />}
      </>
    ),
    // A missing value opens as '', which `decideChoice` also puts in its place when it compares,
    // so an untouched field is skipped. Other values keep their type: 0 and false are not turned
    // into text.
    open: (value) => ({ choice: value ?? '', typed: '' }),
    input: (field) => <SelectInput {...props} field={field} options={options} />,
    decide: decideChoice,
  };
});

function SelectInput(props: Props & { field: OpenField<ChoiceDraft>; options: Option[] }) {
  const { options, emptyOption, addNewOption, max } = props;
  const { label, value, draft, change } = props.field;
  // The pushes below change this array in place, so `choicesOf` has to return a new one at each
  // call.
  const choices = choicesOf(options);
  // The draft starts with the stored value, so that value needs an entry even when the options
  // lack it.
  if (!isBlank(value) && !isOffered(options, value)) choices.push(noAccess(value));
  if (emptyOption) choices.push(REMOVE);
  // `ADD_NEW` is a symbol, so no text or number among the options can equal it. Choosing it brings
  // up the text field, and `typed` survives a change to another choice and back.
  if (addNewOption) choices.push({ value: ADD_NEW, label: '---ADD NEW---' });

  return (
    <>
      <ChoiceHeading label={label} stored={displayText(options, value ?? '')} />
      <ChoiceSelect
        name={label}
        choices={choices}
        value={draft.choice}
        onChange={(choice) => change({ ...draft, choice })}
      />
      {draft.choice === ADD_NEW && (
        <>
          <Typography>Add new:</Typography>
          <TextField
            size="small"
            label={counter(draft.typed, max)}
            value={draft.typed}
            onChange={({ target }) => change({ ...draft, typed: target.value })}
            slotProps={{ htmlInput: { 'aria-label': 'Add new' } }}
          />
        </>
      )}
    </>
  );
}

/**
 * Looks are found by the exact value, so a number or boolean gets `OtherIcon`. A colour shows only
 * on the stored option.
 */
const LOOKS = new Map<unknown, { Icon: typeof OtherIcon; color?: string }>([
  ['', { Icon: NeutralIcon }],
  ['default', { Icon: NeutralIcon }],
  ['active', { Icon: ActiveIcon, color: 'successText' }],
  ['inactive', { Icon: InactiveIcon }],
  ['positive', { Icon: PositiveIcon, color: 'info.main' }],
  ['negative', { Icon: NegativeIcon, color: 'warningText' }],
]);

function OptionButtons({ label, value: stored, saveNow, options }: CardField & { options: Option[] }) {
  function choose(choice: unknown) {
    // With 'active' stored, a click on 'active' is a skip and saves nothing, a click on 'inactive'
    // writes 'inactive', and a click on '' writes undefined, which removes the field.
    const verdict = decideChoice(stored, { choice, typed: '' });
    if (verdict.kind === 'write') saveNow?.(verdict);
  }

  // The pressed button follows the stored value and not the click, so it moves only once that
  // value has changed.
  return (
    <ToggleButtonGroup exclusive size="small" aria-label={label} value={stored} sx={{ marginBlock: 0.5 }}>
      {options.map(({ value }) => {
        const { Icon, color } = LOOKS.get(value) ?? { Icon: OtherIcon };
        return (
          <ToggleButton
            key={String(value)}
            value={value}
            onClick={() => choose(value)}
            sx={{ gap: 0.5, textTransform: 'none' }}
          >
            <Icon fontSize="small" sx={{ color: (value === stored && color) || 'mutedText' }} />
            {String(value)}
          </ToggleButton>
        );
      })}
    </ToggleButtonGroup>
  );
}
