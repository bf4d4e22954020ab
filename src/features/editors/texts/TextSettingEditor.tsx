import TextField from '@mui/material/TextField';
import { inWriting } from '@/core/data/storedValues';
import type { Member, OpenField } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { ValueRow } from '../frame/ValueRow';
import { decideText, type TextRules } from './decideText';
import { counter, limitLength } from './lengthLimit';
import { titleCase } from './titleCase';
import { videoId } from './videoId';

interface Props extends TextRules {
  multiline?: boolean;
  /** A pasted link is reduced to its video's id. */
  youTubeFormat?: boolean;
}

export const TextSettingEditor = settingEditor<Props, string>(
  (props): Member<string> => ({
    dialogTitle: 'Change Text',
    show: ({ value, shownLabel, infoText }) => (
      <ValueRow label={shownLabel} infoText={infoText}>
        {inWriting(value)}
      </ValueRow>
    ),
    open: inWriting,
    input: (field) => (
      <TextField
        fullWidth
        autoFocus={field.name === props.params[0]}
        multiline={props.multiline}
        label={field.label + counter(field.draft, props.max)}
        value={field.draft}
        onChange={({ target }) => type(field, target, props)}
      />
    ),
    decide: (opened, draft) => decideText(opened, draft, props),
  }),
);

function type(field: OpenField<string>, input: HTMLInputElement | HTMLTextAreaElement, props: Props) {
  const { value: typed, selectionStart, selectionEnd } = input;
  const titled = props.titleFormat ? titleCase(typed) : typed;
  const text = props.youTubeFormat ? videoId(titled) : titled;
  if (titled !== typed) {
    // A rewritten text would throw the caret to its end. Set here, it is in place before the next key.
    input.value = titled;
    input.setSelectionRange(selectionStart, selectionEnd);
  }
  limitLength(
    { before: field.draft, typed, max: props.max },
    (message) => field.change(text, message),
    field.say,
  );
}
