/*
 * Offers the filters for the lines of a module and the ways to add new ones. The filters live in
 * the parent: each choice hands it a whole new set of them, and nothing is filtered here. New
 * lines come from the dialog or from a prepared set for the module or program, and both ways end
 * in `addLines`. The buttons for the sets appear only if the scope names a module or program.
 */
import AddIcon from '@mui/icons-material/Add';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Fab from '@mui/material/Fab';
import { useState } from 'react';
import { getAll, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { SelectField } from '@/screens/admin/frames/browse/SelectField';
import { authorName } from '@/screens/admin/frames/record/authorName';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import { ButtonBar } from '@/screens/admin/training/ButtonBar';
import { RadioRow } from '@/screens/admin/training/RadioRow';
import { addedText, addLines } from '../lineWrites';
import type { ModuleScope } from '../ModuleScope';
import type { NewLine } from '../newLine';
import { AddLineDialog } from './AddLineDialog';
import type { LineFilters } from './lineFilters';
import { moduleSet, programSet } from './moduleLines';

interface Props {
  scope: ModuleScope;
  /** Those that are shown, and those that have a record. */
  shownClasses: string[];
  /**
   * Feeds the search for a class, while the shown ones are the choices in the dialog for a new
   * line.
   */
  knownClasses: string[];
  filters: LineFilters;
  onFilters(filters: LineFilters): void;
  onExtraClass(utteranceClass: string): void;
}

/** The sets ask about a module or program by its name, and "default" stands for all of them. */
const isNamed = (value: string | undefined) => Boolean(value) && value !== 'default';

export function FilterSection({
  scope,
  shownClasses,
  knownClasses,
  filters,
  onFilters,
  onExtraClass,
}: Props) {
  const gateway = useGateway();
  const user = useSessionUser();
  const [isAdding, setIsAdding] = useState(false);
  const { run, statusLine } = useDeed();
  const { module, program } = scope;

  // Makes the handler of a set button. `kind` is the key of the deed, so the two sets are told
  // apart, and `oncePerTap` guards against a double tap, which would store the set again under new
  // ids.
  const addSet = (kind: string, makeSet: () => NewLine[] | Promise<NewLine[]>) =>
    oncePerTap(() =>
      run(async () => {
        // The set is complete before the first write, so a failed lookup stores nothing.
        // `addLines` then writes all of its lines or none.
        const lines = await makeSet();
        await addLines(gateway, lines);
        // One message stands for the whole set and names the class of its last line.
        return addedText(lines.at(-1)?.utterance_class ?? '');
      }, kind),
    );
  const addModuleSet = addSet('module', () => moduleSet(scope, authorName(user)));
  const addProgramSet = addSet('program', async () => {
    // The scope holds only the value of the program, and its readable text is in the record.
    // Without a record, or with an empty text, the value itself is used.
    const [record] = await getAll(query(gateway.leadershipCategories(), where('value', '==', program)));
    return programSet(scope, record?.text || (program ?? ''), authorName(user));
  });

  // Each row holds the filter it sets, its label and its choices. The first entry has to be a key
  // of `LineFilters`, as it is used both to read the choice and to write it. "Quality" is the
  // label of the `leadership` field.
  const rows: [keyof LineFilters, string, string[]][] = [
    ['agent', 'Agent', ['priming', 'reflection', 'routine']],
    ['category', 'Category', ['default', program ?? 'default']],
    ['leadership', 'Quality', ['default', module]],
    ['session', 'Session', ['default', 'first']],
    ['status', 'Status', ['active', 'inactive']],
    ['day', 'Day', ['default', 'weekday', 'weekend', 'friday', 'monday']],
  ];

  // A filter that is not set is passed as an empty value, which matches none of the choices, and
  // clearing hands over an empty object. The search field keeps its value empty, so picking a
  // class there works as a command and leaves nothing selected.
  return (
    <SettingsCard isCompact title={`Filter section: ${program ?? ''} - ${module}`}>
      <ButtonBar>
        <Fab
          size="small"
          title="Add a new item"
          aria-label="Add a new item"
          onClick={() => setIsAdding(true)}
          sx={{ zIndex: 0, boxShadow: 1 }}
        >
          <AddIcon />
        </Fab>
        {isNamed(module) && <Button onClick={addModuleSet}>Add Initial Module Set</Button>}
        {isNamed(program) && <Button onClick={addProgramSet}>Add Initial Program Set</Button>}
        {knownClasses.length > 1 && (
          <SelectField label="Search for Utterance" options={knownClasses} value="" onChange={onExtraClass} />
        )}
      </ButtonBar>
      {statusLine}
      <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'end', gap: '4px 24px', paddingBottom: 1 }}>
        {rows.map(([name, label, options]) => (
          <RadioRow
            key={name}
            label={label}
            options={options}
            value={filters[name] ?? ''}
            onChange={(value) => onFilters({ ...filters, [name]: value })}
          />
        ))}
        <Button size="small" variant="outlined" color="secondary" onClick={() => onFilters({})}>
          Clear Filters
        </Button>
      </Box>
      {isAdding && <AddLineDialog scope={scope} classes={shownClasses} onClose={() => setIsAdding(false)} />}
    </SettingsCard>
  );
}
