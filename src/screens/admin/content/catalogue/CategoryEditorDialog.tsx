/*
 * Edits one program in a dialog whose cards are built anew from the record that RecordDialog
 * passes in. The select lists come from the cached catalogue, which is refreshed when the dialog
 * mounts and is handed to RecordDialog as its updateState. The picture cards store their files in
 * folders that end in the program's id.
 */
import { useEffect } from 'react';
import { selectLists } from '@/core/data/catalogue/selectLists';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { documentIn } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { ProgramRecord } from '@/core/data/records/catalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import type { CardTable } from '@/features/editors/EditorCards';
import { PROGRAM_PILLARS } from '@/screens/admin/frames/optionLists';
import { type EditorProps, RecordDialog } from '@/screens/admin/frames/record/RecordDialog';
import {
  COLOR_CARD,
  lifeStagesCard,
  pictureCard,
  smallPictureCard,
  traitTargetCard,
  VIDEO_CARD,
} from '@/screens/admin/frames/record/sharedCards';
import { LifeStageChips } from '@/screens/admin/training/lines/chips/LifeStageChips';
import { descriptionCards, iconCard, QUIZ_CARD, UniqueValue } from './catalogueCards';

/** The editor of a program. */
export function CategoryEditorDialog({ id, ...dialog }: EditorProps) {
  const gateway = useGateway();
  const editions = useSessionUser().programs;
  // The same refresh serves the effect below and the dialog. The effect depends on it, so a new
  // function identity would make the lists load again.
  const { refresh, leadershipCategories, leadershipQualities } = useCatalogue();
  // The start module card needs both lists: modules to choose from, and programs to filter them
  // by. The connected program is chosen from the fixed PROGRAM_PILLARS instead.
  const { programOptions, moduleOptions } = selectLists({ leadershipCategories, leadershipQualities });
  // Keeps the kinds of picture apart: for the id abc, folder('icons') is icons/abc and
  // folder('coaches') is coaches/abc. Changing a kind would send new uploads to another place than
  // the earlier ones.
  const folder = (kind: string) => gateway.storageImages(`${kind}/${id}`);

  // The cached lists may lack a module that a colleague has just made.
  useEffect(() => void refresh(), [refresh]);

  // biome-ignore format: one line a card
  const cards = (program: ProgramRecord): CardTable<ProgramRecord> => [
    <UniqueValue key="value" value={program.value} />,
    { editor: 'boolean', title: 'Active Content and Premium', params: ['active', 'premium', 'public'] },
    { editor: 'text', title: 'Title of category', params: ['text'] },
    ...descriptionCards(editions),
    { editor: 'select', title: 'Connected program for premium category', params: ['motherCategory'], selectOptions: PROGRAM_PILLARS },
    { editor: 'module', title: 'Default Start Module', params: ['initialLevelQuality'], selectOptions: moduleOptions, selectOptionsFilter: programOptions, leadershipCategories, leadershipQualities },
    <LifeStageChips key="stages" list={program.requirements} />,
    lifeStagesCard('What does the user have to possess for this question?'),
    QUIZ_CARD,
    COLOR_CARD,
    iconCard(folder('icons'), program),
    { editor: 'text', title: 'Name of Coach and Title', params: ['coach_name', 'coach_title', 'coach_email', 'coach_contact', 'coach_contact_url'] },
    { editor: 'richText', title: 'Coach Rich Text', params: ['coach_text'] },
    pictureCard('Image of Coach behind program', 'coach_url', folder('coaches')),
    smallPictureCard('Image for Quiz', 'url', folder('categories')),
    traitTargetCard('Complement OCEAN/PERMA traits positively.', 'OCEAN/PERMA'),
    VIDEO_CARD,
  ];

  // The reference is made from the document's id, not from the value field, which is shown as
  // plain text because other records name the program by it.
  return (
    <RecordDialog
      {...dialog}
      heading="Category Admin:"
      reference={documentIn(gateway.leadershipCategories(), id)}
      updateState={refresh}
      cards={cards}
    />
  );
}
