/*
 * Edits one future self in a dialog and can duplicate it under another value. The record, its
 * copies and the taken-value check use the same collection. Programs and modules serve as options
 * in several cards: the main category, the sister modules and the start module.
 */
import { documentIn } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { FutureSelfRecord } from '@/core/data/records/catalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import type { CardTable } from '@/features/editors/EditorCards';
import { useModuleOptions, useProgramOptions } from '@/screens/admin/frames/catalogueOptions';
import { type EditorProps, RecordDialog } from '@/screens/admin/frames/record/RecordDialog';
import { lifeStagesCard, smallPictureCard } from '@/screens/admin/frames/record/sharedCards';
import { DuplicateInto, descriptionCards, QUIZ_CARD, UniqueValue } from './catalogueCards';

/**
 * These words are stored in the group field as they stand, and the list page prints them, so
 * renaming one would leave older records with the former word.
 */
const FUTURE_SELF_GROUPS = ['people', 'tasks', 'ideas', 'lifestyle'];

/** The editor of a future self. */
export function ProgramPoolEditorDialog({ id, ...dialog }: EditorProps) {
  const gateway = useGateway();
  // This collection is reached by its name, which the list page repeats; the two must stay equal,
  // or the editor would open ids from another collection.
  const selves = gateway.collectionByName('leadership_programs');
  const editions = useSessionUser().programs;
  const programs = useProgramOptions();
  // One list serves both the sister modules, where several may be chosen, and the start module,
  // which is a single choice.
  const modules = useModuleOptions();

  // biome-ignore format: one line a card
  const cards = (self: FutureSelfRecord): CardTable<FutureSelfRecord> => [
    <UniqueValue key="value" value={self.value} />,
    { editor: 'boolean', title: 'Active Content and Premium', params: ['active', 'premium', 'public'], labels: ['Active in the app', 'Premium Content', 'Available as fallback for any Profile'] },
    { editor: 'text', title: 'Title of category', params: ['text'] },
    ...descriptionCards(editions),
    { editor: 'select', title: 'Main connected category of program', params: ['motherCategory'], selectOptions: programs },
    { editor: 'array', title: 'Selection Group', params: ['group'], selectOptions: FUTURE_SELF_GROUPS },
    { editor: 'array', title: 'Sister Modules', params: ['sisterQualities'], selectOptions: modules },
    { editor: 'select', title: 'Default Start Module', params: ['initialLevelQuality'], selectOptions: modules },
    QUIZ_CARD,
    smallPictureCard('App Icon', 'icon', gateway.storageImages(`icons/${id}`)),
    lifeStagesCard('For what user profile is this set'),
    <DuplicateInto key="copy" collection={selves} />,
  ];

  // No updateState is passed here, unlike in the editors of programs and modules, which hand over
  // the catalogue's refresh.
  return (
    <RecordDialog {...dialog} heading="Program Admin:" reference={documentIn(selves, id)} cards={cards} />
  );
}
