/*
 * Lays out one program: its tile and those of its modules on one side, an editor or a preview on
 * the other. Clicking a tile sets `moduleId`, which picks the module editor or, when unset, the
 * program editor. The mode comes from the parent, so choosing another tile leaves it as it is.
 */
import Tab from '@mui/material/Tab';
import Tabs from '@mui/material/Tabs';
import Typography from '@mui/material/Typography';
import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import type { ProgramEntry } from '@/core/data/catalogue/entries';
import { Framed } from '../Framed';
import { Warning } from '../headings';
import { activeInOrder, modulesOf } from '../ownCatalogue';
import type { OwnCatalogue } from '../useOwnCatalogue';
import { ModuleEditor } from './ModuleEditor';
import { ProgramEditor } from './ProgramEditor';
import { ProgramPreview } from './ProgramPreview';
import { AddTile, EntryTile, showPanel, Tiles, TilesAndPanel } from './tiles';

/**
 * These strings are also the values of the two tabs, so the tabs' `onChange` can hand its value
 * straight to `onMode`.
 */
export type Mode = 'modeEditor' | 'modePreview';

/**
 * The tile for adding is there with 5 modules and gone with 6. It limits only adding: modules
 * beyond that number are still shown.
 */
const MOST_MODULES = 6;

interface Props {
  program: ProgramEntry;
  catalogue: OwnCatalogue;
  mode: Mode;
  onMode(mode: Mode): void;
  onAddModule(): void;
}

/** One of the creator's programs with its modules, and the editor of whichever is chosen. */
export function OpenProgram({ program, catalogue, mode, onMode, onAddModule }: Props) {
  // The id is kept rather than the entry, so that a refreshed catalogue supplies the module's new
  // data.
  const [moduleId, setModuleId] = useState<string>();
  const panel = useRef<HTMLDivElement>(null);
  const modules = modulesOf(catalogue.allModules, program);
  // An id that is not among this program's modules finds nothing, as after a switch to another
  // program, and the program's own editor is shown.
  const module = modules.find(({ qid }) => qid === moduleId);

  // Undefined stands for the program itself.
  function choose(id: string | undefined) {
    // Drawn at once, since the editor of a module lies lower than that of the program.
    flushSync(() => setModuleId(id));
    // Must come after the flush, when the panel already has its new place.
    showPanel(panel.current);
  }

  // Just the chosen tile is not grey. Without a chosen module `each !== module` holds for all
  // modules, so the program's tile alone stands out. An entry without a `value` gets a warning in
  // place of its tile and cannot be opened.
  const tiles = (
    <>
      <EntryTile entry={program} hasSwitch isGrey={Boolean(module)} onClick={() => choose(undefined)} />
      <Typography variant="h6" component="h3">
        Program Modules
      </Typography>
      <Tiles width={160}>
        {modules.length < MOST_MODULES && <AddTile label="Add Module" onClick={onAddModule} />}
        {modules.map((each) =>
          each.value ? (
            <EntryTile
              key={each.qid}
              entry={each}
              hasSwitch
              isGrey={each !== module}
              onClick={() => choose(each.qid)}
            />
          ) : (
            <Warning key={each.qid}>Failed to load modules and data</Warning>
          ),
        )}
      </Tiles>
    </>
  );

  // The preview shows the whole program even if a module is chosen, with its active modules by
  // level. `ProgramEditor` is given the count of all modules, inactive ones included.
  return (
    <TilesAndPanel tiles={tiles} panelRef={panel}>
      {module && (
        <Framed>
          <Typography variant="h6" component="h3">
            Program: {program.text || program.value}
          </Typography>
        </Framed>
      )}
      <Framed>
        <Tabs
          variant="scrollable"
          aria-label="Coach Content"
          value={mode}
          onChange={(_, chosen) => onMode(chosen)}
        >
          <Tab value="modeEditor" label="Editor" />
          <Tab value="modePreview" label="Preview" />
        </Tabs>
        {mode === 'modePreview' && <ProgramPreview program={program} modules={activeInOrder(modules)} />}
        {mode === 'modeEditor' && module && <ModuleEditor module={module} modules={catalogue.allModules} />}
        {mode === 'modeEditor' && !module && <ProgramEditor program={program} moduleCount={modules.length} />}
      </Framed>
    </TilesAndPanel>
  );
}
