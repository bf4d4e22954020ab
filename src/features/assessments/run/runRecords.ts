/** What a run reads and writes. */
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import {
  add,
  batch,
  documentIn,
  limit,
  merge,
  orderBy,
  query,
  serverTimestamp,
  transaction,
  update,
  type WithId,
  where,
} from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import type { AssessmentStatus } from '@/core/data/records/assessment';
import type { QuestionnaireRecord } from '@/core/data/records/questionnaire';
import type { Person } from '@/core/data/records/user';
import { firstName } from '@/core/data/user/names';
import type { Option, Question } from './questions';
import type { Outcome } from './scoring';

export type Questionnaire = WithId<QuestionnaireRecord>;

export interface Attempt {
  gateway: FirebaseGateway;
  user: Person;
  questionnaire: Questionnaire;
  runId: string;
  /** Who the person is at the partner service, in a partner run. It has passed `isFieldName`. */
  guid?: string;
}

const EARLIER_RUNS_SHOWN = 5;

export const runIdOf = (questionnaireId: string, start: Date): string =>
  questionnaireId + start.toISOString().slice(0, 10).replaceAll('-', '');

export const runRef = ({ gateway, user, runId }: Attempt) =>
  documentIn(gateway.personalityTraitArchive(user.uid), runId);

export const earlierRunsQuery = (gateway: FirebaseGateway, uid: string, questionnaireId: string) =>
  query(
    gateway.personalityTraitArchive(uid),
    where('assessmentId', '==', questionnaireId),
    where('currentAssessmentStatus', '==', 'ended'),
    orderBy('createdAt', 'desc'),
    limit(EARLIER_RUNS_SHOWN),
  );

export function questionsQuery({ gateway, questionnaire, guid }: Attempt) {
  const asked = query(gateway.questions(), where('questionnaires', 'array-contains', questionnaire.id));
  return guid
    ? query(asked, where(`plentaUserGuid.${guid}`, '==', true))
    : query(asked, where('active', '==', true), orderBy('position'));
}

const identityOf = ({ user, questionnaire, runId }: Attempt) => ({
  userId: user.uid,
  assessmentId: questionnaire.id,
  assessmentDialogue: runId,
});

/** Notes how far a run has come. Nobody waits for it. */
export function markRun(attempt: Attempt, status: 'created' | 'running'): void {
  const { gateway, user, questionnaire, runId } = attempt;
  const marked = transaction(gateway, async (writes) => {
    const stored = await writes.get(runRef(attempt));
    // The runs of one day share a record. A result stays in it until the next is there.
    if (stored?.currentAssessmentStatus === 'ended') return;
    writes.merge(runRef(attempt), {
      ...identityOf(attempt),
      currentAssessmentStatus: status,
      category: questionnaire.category,
      type: 'self-assessment',
      createdAt: status === 'created' || !stored ? serverTimestamp() : undefined,
    });
  });
  inBackground(gateway, marked, 'markRun');
  markDialogue(attempt, status);
  if (status === 'created') {
    inBackground(gateway, update(gateway.user(user.uid), { currentAssessment: runId }), 'markRun');
  }
}

/** A write of its own, so that a dialogue which is gone takes nothing else with it. */
export function markDialogue({ gateway, user, runId }: Attempt, status: AssessmentStatus): void {
  if (!user.currentDialogue) return;
  const marked = update(gateway.dialogue(user.currentDialogue), {
    currentAssessmentStatus: status,
    currentAssessment: status === 'created' ? runId : undefined,
  });
  inBackground(gateway, marked, 'markDialogue');
}

/** `index` is the answer's place in the run, from 1. */
export function recordAnswer(attempt: Attempt, question: Question, option: Option, index: number) {
  const { gateway, user, questionnaire, runId, guid } = attempt;
  const factor = question.type === 'likert' ? option.factor : 0;
  return add(gateway.assessmentAnswers(user.uid), {
    uid: user.uid,
    assessmentId: questionnaire.id,
    assessmentDialogue: runId,
    createdAt: serverTimestamp(),
    question: question.question ?? '',
    response: option.text,
    factor,
    index,
    points: option.weights,
    ...(guid && {
      plentaUserGuid: guid,
      plentaQuestionId: question.plenta_question_ids?.[guid],
      plentaAnswerNumber: factor + 3,
    }),
  });
}

export async function saveOutcome(attempt: Attempt, outcome: Outcome): Promise<void> {
  const { gateway, user } = attempt;
  const createdAt = serverTimestamp();
  // Merging an empty map would wipe the scores of all other questionnaires.
  const userAssessment = Object.keys(outcome.userAssessment).length > 0 ? outcome.userAssessment : undefined;

  await batch(gateway, (writes) => {
    // Whole, or traits that only an earlier run of the day has scored would stay in it.
    writes.set(runRef(attempt), {
      ...identityOf(attempt),
      ...outcome,
      createdAt,
      currentAssessmentStatus: 'ended',
    });
    writes.merge(gateway.personalityTrait(user.uid), {
      userId: user.uid,
      type: 'average',
      createdAt,
      userAssessment,
    });
    if (userAssessment) {
      writes.merge(gateway.user(user.uid), { userAssessment, userAssessmentUpdatedAt: createdAt });
    }
  });
}

/** The back end answers with a guid in the trait record. */
export const requestPartnerAccount = (gateway: FirebaseGateway, { uid, username }: Person) =>
  merge(gateway.linkedAccount(uid, 'plenta'), {
    category: 'plenta',
    username: firstName(username, /[@ ]/),
    createdAt: serverTimestamp(),
    status: 'REQUEST',
    userId: uid,
  });

/** Gives the record that the back end sets to "COMPLETED". */
export async function requestPartnerQuestions({ gateway, user, questionnaire }: Attempt, guid: string) {
  const request = gateway.partnerRequest(user.uid, guid, questionnaire.id);
  await merge(request, {
    provider: 'plenta',
    userGuid: guid,
    hashId: questionnaire.id,
    createdAt: serverTimestamp(),
    status: 'REQUEST',
    userId: user.uid,
  });
  return request;
}
