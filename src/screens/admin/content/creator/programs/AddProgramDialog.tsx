/*
 * Adds a program to one of the creator's editions. The draft gathers two titles and then the
 * edition, which is offered as a choice once both titles are there. `newProgram` builds the record
 * from them and from the existing programs, and `createProgram` stores it under the user's uid.
 */
import Typography from '@mui/material/Typography';
import { useBrand } from '@/core/data/brand/useBrand';
import type { ProgramEntry } from '@/core/data/catalogue/entries';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { ChoiceSelect } from '@/features/editors/choices/ChoiceSelect';
import { EditedRecord } from '@/features/editors/EditedRecord';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';
import { useDraftRecord } from '@/features/editors/useDraftRecord';
import type { DialogState } from '@/screens/admin/frames/record/RecordDialog';
import { editionsForPrograms } from '../ownCatalogue';
import { AddDialog, titlesOf } from './AddDialog';
import { subtitleCard, titleCard } from './catalogueCards';
import { createProgram } from './catalogueWrites';
import { newProgram, type Titles } from './newRecords';

/**
 * `program` is the code of the edition that the new program joins, not the program's own value.
 */
type Draft = Partial<Titles> & { program?: string };

/**
 * Kept outside the component because these cards depend on no state; those of `AddModuleDialog`
 * do.
 */
const CARDS: CardTable<Draft> = [
  { ...titleCard('Title of Program'), titleFormat: true },
  subtitleCard('Value Proposition for Program'),
];

/** `programs` are all of the creator's editions. A closed dialog keeps its draft. */
export function AddProgramDialog({ programs, ...dialog }: DialogState & { programs: ProgramEntry[] }) {
  const gateway = useGateway();
  const { uid, programCode, adminPrograms = [] } = useSessionUser();
  const brand = useBrand();
  const { draft, change, setDraft } = useDraftRecord<Draft>({});
  // Both lists are searched for public programs, since `adminPrograms` may name one of them by its
  // value. With a public program `people`, the codes `default`, `people` and `#ACME2024` leave
  // `default` and `#ACME2024` to choose from.
  const editions = editionsForPrograms(adminPrograms, [...programs, ...useCatalogue().leadershipCategories]);
  const titles = titlesOf(draft);
  // Empty until a brand is chosen, which keeps the button away.
  const edition = draft.program ?? '';

  async function create(titles: Titles) {
    // The draft is emptied only after the write. If that fails, the titles and the chosen brand
    // are still there.
    await createProgram(gateway, uid, newProgram(titles, edition, programs));
    setDraft({});
  }

  // The button needs both titles and an edition code of at least six characters: `default` with 7
  // passes, the empty start value does not. `create` is given as soon as the titles are, so it is
  // `action` that holds the button back until a brand is chosen.
  return (
    <AddDialog
      {...dialog}
      title="Add New Program"
      action={titles && edition.length > 5 ? 'Create new Program' : undefined}
      create={titles && (() => create(titles))}
    >
      <Typography color="textSecondary">{programCode}</Typography>
      <EditedRecord content={draft} updateState={change}>
        <EditorCards cards={CARDS} />
      </EditedRecord>
      {titles && (
        <>
          <Typography sx={{ marginBlock: 1, fontWeight: 700 }}>Select your brand:</Typography>
          <ChoiceSelect
            name="Select your brand"
            choices={editions.map((code) => ({
              value: code,
              label:
                code === brand.programCode && brand.programTitle ? `${brand.programTitle} (${code})` : code,
            }))}
            value={edition}
            onChange={(program) => change({ program })}
          />
        </>
      )}
    </AddDialog>
  );
}
