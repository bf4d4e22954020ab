/*
 * Builds one inactive record for each of nine collections, all under the id demo-draft. The
 * entries hold only what is particular to them, and the mapping at the end adds the fields they
 * share. It puts the default program before an entry's own fields, so the future self can name the
 * Northlight team instead, and puts active and createdAt after them, so no entry can switch itself
 * on or change its age.
 */
import type { Document } from './Document';
import { daysAgo } from './daysAgo';
import { NORTHLIGHT_TEAM } from './users/teams';

/**
 * Some drafts refer to each other, so change them together: the category of the quality is the
 * value of the first draft, money_calm, and the questionnaire set lists its questionnaire by the
 * document id demo-draft.
 */
const DRAFTS: Document[] = [
  [
    'leadership_categories/demo-draft',
    {
      value: 'money_calm',
      text: 'At Ease With Money',
      explanationShort: 'Worry less, decide more',
      motherCategory: 'balance',
    },
  ],
  [
    'leadership_qualities/demo-draft',
    {
      value: 'spending',
      text: 'Mindful Spending',
      explanationShort: 'Know what it is for',
      category: 'money_calm',
      level: 1,
    },
  ],
  [
    'leadership_programs/demo-draft',
    {
      value: 'steady_captain',
      text: 'A Steady Captain',
      explanationShort: 'Calm when plans change',
      program: NORTHLIGHT_TEAM.code,
      group: ['people'],
      motherCategory: 'steady_lead',
    },
  ],
  [
    'contents/demo-draft',
    {
      title: 'Sleep On It Before You Buy',
      subtitle: 'A day of waiting sorts wishes from whims',
      text: '<p>Put it on a list instead of into the basket, and look again tomorrow.</p>',
      category: 'tips',
      leadership_category: 'balance',
    },
  ],
  [
    'questionnaires/demo-draft',
    {
      title: 'Energy Check',
      subtitle: 'How Full Is Your Battery',
      category: 'PERMA-V',
      leadership_category: 'balance',
    },
  ],
  [
    'questionnaireSets/demo-draft',
    {
      question: 'How rested do you feel when you wake up?',
      questionnaires: ['demo-draft'],
      category: 'PERMA-V',
      type: 'rating',
      position: 1,
    },
  ],
  [
    'badges/demo-draft',
    { title: 'Early Bird', description: 'Ten morning chats before seven', category: 'total' },
  ],
  [
    'onboardingContent/demo-draft',
    { category: 'tutorial', title: 'Reminders', h1: 'Reminders', h2: 'A nudge at your own time' },
  ],
  [
    'newsArticles/demo-draft',
    {
      title: 'Coming soon: At Ease With Money',
      description: 'A new program under Life-Balance.',
      targetRole: 'default',
    },
  ],
];

/** What staff are still working on: one record in each of their lists that nobody else meets. */
export const DRAFT_DOCUMENTS = DRAFTS.map(
  ([path, fields]): Document => [
    path,
    { program: 'default', ...fields, active: false, createdAt: daysAgo(3) },
  ],
);
