/*
 * Chooses the cards for a questionnaire's result texts by its category. OCEAN and PERMA-V have
 * fixed trait keys, while CUSTOM reads its keys from the record's `custom` map and puts a card for
 * a new key in front. In each case `textCards` turns the keys into one card apiece, which edits
 * the path `resultTexts.<key>`.
 */
import Typography from '@mui/material/Typography';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { QuestionnaireRecord, ResultText } from '@/core/data/records/questionnaire';
import { mapOf } from '@/core/data/storedValues';
import { BIG_FIVE, PERMA_V } from '@/core/data/traits';
import type { CardTable, EditorCard } from '@/features/editors/EditorCards';

type Cards = CardTable<QuestionnaireRecord>;

/**
 * Typing the values as `keyof ResultText` lets the compiler refuse a field that the record type
 * does not have.
 */
const RESULT_TEXT_FIELDS: { value: keyof ResultText; text: string }[] = [
  { value: 'text', text: 'a. Title' },
  { value: 'description', text: 'b. Description' },
  { value: 'lowText', text: 'c. Low Indicator' },
  { value: 'highText', text: 'd. High Indicator' },
  { value: '75', text: 'e. Top Insights' },
  { value: '55', text: 'f. High Insights' },
  { value: '50', text: 'g. Average Insights' },
  { value: '45', text: 'h. Mediocre Insight' },
  { value: '25', text: 'i. Low Insight' },
];

/** What a result says about each trait of the questionnaire's scoring model. */
export function resultCards(questionnaire: QuestionnaireRecord): Cards {
  switch (questionnaire.category) {
    case 'OCEAN':
      return textCards('O. C. E. A. N.', BIG_FIVE, 90);
    case 'PERMA-V':
      return textCards('pP. pE. pR. pM. pA. pV', PERMA_V, 220);
    case 'CUSTOM': {
      // Sorting keeps the cards in a steady order, whatever order the map gives its keys in. An
      // empty list also tells the card below that the next key will be the first.
      const keys = Object.keys(mapOf(questionnaire.custom)).sort();
      return [newKeyCard(questionnaire.program, keys.length === 0), ...textCards('Custom keys', keys, 220)];
    }
    // The other categories have no result cards, so spreading this empty list into the editor's
    // table adds nothing.
    default:
      return [];
  }
}

const textCards = (traits: string, keys: readonly string[], max: number): Cards => [
  <Typography key="traits">Assigns internal scores for {traits}</Typography>,
  ...keys.map(
    (key): EditorCard<QuestionnaireRecord> => ({
      editor: 'objectList',
      objectSet: true,
      title: `Result Text ${key}`,
      params: [`resultTexts.${key}`],
      mapOptions: RESULT_TEXT_FIELDS,
      max,
    }),
  ),
];

/**
 * The default edition applies when the questionnaire's program is undefined. `templateParam` names
 * the same field as the single entry of `mapOptions`, so the two must change together. For the
 * first key, `markedAsFirst` turns a change at path p into the extra change `p.item` = 'custom';
 * later keys get none.
 */
const newKeyCard = (edition = PUBLIC_EDITION, isFirst: boolean): EditorCard<QuestionnaireRecord> => ({
  editor: 'objectList',
  objectSet: true,
  title: `Custom keys for program: ${edition}`,
  params: [`custom.${edition}_TEMPLATE`],
  templateParam: 'code',
  mapOptions: [{ value: 'code', text: '3 Character code' }],
  max: 3,
  updateExtraChange: isFirst ? markedAsFirst : undefined,
});

/** The change holds one path: that of the new key. */
const markedAsFirst = (change: object) =>
  Object.fromEntries(Object.keys(change).map((path) => [`${path}.item`, 'custom']));
