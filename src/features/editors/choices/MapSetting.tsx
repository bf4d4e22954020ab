/*
 * Edits a map in which a fixed set of keys each take one of the same options. The card shows a
 * line for each key, and the dialog a drop-down for each. The draft starts as the whole opened map
 * and is copied with one key replaced at every choice, so keys that aren't listed travel along
 * untouched. If the draft still equals the opened map, nothing is written.
 */
import Typography from '@mui/material/Typography';
import { isAdmin } from '@/core/data/session/roles';
import { useSession } from '@/core/data/session/useSession';
import { isBlank, isSame, mapOf } from '@/core/data/storedValues';
import { InputRow } from '../frame/InputRow';
import type { Member, OpenField } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { Bullets, NOT_AVAILABLE, ValueRow } from '../frame/ValueRow';
import { SKIP, write } from '../frame/Verdict';
import { displayText, isOffered, listOptions, type Option, type Options, textOf } from '../options';
import { ChoiceHeading, ChoiceSelect, choicesOf } from './ChoiceSelect';

interface Props {
  /** The keys that are edited. Others stay as they are. */
  mapOptions: Options<string>;
  /** The values that a key may take. */
  selectOptions: Options;
}

type Draft = Record<string, unknown>;

export const MapSetting = settingEditor<Props, Draft>((props): Member<Draft> => {
  const keys = listOptions(props.mapOptions);
  const options = listOptions(props.selectOptions);

  // Gives the key, its text in brackets if it has one, and the value's display text. A key 'a'
  // with the text 'First' and no value reads 'a (First): ' followed by the NOT_AVAILABLE text.
  function line({ value: key, text }: Option<string>, map: Draft) {
    const shown = isBlank(map[key]) ? NOT_AVAILABLE : displayText(options, map[key]);
    return `${key}${text ? ` (${text})` : ''}: ${shown}`;
  }

  return {
    show: ({ value, shownLabel }) => (
      <ValueRow label={shownLabel}>
        <Bullets entries={keys.map((key) => line(key, mapOf(value)))} />
      </ValueRow>
    ),
    dialogStart: <Typography>{props.title}</Typography>,
    open: mapOf,
    input: (field) => <MapInput field={field} keys={keys} options={options} />,
    decide: (opened, draft) => (isSame(draft, mapOf(opened)) ? SKIP : write(draft)),
  };
});

/**
 * A blank choice is ignored, so a key can get another value here but can't be emptied.
 */
function MapInput(props: { field: OpenField<Draft>; keys: Option<string>[]; options: Option[] }) {
  const { label, value: opened, draft, change } = props.field;
  const admin = isAdmin(useSession().user);
  return (
    <>
      <ChoiceHeading label={label} />
      {props.keys.map((key) => {
        // A stored value that is not offered stays a choice, so that a slip can be taken back.
        const stored = mapOf(opened)[key.value];
        // Judged by the opened value, not by the draft. The extra choice therefore remains after
        // an admin has picked something else, while for others the drop-down is locked.
        const isForeign = !isBlank(stored) && !isOffered(props.options, stored);
        return (
          <InputRow key={key.value} label={textOf(key)}>
            <ChoiceSelect
              name={textOf(key)}
              choices={[
                ...choicesOf(props.options),
                ...(isForeign ? [{ value: stored, label: String(stored) }] : []),
              ]}
              value={draft[key.value]}
              disabled={isForeign && !admin}
              onChange={(chosen) => isBlank(chosen) || change({ ...draft, [key.value]: chosen })}
            />
          </InputRow>
        );
      })}
    </>
  );
}
