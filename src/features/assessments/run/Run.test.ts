/*
 * Plays whole assessment runs against a test cloud and checks both the page a run shows and the
 * documents it leaves behind. setUp stores a questionnaire with its questions and returns open,
 * which creates a run, and begin, which also starts it. Answers are then given one at a time
 * through choose. Stored documents are mostly polled, since a run moves on to its next page
 * without waiting for its writes.
 */
import { testCloud } from '@testing/testCloud';
import { afterEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { get, update } from '@/core/data/gateway/database';
import { clearNotice, noticeStore } from '@/core/data/notice';
import type { AssessmentRunRecord } from '@/core/data/records/assessment';
import type { QuestionnaireQuestionRecord, QuestionnaireRecord } from '@/core/data/records/questionnaire';
import { RESULT_REFUSED_TEXT, Run } from './Run';
import { requestPartnerAccount, runIdOf } from './runRecords';

const cloud = testCloud();
// The notice store is shared by the whole module, so a notice left by one test would show up in
// the next.
afterEach(clearNotice);

/**
 * The day is part of a run's document id, hence the fixed clock and the date at the end of the
 * path below.
 */
const NOON = new Date('2031-01-05T12:00:00Z');
const RUN = 'personalityTrait/ana/archive/quiz20310105';
/**
 * Positions on the five-step scale, counted from 0. They weigh as factors of -1, 1 and 2, with the
 * neutral step between them at 0.
 */
const [DISAGREE, AGREE, STRONGLY_AGREE] = [1, 3, 4];
const likert = (pointsScaleLikert: Record<string, number>): QuestionnaireQuestionRecord => ({
  type: 'likert',
  pointsScaleLikert,
});
/**
 * The expected scores fit 50 plus ten times factor times points, divided by the number of
 * questions. Strong agreement with the first of these three gives 50 + 10 × 2 × 3 / 3 = 70.
 */
const THREE = [likert({ O: 3 }), likert({ C: 3 }), likert({ E: 3 })];

async function setUp(record: QuestionnaireRecord, questions: QuestionnaireQuestionRecord[], fields = {}) {
  // Only Date is faked. The timers stay real, because polling and the pause after an answer depend
  // on them, and the faked clock keeps moving.
  vi.useFakeTimers({ now: NOON, toFake: ['Date'], shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const { gateway, user } = await cloud.person('ana', fields);
  // The fields of a question are spread last, so a test can override a default such as active. The
  // ids count down from q9, which leaves room for ten questions.
  await cloud.put({
    'questionnaires/quiz': record,
    // Ids and positions run against each other.
    ...Object.fromEntries(
      questions.map((question, index) => [
        `questionnaireSets/q${9 - index}`,
        { questionnaires: ['quiz'], active: true, position: index, question: `Q${index}`, ...question },
      ]),
    ),
  });

  function open(isCoach = false) {
    // Even a pause of 0 ms does not count the answer at once: it stays pending until a later turn,
    // which the tests on pending answers make use of.
    const run = new Run({
      gateway,
      user,
      questionnaire: { ...record, id: 'quiz' },
      isCoach,
      answerPauseMs: 0,
    });
    run.open();
    // Closes each run at the end of its test, also one that the test has closed itself, so close
    // has to bear a second call.
    onTestFinished(() => run.close());
    return run;
  }
  async function begin() {
    const run = open();
    // A partner run needs its guid before it can start, and the guid arrives only after the run is
    // opened.
    if (run.isPartner) await expect.poll(() => run.store.getState().guid).toBeDefined();
    run.start();
    // Leaving the waiting page may also mean failure; the tests that expect one look at the page
    // themselves.
    await expect.poll(() => pageOf(run).name).not.toBe('waiting');
    return run;
  }
  return { gateway, open, begin };
}

const pageOf = (run: Run) => run.store.getState().page;
/**
 * Resolves at the next change of the store. It must be called after choose, which has by then
 * marked the answer as pending, so that the next change is the one that counts it.
 */
const counted = (run: Run) => new Promise((resolve) => run.store.subscribe(resolve));
const stored = (path: string) => expect.poll(() => cloud.document(path));

/**
 * Waits after each option, since a choice made while another is pending is ignored.
 */
async function choose(run: Run, ...options: number[]) {
  for (const option of options) {
    run.choose(option);
    await counted(run);
  }
}

test('a run marks its way, and adds its result to the scores of other questionnaires', async () => {
  // The pP score comes from another questionnaire and is stored in both places, the user record
  // and the trait document, so that the merge can be checked in each.
  const { begin } = await setUp({ category: 'OCEAN' }, THREE, {
    currentDialogue: 'd1',
    userAssessment: { pP: 70 },
  });
  await cloud.put({
    'dialogues/d1': { userId: 'ana', coachId: 'agent' },
    'personalityTrait/ana': { userId: 'ana', userAssessment: { pP: 70 } },
  });
  const run = await begin();
  await stored(RUN).toMatchObject({ currentAssessmentStatus: 'created', type: 'self-assessment' });

  await choose(run, STRONGLY_AGREE, DISAGREE);
  // Two of three answers are in, so the run is marked as running, and the dialogue points to it.
  await stored(RUN).toMatchObject({ currentAssessmentStatus: 'running', createdAt: expect.anything() });
  await stored('dialogues/d1').toMatchObject({
    currentAssessment: 'quiz20310105',
    currentAssessmentStatus: 'running',
  });

  // The last answer falls on the next day. The run must still end in the document of the day it
  // started.
  vi.setSystemTime('2031-01-06T00:01:00Z');
  await choose(run, AGREE);
  // A and N had no question and stay at 50.
  const userAssessment = { O: 70, C: 40, E: 60, A: 50, N: 50 };
  expect(pageOf(run)).toMatchObject({ name: 'result', result: { userAssessment } });
  await stored(RUN).toMatchObject({ currentAssessmentStatus: 'ended', assessmentId: 'quiz', userAssessment });
  await stored('dialogues/d1').toMatchObject({ currentAssessmentStatus: 'ended' });

  const merged = { userAssessment: { ...userAssessment, pP: 70 } };
  expect(await cloud.document('personalityTrait/ana')).toMatchObject(merged);
  expect(await cloud.document('users/ana')).toMatchObject({
    ...merged,
    currentAssessment: 'quiz20310105',
    userAssessmentUpdatedAt: expect.anything(),
  });
  // The position of an answer counts from 1 here, so the second question, Q1, has index 2.
  expect(await cloud.collection('personalityTrait/ana/assessments')).toContainEqual(
    expect.objectContaining({
      uid: 'ana',
      question: 'Q1',
      response: 'Disagree',
      factor: -1,
      index: 2,
      points: { C: 3 },
    }),
  );
});

test('the id of a run holds the UTC day', () => {
  // Half past midnight at +01:00 is still 23:30 of the previous day in UTC.
  expect(runIdOf('quiz', new Date('2031-03-01T00:30:00+01:00'))).toBe('quiz20310228');
});

test('a second run of the day leaves the first result alone until it ends, and then replaces it whole', async () => {
  // The first question scores a different key for each option, which makes the two results easy to
  // tell apart. The dots in the keys must be kept as part of the name and not be read as a path.
  const { begin } = await setUp({ category: 'CUSTOM' }, [
    { type: 'single', responses: ['x', 'y'], pointsResponse0: { 'a.x': 3 }, pointsResponse1: { 'a.y': 6 } },
    likert({}),
    likert({}),
  ]);
  await choose(await begin(), 0, 0, 0);
  await stored(RUN).toMatchObject({ userAssessment: { 'a.x': 60 } });
  const first = await cloud.document(RUN);

  const second = await begin();
  await choose(second, 1, 0);
  // Three answers of the first run and two of the second. Once these are stored, the comparison
  // below would notice if the second run had touched the result.
  await expect.poll(() => cloud.collection('personalityTrait/ana/assessments')).toHaveLength(5);
  expect(await cloud.document(RUN)).toEqual(first);

  await choose(second, 0);
  // An exact comparison: a merge would have left a.x from the first run beside a.y.
  await expect.poll(async () => (await cloud.document(RUN))?.userAssessment).toEqual({ 'a.y': 70 });
});

test('while an answer is pending neither another nor "Change Last" counts; afterwards one step leads back', async () => {
  const run = await (await setUp({ category: 'OCEAN' }, THREE)).begin();
  await choose(run, AGREE);
  // This answer is pending, so the two calls after it have no effect. Only the first answer and
  // this one are counted.
  run.choose(AGREE);
  run.choose(DISAGREE);
  run.changeLast();
  await counted(run);
  expect(pageOf(run)).toMatchObject({ answers: [{ factor: 1 }, { factor: 1 }] });

  // Of the two calls only the first takes an answer back. The second question is then answered
  // anew with DISAGREE and the third with AGREE, giving 60, 40 and 60. Had both calls counted, the
  // run would still be asking.
  run.changeLast();
  run.changeLast();
  await choose(run, DISAGREE, AGREE);
  expect(pageOf(run)).toMatchObject({ result: { userAssessment: { O: 60, C: 40, E: 60 } } });
});

test('closing drops a pending answer', async () => {
  const run = await (await setUp({ category: 'OCEAN' }, [likert({ O: 3 })])).begin();
  run.choose(AGREE);
  // Closes before the pending answer is counted, so the page stays at the question and the stored
  // status stays at created.
  run.close();
  await stored(RUN).toMatchObject({ currentAssessmentStatus: 'created' });
  expect(pageOf(run).name).toBe('asking');
});

test('a question that cannot be answered is left out, and a dialogue that is gone costs no result', async () => {
  // Only the last question can be answered: a text question has no control here, and the first
  // rating has no points. Yet the three stored questions satisfy the items count of 3, so the run
  // starts with a single question.
  const questions: QuestionnaireQuestionRecord[] = [
    { type: 'text' },
    { type: 'rating' },
    { type: 'rating', pointsScaleRating: { pP: 10 } },
  ];
  const run = await (
    await setUp({ category: 'PERMA-V', items: 3 }, questions, { currentDialogue: 'gone' })
  ).begin();
  run.rate(4);
  // A rating of 4 on the only question, worth 10 points, gives 40.
  await stored('users/ana').toMatchObject({ userAssessment: { pP: 40 } });
  expect(await cloud.collection('personalityTrait/ana/assessments')).toEqual([]);
});

test('a result without scores wipes none', async () => {
  // A question without points leads to a result without scores. The earlier O of 60 must remain,
  // and the time of the last score update must not be set.
  const { begin } = await setUp({ category: 'CUSTOM' }, [{ type: 'likert' }], { userAssessment: { O: 60 } });
  await cloud.put({ 'personalityTrait/ana': { userId: 'ana', userAssessment: { O: 60 } } });
  await choose(await begin(), AGREE);
  await stored(RUN).toMatchObject({ currentAssessmentStatus: 'ended' });
  expect((await cloud.document('personalityTrait/ana'))?.userAssessment).toEqual({ O: 60 });
  expect(await cloud.document('users/ana')).not.toHaveProperty('userAssessmentUpdatedAt');
});

// The middle number is how many questions the questionnaire promises: three stored against four
// promised is a failure, and so is having none that is active.
test.each([
  ['no question', 0, []],
  ['too few questions', 4, THREE],
  ['no active question', 0, [{ ...likert({}), active: false }]],
])('a questionnaire with %s says so', async (_, items, questions) => {
  const run = await (await setUp({ category: 'OCEAN', items }, questions)).begin();
  expect(pageOf(run)).toEqual({ name: 'failed', at: 'incomplete' });
});

test('offline a start fails and can be tried again, while a result shows and waits', async () => {
  const { gateway, begin } = await setUp({ category: 'OCEAN' }, [likert({ O: 3 })]);
  await cloud.goOffline(gateway);
  const run = await begin();
  // Offline, the questions cannot be loaded, and retry is enough to go on once the connection is
  // back.
  expect(pageOf(run)).toEqual({ name: 'failed', at: 'questions' });

  await cloud.goOnline(gateway);
  run.retry();
  await expect.poll(() => pageOf(run).name).toBe('asking');
  await cloud.goOffline(gateway);
  await choose(run, AGREE);
  expect(pageOf(run).name).toBe('result');

  // Closing the run must not drop the result that is waiting to be sent. It arrives after
  // reconnecting, with 50 + 10 × 1 × 3 = 80 for the single question.
  run.close();
  await cloud.goOnline(gateway);
  await stored(RUN).toMatchObject({ currentAssessmentStatus: 'ended', userAssessment: { O: 80 } });
});

test('a refused result is told, and no part of it is stored', async () => {
  const run = await (await setUp({ category: 'OCEAN' }, [likert({ O: 3 })])).begin();
  // Waits for the write made at the start, so that the change below makes only the result fail.
  await stored('users/ana').toHaveProperty('currentAssessment');
  // Somebody else has proven the address, and taken the account over.
  await cloud.change('users/ana', {
    emailProof: { email: 'owner@example.com', provenAt: new Date('2100-01-01') },
  });
  await choose(run, AGREE);
  await expect.poll(() => noticeStore.getState().text).toBe(RESULT_REFUSED_TEXT);
  // The refusal has to cover every document of the result, so the trait document does not exist
  // either.
  expect(await cloud.document('personalityTrait/ana')).toBeUndefined();
});

describe('with the partner service', () => {
  const PARTNER = { category: 'PLENTA', items: 12 } as const;
  // Gives an empty list for a run without these scores, so the polls below keep trying until
  // values appear.
  const valuesOf = ({ scores }: AssessmentRunRecord = {}) =>
    Object.values(scores?.work_style ?? {}).map(({ value }) => value);
  const shownValues = (run: Run) => {
    const page = pageOf(run);
    return page.name === 'result' ? valuesOf({ scores: page.result.scores }) : [];
  };

  test('it opens an account, prepares the questions once, and scores each run by its own answers', async () => {
    // No questions are stored by the test; the twelve come from the request for an account.
    const { begin } = await setUp(PARTNER, [], { username: 'ana@example.com' });
    const run = await begin();
    expect(await cloud.document('users/ana/accounts/plenta')).toMatchObject({
      username: 'ana',
      status: 'REQUEST',
    });

    // The statements 5 to 8 are the reversed ones.
    await choose(run, 4, 4, 4, 4, 0, 0, 0, 0);
    // After eight answers there would be something to take back, but a partner run does not allow
    // it.
    expect(pageOf(run)).toMatchObject({ mayChangeLast: false });
    await choose(run, 4, 4, 4, 4);
    // Full agreement with the plain statements and full disagreement with the reversed ones gives
    // the highest value for each of the four traits. The values are polled, as they may come after
    // the result page.
    await expect.poll(() => shownValues(run)).toEqual([100, 100, 100, 100]);
    expect(await cloud.document(RUN)).toMatchObject({
      currentAssessmentStatus: 'ended',
      assessmentId: 'quiz',
    });

    const again = await begin();
    // The mirror image of the first run, on the same day. Any answer carried over from that run
    // would lift a value above 0.
    await choose(again, 0, 0, 0, 0, 4, 4, 4, 4, 0, 0, 0, 0);
    await expect.poll(() => shownValues(again)).toEqual([0, 0, 0, 0]);
    // Partner scores stay with the run and are not merged into the person's own traits.
    expect(await cloud.document('users/ana')).not.toHaveProperty('userAssessment');
  });

  test('with too few questions it asks once for each start; repeated requests keep guid and questions', async () => {
    // One more than the twelve questions that a request prepares, so the start has to fail.
    const { gateway, begin } = await setUp({ ...PARTNER, items: 13 }, []);
    const run = await begin();
    expect(pageOf(run)).toEqual({ name: 'failed', at: 'partnerQuestions' });

    await requestPartnerAccount(gateway, { uid: 'ana' });
    run.retry();
    // The page switches back to waiting within the call itself, which makes the next poll see the
    // new failure and not the old one.
    expect(pageOf(run).name).toBe('waiting');
    await expect.poll(() => pageOf(run).name).toBe('failed');
    // Still twelve after repeated requests: a question is prepared under the same id and is not
    // added a second time.
    expect(await cloud.collection('questionnaireSets')).toHaveLength(12);
    expect((await cloud.document('personalityTrait/ana'))?.plenta).toEqual({
      user_guid: run.store.getState().guid,
    });
  });

  test("a newcomer's request undoes nothing that staff have changed in a question", async () => {
    const { begin } = await setUp(PARTNER, []);
    // This question exists before the request. The request may add the partner's ids to it but
    // must leave the wording alone.
    const edited = { questionnaires: ['quiz'], active: true, type: 'likert', question: 'In better words' };
    await cloud.put({ 'questionnaireSets/quiz-q01': edited });
    await begin();
    expect(await cloud.document('questionnaireSets/quiz-q01')).toMatchObject({
      ...edited,
      plenta_question_ids: expect.anything(),
    });
  });

  test('a guid that could steer a path is not used', async () => {
    // Uses open, not begin, which would wait for a guid that is never accepted.
    const { open } = await setUp(PARTNER, []);
    await cloud.put({ 'personalityTrait/ana': { plenta: { user_guid: 'a.b/c' } } });
    const run = open();
    await expect.poll(() => run.store.getState()).toEqual({ page: { name: 'failed', at: 'partnerAccount' } });
  });

  test('a coach neither asks for an account nor starts', async () => {
    const { gateway, open } = await setUp(PARTNER, []);
    const run = open(true);
    // There is nothing to poll for when something must not happen, so a read and a write go
    // through first. Only then is the account checked to be absent.
    await get(gateway.personalityTrait('ana'));
    await update(gateway.user('ana'), { username: 'Later' });
    run.start();
    // Starting has no effect for a coach, and the page stays at the introduction.
    expect(pageOf(run).name).toBe('intro');
    expect(await cloud.document('users/ana/accounts/plenta')).toBeUndefined();
  });
});
