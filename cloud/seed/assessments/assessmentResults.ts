import type { ScoreMap } from '@/core/data/records/assessment';
import type { Document } from '../Document';
import { DAY_MS } from '../daysAgo';
import { DEMO_PEOPLE } from '../people';
import { PERSONALITY_TEST } from './personalityStatements';
import type { QuestionnaireDraft } from './QuestionnaireDraft';
import { THRIVING_SURVEY } from './thrivingSurvey';

type Taken = [daysAgo: number, questionnaire: QuestionnaireDraft, scores: ScoreMap];

/** The oldest first. */
const RUNS: Record<string, Taken[]> = {
  [DEMO_PEOPLE.user.uid]: [
    [23, THRIVING_SURVEY, { pP: 55, pE: 50, pR: 75, pM: 60, pA: 45, pV: 30 }],
    [22, PERSONALITY_TEST, { O: 75, C: 67, E: 42, A: 84, N: 59 }],
    [3, THRIVING_SURVEY, { pP: 65, pE: 70, pR: 75, pM: 60, pA: 60, pV: 40 }],
  ],
  [DEMO_PEOPLE.coachee.uid]: [
    [15, PERSONALITY_TEST, { O: 59, C: 84, E: 67, A: 42, N: 34 }],
    [14, THRIVING_SURVEY, { pP: 60, pE: 80, pR: 40, pM: 65, pA: 85, pV: 50 }],
  ],
};

/** Finished runs, and the latest scores in the trait record and in the person's own. */
export const assessmentResults = (now: Date): Document[] =>
  Object.entries(RUNS).flatMap(([userId, runs]) => {
    const latest: ScoreMap = {};
    return runs.flatMap(([days, { id, category }, scores]): Document[] => {
      const createdAt = new Date(now.getTime() - days * DAY_MS);
      const runId = id + createdAt.toISOString().slice(0, 10).replaceAll('-', '');
      const userAssessment = { ...Object.assign(latest, scores) };
      const run = {
        userId,
        createdAt,
        category,
        type: category === 'PERMA-V' ? 'self-assessement' : 'onboardingQuiz',
        currentAssessmentStatus: 'ended',
        assessmentId: id,
        assessmentDialogue: runId,
        userAssessment: scores,
      };
      return [
        [`personalityTrait/${userId}/archive/${runId}`, run],
        [`personalityTrait/${userId}`, { userId, createdAt, type: 'average', userAssessment }],
        [`users/${userId}`, { currentAssessment: runId, userAssessment, userAssessmentUpdatedAt: createdAt }],
      ];
    });
  });
