import type { QuestionnaireQuestionRecord, QuestionnaireRecord } from '@/core/data/records/questionnaire';

export interface QuestionnaireDraft extends Omit<QuestionnaireRecord, 'createdAt'> {
  id: string;
  /** In the order in which they are asked. */
  questions: QuestionnaireQuestionRecord[];
}
