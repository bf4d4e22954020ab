/*
 * Edits a single text in a dialog, reshaping it while it is typed if a format asks for that. The
 * rule passed to LimitedField runs on text that has already been held to the limit, and decideText
 * makes the final checks on saving.
 */
import { inWriting } from '@/core/data/storedValues';
import type { Member } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { ValueRow } from '../frame/ValueRow';
import { decideText, type TextRules } from './decideText';
import { LimitedField } from './LimitedField';
import { counter } from './lengthLimit';
import { titleCase } from './titleCase';
import { videoId } from './videoId';

interface Props extends TextRules {
  multiline?: boolean;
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
      <LimitedField
        fullWidth
        autoFocus={field.name === props.params[0]}
        multiline={props.multiline}
        label={field.label + counter(field.draft, props.max)}
        value={field.draft}
        max={props.max}
        rule={(typed, isPasted) => {
          const text = props.titleFormat ? titleCase(typed) : typed;
          // Only a pasted link is cut to its id at once. One that yields no id stays as it is, so
          // that decideText can refuse it with a message.
          return (props.youTubeFormat && isPasted && videoId(text)) || text;
        }}
        onChange={field.change}
      />
    ),
    decide: (opened, draft) => decideText(opened, draft, props),
  }),
);
