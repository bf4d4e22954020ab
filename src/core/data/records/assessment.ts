import type { QuestionnaireCategory, Weights } from './questionnaire';
import type { Timestamp } from './Timestamp';

/** Scores from 0 to 100, by trait key. Stored maps are merged key by key, so all questionnaires share one. */
export type ScoreMap = Record<string, number>;

export type AssessmentStatus = 'created' | 'running' | 'ended';

/** The recommendation quiz notes the Big Five that it went by at the top of a record. */
interface QuizScores extends Partial<Record<'O' | 'C' | 'E' | 'A' | 'N', number>> {
  quality?: 1;
}

/** personalityTrait/{uid}: a person's latest scores. */
export interface PersonalityTraitRecord extends QuizScores {
  userId?: string;
  /** The time of the latest write. */
  createdAt?: Timestamp;
  type?: 'average';
  userAssessment?: ScoreMap;
  /** Who the person is at the partner service. The back end writes it. */
  plenta?: { user_guid?: string };
}

export interface PartnerScore {
  test_name?: string;
  trait_name?: string;
  trait_description?: string;
  value?: number;
  range?: number;
}

/**
 * personalityTrait/{uid}/archive/{id}: one run for each questionnaire and UTC day, as "big-five20250305". The quiz
 * adds records under generated ids, without a status.
 */
export interface AssessmentRunRecord extends QuizScores {
  userId?: string;
  /** The start; once it has ended, the end. */
  createdAt?: Timestamp;
  currentAssessmentStatus?: AssessmentStatus;
  category?: QuestionnaireCategory;
  /** The first until it ends; then the second, so spelled, for PERMA-V and the third for all others. */
  type?: 'self-assessment' | 'self-assessement' | 'onboardingQuiz';
  /** The id of the questionnaire. */
  assessmentId?: string;
  /** The id of the run. */
  assessmentDialogue?: string;
  userAssessment?: ScoreMap;
  /** A partner run's result, by test and trait. The back end writes it. */
  scores?: Record<string, Record<string, PartnerScore>>;
}

/** personalityTrait/{uid}/assessments/{id}: a chosen option. One that was taken back stays. */
export interface AssessmentAnswerRecord {
  uid: string;
  assessmentId: string;
  assessmentDialogue: string;
  createdAt: Timestamp;
  question: string;
  response: string;
  /** -2 to 2 on a likert scale, 0 for a single choice. */
  factor: number;
  /** Its place in the run, from 1. */
  index: number;
  points?: Weights;
  plentaUserGuid?: string;
  plentaQuestionId?: string;
  /** 1 to 5. */
  plentaAnswerNumber?: number;
}

/** users/{uid}/accounts/plenta/{guid}/{questionnaire id}: asks the back end to prepare the person's questions. */
export interface PartnerAssessmentRequestRecord {
  provider: 'plenta';
  userId: string;
  userGuid: string;
  /** The id of the questionnaire. */
  hashId: string;
  createdAt: Timestamp;
  status: 'REQUEST' | 'COMPLETED';
}
