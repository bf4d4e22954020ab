/*
 * Edits a single module, which can be narrowed by the program it belongs to. The draft is the
 * module's value, while the chosen program is only a filter and is kept as state beside it. Both
 * drop-downs work on the two together: a new program empties the module, and a new module sets the
 * program. On saving, the program is looked up from the module again, so the filter itself never
 * reaches the record.
 */
import Box from '@mui/material/Box';
import { useState } from 'react';
import { lookupValueField } from '@/core/data/catalogue/lookups';
import { inWriting } from '@/core/data/storedValues';
import { ItemAvatarChip } from '@/core/widgets/tiles/ItemAvatarChip';
import type { Item } from '@/core/widgets/tiles/itemLook';
import type { Member, OpenField } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { ValueRow } from '../frame/ValueRow';
import { SKIP, write } from '../frame/Verdict';
import { displayText, isOffered, listOptions, type Option, type Options } from '../options';
import { type Choice, ChoiceHeading, ChoiceSelect, noAccess, REMOVE } from './ChoiceSelect';

type Entries = NonNullable<Item['dict']>;

interface Props {
  /** The modules that may be chosen. */
  selectOptions: Options<string>;
  /** The programs by which they can be narrowed. */
  selectOptionsFilter?: Options<string>;
  /** Where the modules' names, icons and programs are looked up. */
  leadershipQualities: readonly (Entries[number] & { category?: string })[];
  /**
   * Used for the look of the programs in their drop-down. Which program a module has comes from
   * `leadershipQualities`.
   */
  leadershipCategories?: Entries;
  /** The field may be removed. */
  emptyOption?: boolean;
}

/** Tells `updateState` and `updateExtraChange` the program of the saved module, as `category`. */
export const ChangeModuleSetting = settingEditor<Props, string>(function useMember(props): Member<string> {
  const [filter, setFilter] = useState<string>();
  return {
    dialogTitle: 'Change Module',
    show: ({ value, label }) => (
      <ValueRow label={label}>
        {inWriting(value).length > 1 && <Chip dict={props.leadershipQualities} value={inWriting(value)} />}
      </ValueRow>
    ),
    open: inWriting,
    input: (field) => <ModuleInput {...props} field={field} filter={filter} onFilter={setFilter} />,
    // An empty draft can be saved only where `emptyOption` allows the field to be removed.
    maySave: ({ fields: [first] }) =>
      first?.draft !== first?.value && Boolean(first?.draft || props.emptyOption),
    // An unchanged module is skipped, and so is an empty one without `emptyOption`. With it, the
    // empty text is written as undefined, and the program goes along as told information rather
    // than as part of the value.
    decide: (opened, draft) =>
      draft === inWriting(opened) || !(draft || props.emptyOption)
        ? SKIP
        : write(draft || undefined, { told: { category: programOf(props, draft) } }),
  };
});

const programOf = ({ leadershipQualities }: Props, module: string) =>
  lookupValueField(leadershipQualities, module, 'category');

interface InputProps extends Props {
  field: OpenField<string>;
  filter: string | undefined;
  onFilter(program: string | undefined): void;
}

function ModuleInput({ field, filter, onFilter, ...props }: InputProps) {
  const { label, draft, change } = field;
  const stored = inWriting(field.value);
  const storedProgram = programOf(props, stored);
  const modules = listOptions(props.selectOptions);
  const programs = listOptions(props.selectOptionsFilter);

  // Until a program is picked, the stored module's own program does the narrowing. If 'trust.deep'
  // is stored and belongs to 'people', only modules of 'people' are offered at first. Without
  // programs or a filter, all modules are.
  const isNarrowed = Boolean(filter) || programs.length > 0;
  const offered = modules.filter(
    ({ value }) => !isNarrowed || programOf(props, value) === (filter || storedProgram),
  );
  // The stored module can be kept while another program is shown.
  if (isOffered(modules, stored) && !isOffered(offered, stored)) offered.unshift({ value: stored });

  const moduleChoices = chipsOf(offered, props.leadershipQualities);
  // A stored module outside `selectOptions` is shown as not accessible, and in that case REMOVE
  // isn't offered, even with `emptyOption`.
  if (stored && !isOffered(modules, stored)) moduleChoices.push(noAccess(stored));
  else if (props.emptyOption) moduleChoices.push(REMOVE);

  const programChoices = chipsOf(programs, props.leadershipCategories);
  // For a stored module without a program the drop-down's value falls back to the empty text. This
  // choice matches it, so the missing program is shown in place of the placeholder.
  if (stored && !storedProgram) programChoices.push(noAccess(''));

  return (
    <>
      <ChoiceHeading label={label} stored={displayText(modules, stored)} />
      {props.selectOptionsFilter && (
        <ChoiceSelect
          name="Program"
          placeholder="Choose a program"
          choices={programChoices}
          value={filter ?? programOf(props, draft) ?? ''}
          onChange={(program) => {
            // The drafted module may not belong to the new program, so it is cleared and has to be
            // chosen again.
            onFilter(inWriting(program));
            change('');
          }}
        />
      )}
      <ChoiceSelect
        name={label}
        placeholder="Choose a module"
        choices={moduleChoices}
        value={draft}
        onChange={(module) => {
          // Keeps the program drop-down in step with the module. A choice that has no program,
          // such as REMOVE, leaves the filter as it was.
          onFilter(programOf(props, inWriting(module)) ?? filter);
          change(inWriting(module));
        }}
      />
    </>
  );
}

const chipsOf = (options: Option<string>[], dict: Entries | undefined): Choice[] =>
  options.map(({ value, text }) => ({ value, label: <Chip dict={dict} value={value} text={text} /> }));

/**
 * An option's own text takes precedence over the name found in the catalogue.
 */
function Chip({ dict, value, text }: { dict: Entries | undefined; value: string; text?: string }) {
  return (
    <Box component="span" sx={{ display: 'flex', minWidth: 0, '& > *': { margin: '0 !important' } }}>
      <ItemAvatarChip
        dict={dict}
        item={value}
        textBlock={text ?? lookupValueField(dict, value)}
        squareSize={20}
      />
    </Box>
  );
}
