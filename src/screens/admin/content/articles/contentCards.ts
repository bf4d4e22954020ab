/** The cards that the staff's editor of a content and the creator's share. */
import type { ContentRecord } from '@/core/data/records/content';
import { PROMOTION_WEEKDAYS, SENTIMENT_PREFERENCES } from '@/screens/admin/frames/optionLists';

/**
 * `as const` keeps the editor's name as a literal type; without it, it would widen to string and
 * no longer tell which kind of card this is. The other cards here do the same.
 */
export const INTERACTIVE_QUESTIONS_CARD = {
  editor: 'objectList',
  title: 'Optional: Interactive Questions',
  params: ['interactiveQuestions'],
  noLabel: true,
  mapOptions: [
    { value: 'question', text: 'Question' },
    { value: 'description', text: 'Description (Optional)' },
  ],
  emptyOption: true,
} as const;

export const reviewCard = (title: string) =>
  ({
    editor: 'boolean',
    title,
    params: ['isGoalSetting', 'isReviewable'],
    labels: ['Goal setting review', 'Coach review or test'],
    // Gives the number of questions as the condition: both 0 and a missing list are falsy, so the
    // review choices depend on at least one question.
    when: (content: ContentRecord) => content.interactiveQuestions?.length,
  }) as const;

/**
 * Labels belong to the params by position, so both lists have to be changed together: `isCourse`
 * is second and so is "Part of a course".
 */
export const INTERACTION_FILTERS_CARD = {
  editor: 'boolean',
  title: 'Optional: Advanced interaction filters',
  params: ['isNonCommunity', 'isCourse'],
  labels: ['Deactivate Community Feature', 'Part of a course'],
} as const;

/**
 * The map has one key, `weekday`, whose value is picked from the select options.
 */
export const PROMOTION_CARD = {
  editor: 'map',
  title: 'Optional: Promote article on a weekday',
  params: ['promotion'],
  noLabel: true,
  mapOptions: [{ value: 'weekday', text: 'Day of promotion' }],
  selectOptions: PROMOTION_WEEKDAYS,
} as const;

export const SENTIMENT_CARD = {
  editor: 'select',
  title: 'Sentiment preference',
  params: ['sentiment'],
  noLabel: true,
  selectOptions: SENTIMENT_PREFERENCES,
} as const;

/**
 * Needs the content itself, because the rows are the keys that its `intentTags` already has: { a:
 * true, b: false } gives the rows a and b. Without tags the empty object keeps `Object.keys` from
 * throwing, and `when` is false. The select values are real booleans, not the texts shown for
 * them.
 */
export const intentTagsCard = (title: string, { intentTags }: ContentRecord) =>
  ({
    editor: 'map',
    title,
    params: ['intentTags'],
    mapOptions: Object.keys(intentTags ?? {}),
    selectOptions: [
      { value: false, text: 'inactive' },
      { value: true, text: 'active' },
    ],
    when: Boolean(intentTags),
  }) as const;
