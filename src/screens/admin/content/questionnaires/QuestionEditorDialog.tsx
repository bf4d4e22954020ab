/*
 * Shows the dialog in which one questionnaire question is edited. The card table is a function of
 * the question, so the chosen response type decides which further cards appear: options, a scale
 * variant or the edges of a rating scale. The scoring cards are built elsewhere from the question,
 * the result keys and a picture folder. RecordDialog receives the table together with the
 * reference to the record.
 */
import Divider from '@mui/material/Divider';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type {
  QuestionnaireQuestionRecord as Question,
  QuestionType,
} from '@/core/data/records/questionnaire';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import type { CardTable } from '@/features/editors/EditorCards';
import { optionsOf } from '@/features/editors/options';
import { useModuleOptions, useProgramOptions } from '@/screens/admin/frames/catalogueOptions';
import { CopyButton } from '@/screens/admin/frames/record/CopyButton';
import { type EditorProps, RecordDialog } from '@/screens/admin/frames/record/RecordDialog';
import {
  AUTHOR_CARD,
  aiLabelsCard,
  editionCard,
  modulesCard,
  programCard,
  SOURCES_CARD,
  smallPictureCard,
} from '@/screens/admin/frames/record/sharedCards';
import { ResponseOptionsCard } from './ResponseOptionsCard';
import { scoringCards } from './scoringCards';

const ASSESSMENT_VARIANTS = ['OCEAN', 'PERMA-V', 'MBTI', 'DISC', 'CUSTOM'];
/**
 * The array is typed, so a misspelt type does not compile. The cards below compare with these same
 * strings; a new type gets no response cards of its own until a condition includes it.
 */
const QUESTION_RESPONSE_TYPES: QuestionType[] = [
  'single',
  'multiple',
  'matrix',
  'rating',
  'likert',
  'text',
  'ranking',
];
/**
 * Offered for the type 'likert' alone. The keys stand for the scales, and the texts show the two
 * ends a respondent chooses between.
 */
const LIKERT_SCALE_VARIANTS = optionsOf({
  agreement: 'Disagree <> Agree',
  frequency: 'Never <> Always',
  importance: 'Unimportant <> Important',
  quality: 'Poor <> Excellent',
  performance: 'Below <> Above',
});

/**
 * Handed to the cards as a function for their when, whereas the likert condition is computed at
 * once from the question.
 */
const isRating = ({ type }: Question) => type === 'rating';
/**
 * Called while the table is built: for other types the entry is false, and the options card is not
 * rendered at all.
 */
const hasOptions = ({ type }: Question) => type === 'single' || type === 'multiple' || type === 'ranking';

interface Props extends EditorProps {
  /** The keys for which the questionnaire has result texts. */
  customKeys: string[];
}

/**
 * Besides id and customKeys, the props are passed through to RecordDialog unchanged. A copy made
 * from here gets the prefix "COPY: " before its question, and an absent question becomes an empty
 * string, so the word undefined does not end up in the text.
 */
export function QuestionEditorDialog({ id, customKeys, ...dialog }: Props) {
  const gateway = useGateway();
  const editions = useSessionUser().programs;
  const programs = useProgramOptions();
  const modules = useModuleOptions();
  // Gives separate picture folders within one question: for the id q1, 'question' leads to
  // questions/q1_question and the number 2 to questions/q1_2. Changing the pattern would make the
  // editor look elsewhere than where earlier pictures were put.
  const folderOf = (part: 'question' | number) => gateway.storageImages(`questions/${id}_${part}`);

  // biome-ignore format: one line a card
  const cards = (question: Question): CardTable<Question> => [
    <CopyButton key="copy" into={gateway.questions()} changes={{ question: `COPY: ${question.question ?? ''}`, status: 'inactive' }} />,
    { editor: 'boolean', title: 'Active Question', params: ['active'], labels: ['Active in the app'] },
    { editor: 'text', title: 'Title of (optional) and question', params: ['title', 'question'], max: 120 },
    smallPictureCard('Optional: Picture for Question', 'imageUrl_question', folderOf('question')),
    { editor: 'number', title: 'Question number:', params: ['position'], min: 0, max: 100 },
    { editor: 'select', title: 'Assessment Variant', params: ['category'], selectOptions: ASSESSMENT_VARIANTS },
    { editor: 'select', title: 'Question response type', params: ['type'], selectOptions: QUESTION_RESPONSE_TYPES },
    { editor: 'select', title: 'Response scale variant', params: ['variant'], selectOptions: LIKERT_SCALE_VARIANTS, when: question.type === 'likert' },
    hasOptions(question) && <ResponseOptionsCard<Question> key="options" title="Response Options" params={['responses']} max={100} />,
    { editor: 'text', title: 'Scale edge values', params: ['scaleTextStart', 'scaleTextEnd'], max: 30, when: isRating },
    { editor: 'number', title: 'Scale Start:', params: ['scalePointsStart'], min: -10, max: 9, when: isRating },
    { editor: 'number', title: 'Scale End:', params: ['scalePointsEnd'], min: 1, max: 100, when: isRating },
    ...scoringCards(question, customKeys, folderOf),
    programCard(programs),
    modulesCard(modules),
    editionCard(editions),
    SOURCES_CARD,
    aiLabelsCard(question),

    <Divider key="end" sx={{ marginBlock: 2 }} />,
    AUTHOR_CARD,
  ];

  // The title, reference and cards come after the spread, so they win over props of the same name.
  return <RecordDialog {...dialog} title="Modify Question" reference={gateway.question(id)} cards={cards} />;
}
