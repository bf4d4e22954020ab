/*
 * Edits one content record at the window's edge, with a preview beside it. `cards` builds the form
 * from the content it is given: plain entries describe fields for the shared editor, and elements
 * such as the reading time, the tagger and the preview stand among them. RecordDialog gets that
 * function with the record's reference and a button for the full view. The tagger button and the
 * waiting text share one tagging state, and the view button and the preview share the viewed id.
 */
import Button from '@mui/material/Button';
import Divider from '@mui/material/Divider';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { serverTimestamp } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { ContentRecord } from '@/core/data/records/content';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { inWriting } from '@/core/data/storedValues';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';
import { useModuleOptions, useProgramOptions } from '@/screens/admin/frames/catalogueOptions';
import { shortDate } from '@/screens/admin/frames/list/columns';
import { CONTENT_CATEGORIES } from '@/screens/admin/frames/optionLists';
import { authorMark } from '@/screens/admin/frames/record/authorName';
import { CopyButton } from '@/screens/admin/frames/record/CopyButton';
import { type EditorProps, RecordDialog } from '@/screens/admin/frames/record/RecordDialog';
import {
  AUTHOR_CARD,
  aiLabelChoiceCard,
  aiLabelsCard,
  editionCard,
  lifeStagesCard,
  modulesCard,
  programCard,
  RICH_TEXT_CARD,
  SOURCES_CARD,
  smallPictureCard,
  TITLES_CARD,
} from '@/screens/admin/frames/record/sharedCards';
import { intentDetails } from '@/screens/admin/training/intents/IntentInfoButton';
import { ContentKeywordsManager } from '../tagging/ContentKeywordsManager';
import { TaggerButton, WaitingText } from '../tagging/TaggerButton';
import { useTagging } from '../tagging/useTagging';
import { ArticlePreview } from './ArticlePreview';
import type { AvailableIntents, IntentBucket } from './availableIntents';
import {
  INTERACTION_FILTERS_CARD,
  INTERACTIVE_QUESTIONS_CARD,
  intentTagsCard,
  PROMOTION_CARD,
  reviewCard,
  SENTIMENT_CARD,
} from './contentCards';
import { ReadingTime } from './ReadingTime';

/**
 * `maxVote` limits the field that overwrites the votes: 12 allows 0 to 12, while 1, also the
 * default, allows 0 to 30, as a range up to 1 would leave hardly any choice.
 */
interface Props extends EditorProps {
  /** The most votes that a content of its program has. */
  maxVote?: number;
  /**
   * Shown only behind the button for all AI labels. A bucket that is absent here still gets its
   * card, with an empty list of choices.
   */
  availableIntents?: AvailableIntents;
}

/** Every field of one content, with its preview beside it. */
export function ContentEditorDialog({ id, maxVote = 1, availableIntents = {}, ...dialog }: Props) {
  // The hooks are called here and not inside `cards`, which is a plain function handed on to
  // RecordDialog: React needs the same hooks in the same order in every render of this component.
  const gateway = useGateway();
  const user = useSessionUser();
  const programs = useProgramOptions();
  const modules = useModuleOptions();
  const tagging = useTagging();
  // An id rather than a flag, so that the full view belongs to one content. If the dialog is given
  // another id, the comparison with it fails and the full view closes.
  const [viewedId, setViewedId] = useState<string>();
  // Goes as an extra change with the cards for follow-up actions and the conclusion. The
  // confirmation card has `validated` as its own field and takes the author's mark instead. The
  // timestamp is a placeholder that the server fills in at the write, so one built in an earlier
  // render does not store an old time.
  const approval = { validated: true, updatedAt: serverTimestamp() };

  // biome-ignore format: one line a card
  const cards = (content: ContentRecord): CardTable<ContentRecord> => [
    { editor: 'boolean', title: 'Active and public Content', params: ['active', 'public'], labels: ['Active in the app', 'Can be found by people outside the program'] },
    TITLES_CARD,
    { editor: 'select', title: 'Content category (tips/quotes/...)', params: ['category'], selectOptions: CONTENT_CATEGORIES },
    programCard(programs),
    { ...modulesCard(modules), editor: 'multiSelect' },
    editionCard(user.programs),
    smallPictureCard('Link to image used (URL with https)', 'url', gateway.storageImages(`content/${id}`)),
    { ...RICH_TEXT_CARD, addWordCount: true },
    <ReadingTime key="time" words={content.textWordCount} />,
    INTERACTIVE_QUESTIONS_CARD,
    reviewCard('Optional: Review responses'),
    INTERACTION_FILTERS_CARD,
    { editor: 'text', title: 'Youtube Player ID', params: ['youtubeId'], youTubeFormat: true },
    { editor: 'list', title: 'Follow up actions', params: ['actions'], noLabel: true, updateExtraChange: approval },
    { editor: 'number', title: 'Overwrite Content Votes', params: ['contentVotes'], min: 0, max: maxVote > 1 ? maxVote : 30 },
    { ...SOURCES_CARD, params: ['source', 'sourceUrl', 'amazonUrl'] },
    PROMOTION_CARD,
    lifeStagesCard('What does the user have to possess for this article?'),
    SENTIMENT_CARD,
    { editor: 'list', title: 'Search Key Words', params: ['tags'], noLabel: true, sorting: true },
    <WaitingText key="waiting" id={id} item={content} tagging={tagging} />,
    { editor: 'list', title: 'Conclusion of article, max 150 characters, used inside bot', params: ['explanation'], noLabel: true, max: 150, updateExtraChange: approval },
    <ContentKeywordsManager key="keywords" id={id} item={content} explanations={content.explanation} />,

    <Divider key="labels" sx={{ marginBlock: 2 }} />,
    aiLabelsCard(content, intentDetails),
    intentTagsCard('Active AI label tags', content),
    <AllIntents key="intents" buckets={availableIntents} />,

    <Divider key="approval" sx={{ marginBlock: 2 }} />,
    <Typography key="analyzed" variant="body2" color="textSecondary">{shortDate(content.analyzedDate)}</Typography>,
    { editor: 'boolean', title: 'Confirm clean labels, actions, summaries.', params: ['validated'], updateExtraChange: authorMark(user) },

    <Divider key="end" sx={{ marginBlock: 2 }} />,
    <TaggerButton key="tagger" id={id} item={content} tagging={tagging} />,
    AUTHOR_CARD,
    <CopyButton key="copy" label="Duplicate into an article copy" into={gateway.contents()} changes={{ title: `COPY: ${inWriting(content.title)}`, tags: [], status: 'inactive' }} />,
    <ArticlePreview key="preview" article={content} isFull={viewedId === id} onCloseFull={() => setViewedId(undefined)} />,
  ];

  // `dialog` is spread first, so that the settings named here win over it. The preview gets no
  // `onOpenFull`: a click on its text does nothing, and in a narrow window it is hidden. The
  // button in `actions` is then the way to the full view.
  return (
    <RecordDialog
      {...dialog}
      isAtEdge
      reference={gateway.content(id)}
      cards={cards}
      actions={<Button onClick={() => setViewedId(id)}>View Content</Button>}
    />
  );
}

/**
 * The order of the cards on the screen. It is free to differ from the order of the bucket tests,
 * which decides where an intent lands. The type does not ask for completeness: a bucket that is
 * added to the tests needs an entry here too, or its labels get no card.
 */
const BUCKETS: IntentBucket[] = [
  'goals',
  'challenges',
  'intentions',
  'sentiment',
  'conclusions',
  'failures',
  'successes',
];

/** One card for each bucket. All edit the same list, and each shows its own part of it. */
function AllIntents({ buckets }: { buckets: AvailableIntents }) {
  // The cards are built only after the press. Nothing sets this back, so they stay until the
  // component is unmounted.
  const [isShown, setIsShown] = useState(false);
  if (!isShown) return <Button onClick={() => setIsShown(true)}>Access all AI labels</Button>;

  // The cards differ only in title and choices. A label chosen under "goals" is in the shared list
  // but not among the choices for "challenges", which is the case that `hideUnavailable` is set
  // for.
  const cards: CardTable<ContentRecord> = BUCKETS.map((bucket) => ({
    ...aiLabelChoiceCard(`Add AI labels: ${bucket}`, buckets[bucket] ?? []),
    hideUnavailable: true,
  }));
  // Only the cards are passed and no record, so this component belongs among the cards of a
  // record's editor and not on a page of its own.
  return <EditorCards cards={cards} />;
}
