/*
 * Builds the folded section in which a creator starts the AI tagging of an article and weeds out
 * what it proposed. Everything comes from the shared `form`: the stored item, the proposals and
 * the state of the tagging. The label choice appears once there are enough proposed labels; until
 * then only admins get a plain list of the same field. The keyword manager follows once the item
 * is marked as analyzed, whereas the button that starts the tagging is always in the list.
 */
import Divider from '@mui/material/Divider';
import Typography from '@mui/material/Typography';
import { isAdmin } from '@/core/data/session/roles';
import { textsIn } from '@/core/data/storedValues';
import { Bullets } from '@/features/editors/frame/ValueRow';
import { intentTagsCard } from '@/screens/admin/content/articles/contentCards';
import { ContentKeywordsManager } from '@/screens/admin/content/tagging/ContentKeywordsManager';
import { TaggerButton, TaggerSpinner, WaitingText } from '@/screens/admin/content/tagging/TaggerButton';
import { shortDate } from '@/screens/admin/frames/list/columns';
import { aiLabelChoiceCard } from '@/screens/admin/frames/record/sharedCards';
import { intentDetails } from '@/screens/admin/training/intents/IntentInfoButton';
import { help, Warning } from '../headings';
import { type Cards, UNMARKED } from './commonCards';
import { FoldedCards } from './FoldedCards';
import type { Form } from './Form';

/**
 * Built once at module level and exported, so the same hint can be used outside this section.
 */
export const TAGGER_HELP = help(
  'The AI button will update the tags and short explanations. Please remove unnecessary tags after AI sample creation!',
);

/**
 * Shown as bullets above the cards, whether or not the tagging has run yet.
 */
const NOTES = [
  'After the AI generated content it needs to be qualified and improved manually!',
  'AI labels will be used to find the article - Remove irrelevant ones.',
  'Key words will be used to find the article and rank the search match - Remove irrelevant ones.',
];

export function AiDataSection({ form }: { form: Form }) {
  const { user, id, item, proposals, tagging } = form;
  // Two parallel lists: the text at a place in `response` describes the label at the same place in
  // `utter`. Sorting or filtering one alone would pair labels with wrong texts.
  const { utter, response } = proposals.utteranceDescriptions;
  // A single proposed label is not enough: with 0 or 1 the choice stays hidden, and from 2 on it
  // replaces the admins' list.
  const hasLabels = utter.length > 1;
  // A label that was given by hand can be taken away here too.
  const labels = [
    ...utter.map((value, place) => ({ value, text: response[place] })),
    ...textsIn(item.utteranceClass),
  ];

  // biome-ignore format: one line a card
  const cards: Cards = [
    <Typography key="heading" sx={{ fontWeight: 700 }}>AI Content</Typography>,
    item.analyzedDate && <Warning key="date"><b>last update: {shortDate(item.analyzedDate)}</b></Warning>,
    <Typography key="notes" component="div" variant="body2"><Bullets entries={NOTES} /></Typography>,

    hasLabels && help('These are AI labels used by Velmo for NLU (understanding the user intention). Choose about 5 examples that are most closely matching to the content.'),
    { ...aiLabelChoiceCard('Remove false AI intentions and keep only those ones that match!', labels), besideOption: intentDetails, when: hasLabels },
    { editor: 'list', title: 'Manage AI labels', params: ['utteranceClass'], noLabel: true, when: !hasLabels && isAdmin(user), ...UNMARKED },
    item.intentTags && help('These are the keys of the AI labels used by Velmo for recommending articles to AI intents. Deactivate those that are irrelevant.'),
    { ...intentTagsCard('Active AI label tags used for the chatbot inspiration.', item), labels: ['AI label keywords'], ...UNMARKED },

    <Divider key="tools" sx={{ marginBlock: 2 }} />,
    <WaitingText key="waiting" id={id} item={item} tagging={tagging} />,
    item.analyzed === true && <ContentKeywordsManager key="keywords" id={id} item={item} explanations={proposals.explanation} actions={proposals.actions} />,
    item.analyzed === true && <Divider key="tagger" sx={{ marginBlock: 2 }} />,
    <TaggerButton key="start" id={id} item={item} tagging={tagging} />,
    TAGGER_HELP,
  ];

  // The spinner is passed as the section's icon and not as a card, and shows only while this item
  // waits for its tags.
  return (
    <FoldedCards
      label="Advanced: AI Data Intents"
      icon={tagging.isWaiting(id, item) && <TaggerSpinner />}
      cards={cards}
    />
  );
}
