import TextField from '@mui/material/TextField';
import { mapOf } from '@/core/data/storedValues';
import { InputRow } from '../frame/InputRow';
import type { Member } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { ItemCount } from '../frame/ValueRow';
import { listOptions, type Options, textOf } from '../options';
import { decideLines, type LinesByKey, openLines, withLine } from './decideLines';
import { counter, limitLength } from './lengthLimit';

interface Props {
  /** The keys that are edited. Others stay. */
  mapOptions: Options<string>;
  /** The largest number of characters of a line. */
  max?: number;
  /** How many lines a key may have, up to three. */
  maxItems?: number;
}

/** A map of fixed keys, each with a few lines of text. */
export const DictListSettingEditor = settingEditor<Props, LinesByKey>(
  ({ mapOptions, max, maxItems = 1 }): Member<LinesByKey> => ({
    show: ({ value }) => <ItemCount count={Object.keys(mapOf(value)).length} />,
    open: openLines,
    input: ({ draft, change, say }) =>
      listOptions(mapOptions).map((key) => (
        <InputRow key={key.value} label={<b>{textOf(key)}</b>}>
          {[0, 1, 2].slice(0, Math.max(1, maxItems)).map((position) => {
            const before = draft[key.value]?.[position] ?? '';
            return (
              <TextField
                key={position}
                size="small"
                label={`Add ${textOf(key)} - Line ${position + 1}${position === 0 ? counter(before, max) : ''}`}
                value={before}
                onChange={({ target: { value: typed } }) =>
                  limitLength(
                    { before, typed, max },
                    (message) => change(withLine(draft, key.value, position, typed), message),
                    say,
                  )
                }
              />
            );
          })}
        </InputRow>
      )),
    decide: (opened, draft) => decideLines(opened, draft, max),
  }),
);
