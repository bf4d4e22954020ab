/*
 * Lets a creator pick a program, their own or a default one, and open or add to it. The selection
 * is kept as an id and looked up in the loaded catalogues on each render; the entry found decides
 * whether tiles, an opened own program or the default programs appear. One further state says
 * which of the two adding dialogs is open. The content waits until the creator's catalogue is
 * ready, while the dialogs are rendered whatever its status.
 */
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { scrollToTop } from '@/core/platform/screen/scroller';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { PathLine } from '@/screens/admin/frames/browse/PathLine';
import { StaffLoading } from '@/screens/admin/frames/list/StaffPage';
import { hasOwnBrand } from '../ownCatalogue';
import { useOwnCatalogue } from '../useOwnCatalogue';
import { AddModuleDialog } from './AddModuleDialog';
import { AddProgramDialog } from './AddProgramDialog';
import { DefaultPrograms } from './DefaultPrograms';
import { type Mode, OpenProgram } from './OpenProgram';
import { AddTile, EntryTile, Tiles } from './tiles';

/** The tab "Programs & Modules". */
export function ProgramModuleManager() {
  const user = useSessionUser();
  const catalogue = useOwnCatalogue();
  const { leadershipCategories } = useCatalogue();
  // Holds ids rather than entries, so a refreshed catalogue shows its new data at once. If the id
  // is no longer found, the view falls back to the tiles.
  const [selection, setSelection] = useState<{ ownId?: string; baseId?: string }>({});
  // Kept here and not in `OpenProgram`, so the mode outlasts going back and opening another
  // program.
  const [mode, setMode] = useState<Mode>('modeEditor');
  // A single value for both dialogs, so at most one is open; `undefined` closes both.
  const [adding, setAdding] = useState<'program' | 'module'>();
  const close = () => setAdding(undefined);

  const own = catalogue.programs.find(({ cid }) => cid === selection.ownId);
  const base = leadershipCategories.find(({ cid }) => cid === selection.baseId);
  const selected = own ?? base;
  // Someone who already has programs may add more even without a brand of their own.
  const mayCreate = catalogue.programs.length > 0 || hasOwnBrand(user);

  // Replaces the whole selection instead of merging into it, so choosing a base program also drops
  // an earlier `ownId`.
  function select(chosen: typeof selection) {
    setSelection(chosen);
    scrollToTop();
  }

  // With nothing selected, `own` is undefined too, so the default programs stand below the
  // creator's tiles. Choosing a base program removes the tiles and leaves `DefaultPrograms` with
  // its selection.
  const content = (
    <>
      <PathLine
        steps={[selected && (selected.text || selected.value)]}
        onBack={(place) => place === 0 && setSelection({})}
      />
      {!selected && (
        <Tiles width={230}>
          {mayCreate ? (
            <AddTile label="Create Program" onClick={() => setAdding('program')} />
          ) : (
            <BrandFirst />
          )}
          {catalogue.programs.map((program) => (
            <EntryTile
              key={program.cid}
              entry={program}
              hasSwitch
              onClick={() => select({ ownId: program.cid })}
            />
          ))}
        </Tiles>
      )}
      {own ? (
        <OpenProgram
          program={own}
          catalogue={catalogue}
          mode={mode}
          onMode={setMode}
          onAddModule={() => setAdding('module')}
        />
      ) : (
        <DefaultPrograms selected={base} onSelect={({ cid }) => select({ baseId: cid })} />
      )}
    </>
  );

  return (
    <>
      {catalogue.status === 'loading' && <StaffLoading text="loading programs" />}
      {catalogue.status === 'failed' && <LoadFailure what="Your programs" onRetry={catalogue.retry} />}
      {catalogue.status === 'ready' && content}
      <AddProgramDialog open={adding === 'program'} onClose={close} programs={catalogue.allPrograms} />
      <AddModuleDialog
        open={adding === 'module'}
        onClose={close}
        program={own}
        modules={catalogue.allModules}
      />
    </>
  );
}

/**
 * Passes no `onClick`, which is what keeps the button disabled.
 */
function BrandFirst() {
  return (
    <AddTile label="Create Program">
      <Typography sx={{ fontWeight: 700 }}>No 'Brand & App' assigned yet!</Typography>
      <Typography variant="body2" color="textSecondary">
        Please add your brand first, then you can add your own programs and modules
      </Typography>
    </AddTile>
  );
}
