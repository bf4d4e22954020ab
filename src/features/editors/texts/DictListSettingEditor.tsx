import { mapOf } from '@/core/data/storedValues';
import { InputRow } from '../frame/InputRow';
import type { Member } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { ItemCount } from '../frame/ValueRow';
import { listOptions, type Options, textOf } from '../options';
import { decideLines, type LinesByKey, openLines, withLine } from './decideLines';
import { LimitedField } from './LimitedField';
import { counter } from './lengthLimit';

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
    input: ({ draft, change }) =>
      listOptions(mapOptions).map((key) => (
        <InputRow key={key.value} label={<b>{textOf(key)}</b>}>
          {[0, 1, 2].slice(0, Math.max(1, maxItems)).map((position) => {
            const line = draft[key.value]?.[position] ?? '';
            return (
              <LimitedField
                key={position}
                size="small"
                label={`Add ${textOf(key)} - Line ${position + 1}${position === 0 ? counter(line, max) : ''}`}
                value={line}
                max={max}
                onChange={(text, message) => change(withLine(draft, key.value, position, text), message)}
              />
            );
          })}
        </InputRow>
      )),
    decide: (opened, draft) => decideLines(opened, draft, max),
  }),
);
