/*
 * Edits one coaching module in a dialog and can duplicate it under another value. Options for
 * programs and sister modules come from the catalogue hooks, and the dialog gets the catalogue's
 * refresh as its updateState. The cards depend on the record for its value and for the colour
 * behind its icon.
 */
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { documentIn } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { ModuleRecord } from '@/core/data/records/catalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import type { CardTable } from '@/features/editors/EditorCards';
import { useModuleOptions, useProgramOptions } from '@/screens/admin/frames/catalogueOptions';
import { type EditorProps, RecordDialog } from '@/screens/admin/frames/record/RecordDialog';
import { COLOR_CARD, programCard, smallPictureCard } from '@/screens/admin/frames/record/sharedCards';
import { DuplicateInto, descriptionCards, iconCard, UniqueValue } from './catalogueCards';

/**
 * The id is taken out of the props because it names the record and its picture folders; the rest
 * goes to RecordDialog untouched.
 */
export function ModuleEditorDialog({ id, ...dialog }: EditorProps) {
  const gateway = useGateway();
  const editions = useSessionUser().programs;
  // Feeds the shared program card, whose params are replaced by category: a module keeps its
  // program in that field. The replacement must follow the spread, or the shared card's own params
  // would win.
  const programs = useProgramOptions();
  const modules = useModuleOptions('byTitle');

  // biome-ignore format: one line a card
  const cards = (module: ModuleRecord): CardTable<ModuleRecord> => [
    <UniqueValue key="value" value={module.value} />,
    { editor: 'boolean', title: 'Active Content', params: ['active', 'asCategory'] },
    { editor: 'text', title: 'Title of Module', params: ['text'] },
    { ...programCard(programs), params: ['category'] },
    { editor: 'number', title: 'Quality Level within Program', params: ['level'], min: 1, max: 10 },
    ...descriptionCards(editions),
    COLOR_CARD,
    iconCard(gateway.storageImages(`icons/${id}`), module),
    { editor: 'array', title: 'Sister Modules that support Main Module', params: ['sisterQualities'], selectOptions: modules },
    { editor: 'list', title: 'Available goal suggestions', params: ['goalSuggestions'], noLabel: true },
    smallPictureCard('Image for quiz', 'url', gateway.storageImages(`qualities/${id}`)),
    <DuplicateInto key="copy" collection={gateway.leadershipQualities()} />,
  ];

  // DuplicateInto takes its record from the surrounding editor, so it works just as a card inside
  // this dialog.
  return (
    <RecordDialog
      {...dialog}
      heading="Coaching Modules:"
      reference={documentIn(gateway.leadershipQualities(), id)}
      updateState={useCatalogue().refresh}
      cards={cards}
    />
  );
}
