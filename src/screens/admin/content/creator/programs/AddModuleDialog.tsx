/*
 * Adds a module to one of the creator's programs. The draft collects two titles and a parent
 * module; `newModule` turns them into a record, `createModule` stores it, and the catalogue is
 * then refreshed. The cards appear in steps, since the parent module is asked for only once both
 * titles are filled.
 */
import Typography from '@mui/material/Typography';
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { findByValue, stripValueVariant } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { EditedRecord } from '@/features/editors/EditedRecord';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';
import { useDraftRecord } from '@/features/editors/useDraftRecord';
import type { DialogState } from '@/screens/admin/frames/record/RecordDialog';
import { heading } from '../headings';
import { AddDialog, titlesOf } from './AddDialog';
import { baseModuleCard, subtitleCard, titleCard } from './catalogueCards';
import { createModule } from './catalogueWrites';
import { newModule, type Titles } from './newRecords';

/**
 * `motherQuality` is the parent module's value, which may carry a variant after a dot.
 */
type Draft = Partial<Titles> & { motherQuality?: string };

interface Props extends DialogState {
  program: ProgramEntry | undefined;
  /** Of the creator's editions and of the base catalogue. */
  modules: ModuleEntry[];
}

/** A closed dialog keeps its draft. */
export function AddModuleDialog({ program, modules, ...dialog }: Props) {
  const gateway = useGateway();
  const { uid } = useSessionUser();
  const { leadershipCategories, leadershipQualities, refresh } = useCatalogue();
  const { draft, change, setDraft } = useDraftRecord<Draft>({});
  const titles = titlesOf(draft);
  const { motherQuality } = draft;
  // This has to follow the hooks, which must run in the same order on each render. The draft lives
  // above it and so remains while no program is given.
  if (!program) return null;

  const create = async (titles: Titles, motherQuality: string) => {
    // The base catalogue is searched without the variant: `hear.listening` is looked up as `hear`.
    // The full value still goes to `newModule`.
    const base = findByValue(leadershipQualities, stripValueVariant(motherQuality));
    await createModule(
      gateway,
      uid,
      newModule(titles, motherQuality, { program, modules, base }),
      program.cid,
    );
    // Reached only after the write has succeeded, so a failed attempt leaves the draft in place
    // for another try.
    setDraft({});
    // Not awaited, so that `AddDialog`, which waits for `create`, can close without the reload.
    void refresh();
  };

  // biome-ignore format: one line a card
  const cards: CardTable<Draft> = [
    { ...titleCard('Title of Module'), titleFormat: true },
    subtitleCard('Value Proposition for Module'),
    titles && <Typography key="place" color="textSecondary">{program.value} &gt; {titles.text}</Typography>,
    titles && heading('Parent Module from Essentials Catalogue'),
    titles && { ...baseModuleCard('Choose the closest Base Module', modules, leadershipCategories), labels: ['Base Module'] },
  ];

  // The button shows up with the titles, but stays disabled until a parent module is chosen,
  // because `create` is undefined until then.
  return (
    <AddDialog
      {...dialog}
      title="Add New Module"
      action={titles && 'Create new Module'}
      create={titles && motherQuality ? () => create(titles, motherQuality) : undefined}
    >
      <EditedRecord content={draft} updateState={change}>
        <EditorCards cards={cards} />
      </EditedRecord>
    </AddDialog>
  );
}
