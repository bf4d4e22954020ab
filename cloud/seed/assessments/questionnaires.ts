import type { Document } from '../Document';
import { daysAgo } from '../daysAgo';
import { picture } from '../picture';
import { LEADERSHIP_COMPASS } from './leadershipCompass';
import { PERSONALITY_TEST } from './personalityStatements';
import type { QuestionnaireDraft } from './QuestionnaireDraft';
import { THRIVING_SURVEY } from './thrivingSurvey';

const PARTNER_PROFILE: QuestionnaireDraft = {
  id: 'work-style',
  category: 'PLENTA',
  title: 'Work Style Profile',
  subtitle: 'From Our Assessment Partner',
  text: '<p>How do you go about your work? Our partner prepares <strong>12 statements</strong> for you and scores your answers. An answer cannot be taken back, so take your time.</p>',
  backgroundColor: '#B8642E',
  icon: picture('icon-strengths'),
  url: picture('scene-deep_work'),
  personalityTraitsTarget: { pP: 75, pE: 25, pR: 50, pM: 75, pA: 25, pV: 75 },
  items: 12,
  // The partner service brings them.
  questions: [],
};

function documentsOf({ id, questions, program = 'default', ...record }: QuestionnaireDraft): Document[] {
  const shared = { program, category: record.category, active: true, createdAt: daysAgo(90) };
  return [
    [`questionnaires/${id}`, { ...shared, leadership_category: 'default', ...record }],
    ...questions.map(
      (question, index): Document => [
        `questionnaireSets/${id}-${String(index + 1).padStart(2, '0')}`,
        { ...shared, ...question, questionnaires: [id], position: index + 1 },
      ],
    ),
  ];
}

export const QUESTIONNAIRE_DOCUMENTS = [
  PERSONALITY_TEST,
  THRIVING_SURVEY,
  LEADERSHIP_COMPASS,
  PARTNER_PROFILE,
].flatMap(documentsOf);
