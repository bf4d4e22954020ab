/*
 * Takes a person through one questionnaire: it loads the questions, collects one answer at a time,
 * and ends with a result scored here or, for a partner questionnaire, by the partner. Callers read
 * `store` and call the public methods, and `#show` puts each new page there. The current attempt
 * object decides whether late replies still matter, and `close` ends the watches and timers
 * gathered on the way. A partner run needs `open` first, as `start` does nothing until a guid has
 * arrived.
 */
import { createStore } from 'zustand/vanilla';
import { tellOfLoss } from '@/core/data/errors/tellOfLoss';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { getAll, watch } from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import { isFieldName } from '@/core/data/isFieldName';
import type { AssessmentRunRecord } from '@/core/data/records/assessment';
import type { Person } from '@/core/data/records/user';
import { now } from '@/core/platform/clock';
import { answerOptions, isAnswerable, type Question } from './questions';
import {
  type Attempt,
  markDialogue,
  markRun,
  type Questionnaire,
  questionsQuery,
  recordAnswer,
  requestPartnerAccount,
  requestPartnerQuestions,
  runIdOf,
  runRef,
  saveOutcome,
} from './runRecords';
import { type CountedAnswer, scoreRun } from './scoring';

export const RESULT_REFUSED_TEXT = 'The result of your assessment could not be saved. Please take it again.';

/** So long a chosen answer stays in sight. */
const ANSWER_PAUSE_MS = 700;

export type Result = Pick<AssessmentRunRecord, 'userAssessment' | 'scores'> & {
  createdAt?: Date | AssessmentRunRecord['createdAt'];
};

export interface Asking {
  name: 'asking';
  questions: Question[];
  /** The question shown is the one after these. */
  answers: CountedAnswer[];
  /** The option or value that was chosen and does not count yet. */
  pending?: number;
  /**
   * Set when an answer has been counted in a run that is scored here, and cleared by going back,
   * so that two steps back in a row are impossible.
   */
  mayChangeLast: boolean;
}

/** "incomplete": the questionnaire lacks questions, which trying again does not mend. */
export type Failure = 'incomplete' | 'questions' | 'partnerAccount' | 'partnerQuestions' | 'partnerScores';

export type Page =
  | { name: 'intro' }
  | { name: 'waiting'; for: 'questions' | 'partnerQuestions' | 'partnerScores' }
  | Asking
  | { name: 'result'; result: Result }
  | { name: 'failed'; at: Failure };

interface Setting {
  gateway: FirebaseGateway;
  user: Person;
  questionnaire: Questionnaire;
  /** A coach only looks at earlier results, and writes nothing. */
  isCoach?: boolean;
  answerPauseMs?: number;
}

/** One opening of a questionnaire, from its introduction to the result. */
export class Run {
  readonly store = createStore<{ page: Page; guid?: string }>(() => ({ page: { name: 'intro' } }));
  readonly isPartner: boolean;
  readonly #setting: Setting;
  /**
   * Each start makes a new object, and late replies compare it by identity. The `runId` would not
   * do, as two attempts on the same UTC day share it.
   */
  #attempt?: Attempt;
  #hasAskedForAccount = false;
  #stops: (() => void)[] = [];

  constructor(setting: Setting) {
    this.#setting = setting;
    this.isPartner = setting.questionnaire.category === 'PLENTA';
  }

  open(): void {
    if (this.isPartner && !this.#setting.isCoach) this.#followAccount();
  }

  /** Drops a pending answer, and whatever is still on its way. */
  close(): void {
    this.#attempt = undefined;
    for (const stop of this.#stops.splice(0)) stop();
  }

  showResult(result: Result): void {
    this.#show({ name: 'result', result });
  }

  start(): void {
    const { gateway, user, questionnaire, isCoach } = this.#setting;
    const { page, guid } = this.store.getState();
    // The page leaves the introduction at once below, so a second call finds another name and
    // starts nothing.
    if (page.name !== 'intro' || isCoach || (this.isPartner && !guid)) return;

    const attempt = { gateway, user, questionnaire, guid, runId: runIdOf(questionnaire.id, now()) };
    this.#attempt = attempt;
    this.#show({ name: 'waiting', for: 'questions' });
    void this.#loadQuestions(attempt, { mayRequest: true });
    markRun(attempt, 'created');
  }

  /** After a failure. Without a partner account that leads no further than the introduction. */
  retry(): void {
    // `#fail` has ended the account watch too, so it is opened again and may send one more
    // request. A guid already in the store survives, and then `start` gets through at once.
    this.#hasAskedForAccount = false;
    this.#show({ name: 'intro' });
    this.open();
    this.start();
  }

  /**
   * `index` points into `answerOptions`, and one outside it is ignored. The answer is written at
   * once, but joins the counted ones only after the pause.
   */
  choose(index: number): void {
    const turn = this.#turn();
    const option = turn && answerOptions(turn.question)[index];
    if (!turn || !option) return;

    const { attempt, page, question } = turn;
    const recorded = recordAnswer(attempt, question, option, page.answers.length + 1);
    inBackground(attempt.gateway, recorded, 'recordAnswer');
    // These records are all that the partner scores by.
    if (this.isPartner) recorded.catch(this.#failing(attempt, 'partnerScores'));
    this.#countSoon(attempt, page, index, option);
  }

  rate(value: number): void {
    const turn = this.#turn();
    if (!turn) return;
    // The value serves both as `pending` and as the factor: a 7 with a weight of 10 gives 70 where
    // answers are averaged.
    this.#countSoon(turn.attempt, turn.page, value, {
      weights: turn.question.pointsScaleRating,
      factor: value,
    });
  }

  changeLast(): void {
    const page = this.#turn()?.page;
    if (page?.mayChangeLast)
      this.#show({ ...page, answers: page.answers.slice(0, -1), mayChangeLast: false });
  }

  /** Nothing unless a question waits for its answer. */
  #turn() {
    const { page } = this.store.getState();
    // Compared with undefined because option 0 and a rating of 0 are valid pending answers. While
    // one is pending, further choices are ignored.
    if (!this.#attempt || page.name !== 'asking' || page.pending !== undefined) return undefined;
    const question = page.questions[page.answers.length];
    return question && { attempt: this.#attempt, page, question };
  }

  #show(page: Page) {
    this.store.setState({ page });
  }

  #fail(at: Failure) {
    // Closing first makes the attempt outdated, so replies still on their way cannot replace the
    // failure page.
    this.close();
    this.#show({ name: 'failed', at });
  }

  /** What goes wrong for an attempt that is over concerns nobody. */
  #failing(attempt: Attempt, at: Failure) {
    return (error: unknown) => {
      console.error(error);
      if (attempt === this.#attempt) this.#fail(at);
    };
  }

  #followAccount() {
    const { gateway, user } = this.#setting;
    const fail = () => this.#fail('partnerAccount');
    const stop = watch(
      gateway.personalityTrait(user.uid),
      (traits, confirmed) => {
        const guid = traits?.plenta?.user_guid;
        // It becomes a part of a path and of a field path.
        if (guid) return isFieldName(guid) ? this.store.setState({ guid: String(guid) }) : fail();
        // An unconfirmed reply without a guid proves nothing, so no account is asked for yet. The
        // flag keeps later replies from sending the request again.
        if (!confirmed || this.#hasAskedForAccount) return;
        this.#hasAskedForAccount = true;
        requestPartnerAccount(gateway, user).catch(fail);
      },
      fail,
    );
    this.#stops.push(stop);
  }

  async #loadQuestions(attempt: Attempt, { mayRequest }: { mayRequest: boolean }) {
    const loaded = await getAll(questionsQuery(attempt)).catch(this.#failing(attempt, 'questions'));
    if (!loaded || attempt !== this.#attempt) return;

    const questions = loaded.filter(isAnswerable);
    // The count takes in questions that cannot be answered: with `items` at 10, ten loaded and
    // eight answerable, the run asks eight. Without `items`, one answerable question is enough.
    if (questions.length > 0 && loaded.length >= (attempt.questionnaire.items ?? 0)) {
      this.#show({ name: 'asking', questions, answers: [], mayChangeLast: false });
    } else if (attempt.guid && mayRequest) {
      await this.#requestQuestions(attempt, attempt.guid).catch(this.#failing(attempt, 'partnerQuestions'));
    } else {
      this.#fail(this.isPartner ? 'partnerQuestions' : 'incomplete');
    }
  }

  async #requestQuestions(attempt: Attempt, guid: string) {
    this.#show({ name: 'waiting', for: 'partnerQuestions' });
    const request = await requestPartnerQuestions(attempt, guid);
    // If `close` ran during the wait, a watch added now would outlive it.
    if (attempt !== this.#attempt) return;

    const stop = watch(
      request,
      (answer, confirmed) => {
        if (!confirmed || answer?.status !== 'COMPLETED') return;
        stop();
        // A second request is ruled out, so questions still lacking after "COMPLETED" end in a
        // failure instead of a loop.
        void this.#loadQuestions(attempt, { mayRequest: false });
      },
      this.#failing(attempt, 'partnerQuestions'),
    );
    this.#stops.push(stop);
  }

  #countSoon(attempt: Attempt, page: Asking, pending: number, answer: CountedAnswer) {
    this.#show({ ...page, pending });
    // `page` is from before the choice and has no `pending`, so showing it with the longer list
    // opens the next question.
    const timer = setTimeout(() => {
      const answers = [...page.answers, answer];
      if (answers.length === page.questions.length) return this.#finish(attempt, answers);
      this.#show({ ...page, answers, mayChangeLast: !this.isPartner });
      // Reached only if questions remain: a run of two goes from created to ended without this
      // mark.
      if (answers.length === 2) markRun(attempt, 'running');
    }, this.#setting.answerPauseMs ?? ANSWER_PAUSE_MS);
    this.#stops.push(() => clearTimeout(timer));
  }

  #finish(attempt: Attempt, answers: CountedAnswer[]) {
    if (this.isPartner) this.#followPartnerScores(attempt);
    else {
      // Without a connection the write waits, and the person should not.
      const outcome = scoreRun(attempt.questionnaire.category, answers);
      this.showResult({ userAssessment: outcome.userAssessment, createdAt: now() });
      const saved = saveOutcome(attempt, outcome);
      inBackground(attempt.gateway, saved, 'saveOutcome');
      saved.catch((error) => tellOfLoss(attempt.gateway, error, RESULT_REFUSED_TEXT));
    }
    // The dialogue ends with the last answer, even while partner scores are still awaited.
    markDialogue(attempt, 'ended');
  }

  #followPartnerScores(attempt: Attempt) {
    this.#show({ name: 'waiting', for: 'partnerScores' });
    const stop = watch(
      runRef(attempt),
      (run) => run?.scores && this.showResult(run),
      this.#failing(attempt, 'partnerScores'),
    );
    this.#stops.push(stop);
  }
}
