/*
 * Decides which scoring cards a question gets. `scoringCards` joins category and type into one
 * text and switches on it. Questions with options get a points card and a picture card for each
 * option, while likert and rating questions get a single card with a factor or points for the
 * whole scale. `pointsCard` gives all points cards the same shape, and a pair without a case gets
 * no cards.
 */
import type { ImageFolder } from '@/core/data/gateway/createGateway';
import type { QuestionnaireQuestionRecord as Question } from '@/core/data/records/questionnaire';
import { listOf } from '@/core/data/storedValues';
import type { EditorCard } from '@/features/editors/EditorCards';
import { type Options, optionsOf } from '@/features/editors/options';
import { smallPictureCard } from '@/screens/admin/frames/record/sharedCards';

type Card = EditorCard<Question>;
/**
 * The template type admits numbered fields such as `pointsResponse0`, the same names that
 * `followOptions` renumbers when options move.
 */
type PointsField = 'pointsScaleLikert' | 'pointsScaleRating' | `pointsResponse${number}`;

const OCEAN_KEYS = optionsOf({
  O: 'Openness',
  C: 'Consciousness',
  E: 'Extroversion',
  A: 'Agreeableness',
  N: 'Neuroticism',
});
const PERMA_V_KEYS = optionsOf({
  pP: 'Positive Emotions',
  pE: 'Engagement',
  pR: 'Relationships',
  pM: 'Meaning',
  pA: 'Accomplishment',
  pV: 'Life-Balance',
});

const OCEAN_LABEL = 'Points Big 5, OCEAN';
const CUSTOM_LABEL = 'Points for each answer';
/**
 * Steps 0 to 24 less 12 give the whole numbers from -12 to 12.
 */
const OCEAN_POINTS = Array.from({ length: 25 }, (_, step) => step - 12);
const CUSTOM_POINTS = [-10, -8, -5, -2, 0, 2, 5, 8, 10];

const pointsCard = (
  title: string,
  field: PointsField,
  label: string,
  keys: Options<string>,
  points: number[],
): Card => ({
  editor: 'map',
  title,
  params: [field],
  // An option is known by its number.
  subject: 'responses',
  labels: [label],
  mapOptions: keys,
  selectOptions: points,
});

/** What the answers to a question are worth, by its own variant and type. `folderOf` takes an option's number. */
export function scoringCards(
  question: Question,
  customKeys: string[],
  folderOf: (option: number) => ImageFolder,
): Card[] {
  const { category, type } = question;
  // Points are given per key, so a custom question has nothing to score until its questionnaire
  // has keys. This also holds back the picture cards.
  if (category === 'CUSTOM' && customKeys.length === 0) return [];

  // The number is the option's place counted from 0, and it ties the option to its stored fields:
  // the second one uses `pointsResponse1` and `imageUrl1`. Changing the count here would part the
  // cards from stored data.
  const options = listOf<string>(question.responses).map((text, number) => ({
    points: (label: string, keys: Options<string>, points: number[]) =>
      pointsCard(`Response: ${number} - '${text}'`, `pointsResponse${number}`, label, keys, points),
    picture: smallPictureCard(`Optional: Picture ${number}`, `imageUrl${number}` as const, folderOf(number)),
  }));

  // biome-ignore format: one line a case
  switch (`${category} ${type === 'multiple' ? 'single' : type}`) {
    // 'multiple' was rewritten as 'single' in the switch, so both types arrive here.
    case 'OCEAN single':
      // A lone option gets no cards in OCEAN, whereas a CUSTOM question is scored from its first
      // option on.
      return options.length < 2 ? [] : options.flatMap(({ points, picture }) => [points(OCEAN_LABEL, OCEAN_KEYS, OCEAN_POINTS), picture]);
    case 'CUSTOM single':
      return options.flatMap(({ points, picture }) => [picture, points(CUSTOM_LABEL, customKeys, CUSTOM_POINTS)]);
    case 'OCEAN likert':
      return [pointsCard('Factor (default: 6) (if reverse: -6)', 'pointsScaleLikert', OCEAN_LABEL, OCEAN_KEYS, [-6, -3, 0, 3, 6])];
    // By the card's label the points are multiplied by the factor: "strongly agree" counts 2, so
    // the default 5 gives 10 and the reverse -5 gives -10.
    case 'CUSTOM likert':
      return [pointsCard('Factor (default: 5) (if reverse: -5)', 'pointsScaleLikert', 'Points x Factor (strongly agree = 2 points)', customKeys, [-6, -5, -3, 0, 3, 5, 6])];
    case 'PERMA-V rating':
      return [pointsCard('Factor (10 for counting positive, -10 for negated factor, 0 for irrelevance)', 'pointsScaleRating', 'Points PERMA-V', PERMA_V_KEYS, [10, 0, -10])];
    case 'CUSTOM rating':
      return [pointsCard('Rating Points: ', 'pointsScaleRating', CUSTOM_LABEL, customKeys, [10, 2, 1, 0, -1, -2, -10])];
    default:
      return [];
  }
}
