/*
 * Puts together the dialog in which staff change one questionnaire. On each render the hooks
 * supply the user's editions and the catalogue's programs and modules, and `cards` closes over
 * them. RecordDialog receives that function together with the document's reference, so the table
 * is made from a record and not fixed beforehand: the title of a copy, the result cards and the AI
 * labels all depend on the record passed in.
 */
import Divider from '@mui/material/Divider';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { QuestionnaireCategory, QuestionnaireRecord } from '@/core/data/records/questionnaire';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import type { CardTable } from '@/features/editors/EditorCards';
import { useModuleOptions, useProgramOptions } from '@/screens/admin/frames/catalogueOptions';
import { CopyButton } from '@/screens/admin/frames/record/CopyButton';
import { type EditorProps, RecordDialog } from '@/screens/admin/frames/record/RecordDialog';
import {
  AUTHOR_CARD,
  aiLabelsCard,
  COLOR_CARD,
  editionCard,
  modulesCard,
  programCard,
  RICH_TEXT_CARD,
  SOURCES_CARD,
  smallPictureCard,
  TITLES_CARD,
  traitTargetCard,
} from '@/screens/admin/frames/record/sharedCards';
import { resultCards } from './resultCards';

const QUESTIONNAIRE_CATEGORIES: QuestionnaireCategory[] = [
  'OCEAN',
  'PERMA-V',
  'DISC',
  'PLENTA',
  'MBTI',
  'CUSTOM',
];
/**
 * Stands ahead of the catalogue's programs in the program card. Its value is the text 'default',
 * so "any program" is a value of its own and not an absent one.
 */
const ANY_PROGRAM = { value: 'default', text: 'Any Program' };

export function QuestionnaireEditorDialog({ id, ...dialog }: EditorProps) {
  const gateway = useGateway();
  const editions = useSessionUser().programs;
  const programs = useProgramOptions();
  const modules = useModuleOptions();
  // Both picture cards share this folder, which for the id q1 is `content/q1`. The pictures differ
  // by their field, `icon` or `url`.
  const folder = gateway.storageImages(`content/${id}`);

  // biome-ignore format: one line a card
  const cards = (questionnaire: QuestionnaireRecord): CardTable<QuestionnaireRecord> => [
    <CopyButton key="copy" into={gateway.questionnaires()} changes={{ title: `COPY: ${questionnaire.title ?? ''}`, tags: [], status: 'inactive' }} />,
    { editor: 'boolean', title: 'Active and public Content', params: ['active', 'public', 'premium'], labels: ['Active in the app', 'Can be found by people outside the program', 'Premium'] },
    TITLES_CARD,
    { editor: 'select', title: 'Content category (tips/quotes/...)', params: ['category'], selectOptions: QUESTIONNAIRE_CATEGORIES },
    ...resultCards(questionnaire),
    { ...programCard([ANY_PROGRAM, ...programs]), title: 'Leadership program (priority/balance/...)' },
    modulesCard(modules),
    editionCard(editions),
    traitTargetCard('PERMA traits outcome.', 'PERMA-V'),

    <Divider key="design" sx={{ marginBlock: 2 }}>Design</Divider>,
    smallPictureCard('Icon for Assessment', 'icon', folder),
    smallPictureCard('Background Image', 'url', folder),
    COLOR_CARD,

    <Divider key="texts" sx={{ marginBlock: 2 }} />,
    RICH_TEXT_CARD,
    SOURCES_CARD,
    aiLabelsCard(questionnaire),

    <Divider key="end" sx={{ marginBlock: 2 }} />,
    AUTHOR_CARD,
  ];

  // The spread comes first, so the title, reference and cards given here win over props of the
  // same name. `id` was taken out above and goes on only inside the reference.
  return (
    <RecordDialog {...dialog} title="Modify Assessment" reference={gateway.questionnaire(id)} cards={cards} />
  );
}
