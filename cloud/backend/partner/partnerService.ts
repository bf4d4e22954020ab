/** A stand-in for the partner's assessment service, which serves every questionnaire of the category "PLENTA". */
import { isDocumentId } from '@/core/data/isDocumentId';
import type { AssessmentAnswerRecord, PersonalityTraitRecord } from '@/core/data/records/assessment';
import type { QuestionnaireRecord } from '@/core/data/records/questionnaire';
import type { Backend } from '../Backend';
import type { WriteDuty } from '../Duty';
import { partnerScores, STATEMENTS, TEST_KEY } from './workStyleProfile';

const guidOf = (backend: Backend, uid: string) =>
  backend.get<PersonalityTraitRecord>(`personalityTrait/${uid}`)?.plenta?.user_guid;

const isServed = (backend: Backend, questionnaireId: unknown) =>
  isDocumentId(questionnaireId) &&
  backend.get<QuestionnaireRecord>(`questionnaires/${questionnaireId}`)?.category === 'PLENTA';

export const openPartnerAccount: WriteDuty = {
  on: 'write',
  path: 'users/{uid}/accounts/plenta',
  run(backend, { after, params: { uid = '' } }) {
    if (after?.status !== 'REQUEST' || guidOf(backend, uid)) return;
    const guid = crypto.randomUUID().replaceAll('-', '');
    backend.update(`personalityTrait/${uid}`, { userId: uid, 'plenta.user_guid': guid });
  },
};

/** Everybody gets the same twelve records, each of which lists the people that it is prepared for. */
export const preparePartnerQuestions: WriteDuty = {
  on: 'write',
  path: 'users/{uid}/accounts/plenta/{guid}/{questionnaireId}',
  run(backend, { path, after, params: { uid = '', guid, questionnaireId } }) {
    if (after?.status !== 'REQUEST' || guid !== guidOf(backend, uid)) return;
    // Any other request is completed too, without questions: else the app would wait for ever.
    for (const { id, text } of isServed(backend, questionnaireId) ? STATEMENTS : []) {
      const questionPath = `questionnaireSets/${questionnaireId}-${id}`;
      const question = { questionnaires: [questionnaireId], active: true, type: 'likert', question: text };
      backend.update(questionPath, {
        // Anybody can send a request, which must not undo what staff have changed since.
        ...(!backend.get(questionPath) && question),
        [`plentaUserGuid.${guid}`]: true,
        [`plenta_question_ids.${guid}`]: id,
      });
    }
    backend.update(path, { status: 'COMPLETED' });
  },
};

export const scorePartnerRun: WriteDuty = {
  on: 'write',
  path: 'personalityTrait/{uid}/assessments/{answerId}',
  run(backend, { after: last, params: { uid = '' } }) {
    if (last?.index !== STATEMENTS.length) return;
    const { plentaUserGuid: guid, assessmentId, assessmentDialogue: runId } = last;
    if (!guid || guid !== guidOf(backend, uid) || !isDocumentId(runId) || !isServed(backend, assessmentId))
      return;

    const given = backend
      .query<AssessmentAnswerRecord>(`personalityTrait/${uid}/assessments`, {
        where: [['assessmentDialogue', '==', runId]],
      })
      .sort((a, b) => Number(a.data.createdAt) - Number(b.data.createdAt));
    // The runs of one day share their id, so the newest answer to a question counts.
    const newest = new Map<string, number>();
    for (const { plentaQuestionId: question, plentaAnswerNumber: number = 0 } of given.map(
      ({ data }) => data,
    )) {
      if (question && [1, 2, 3, 4, 5].includes(number)) newest.set(question, number);
    }
    backend.update(`personalityTrait/${uid}/archive/${runId}`, {
      userId: uid,
      assessmentId,
      scores: { [TEST_KEY]: partnerScores(newest) },
      currentAssessmentStatus: 'ended',
      createdAt: backend.now(),
    });
  },
};
