/*
 * Draws the page that a run is on and passes the person's actions back to the run. Each mounted
 * flow keeps one `Run`, whose store holds the current page: the intro, a wait, a question, a
 * result or a failure. Starting, opening an earlier result and retrying are calls on the run, and
 * the page it then puts in the store is what appears next.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { ScoreMap } from '@/core/data/records/assessment';
import type { Person } from '@/core/data/records/user';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { type Page, Run } from '../run/Run';
import type { Questionnaire } from '../run/runRecords';
import { IntroPage } from './IntroPage';
import { QuestionPage } from './QuestionPage';
import { ResultPage } from './ResultPage';
import { WaitingPage } from './WaitingPage';

interface Props {
  /** The run ends as the dialog begins to slide away. */
  open: boolean;
  user: Person;
  questionnaire: Questionnaire;
  isCoach?: boolean;
  onChooseModules?(scores: ScoreMap): void;
  onClose(): void;
}

const WAITING_TEXTS = {
  questions: undefined,
  partnerQuestions: 'Creating your personal assessment and preparing the questions. Please wait a moment!',
  partnerScores: 'Preparing results for you, please wait a moment!',
};

const NOT_LOADED = {
  questions: 'The questions',
  partnerAccount: 'Your account at the assessment service',
  partnerQuestions: 'Your personal questions',
  partnerScores: 'Your results',
};

export function AssessmentFlow({ open, user, questionnaire, isCoach, onChooseModules, onClose }: Props) {
  const gateway = useGateway();
  // Kept in state, the run holds on to the gateway, user and questionnaire of the first drawing.
  // Another person or questionnaire needs a new mount, which the key in the dialog brings about.
  const [run] = useState(() => new Run({ gateway, user, questionnaire, isCoach }));
  const { page, guid } = useStore(run.store);

  // The cleanup covers both ways out: `open` turning false and the flow being unmounted.
  useEffect(() => {
    if (!open) return;
    run.open();
    return () => run.close();
  }, [run, open]);

  /** The partner's traits are not ours: its questionnaire names the scores to go by, or offers no programs. */
  function chooseModules(scores: ScoreMap | undefined) {
    // Undefined means that the result gets no handler for choosing modules. For a partner's run
    // that is also the case when the target has no `pP`, or one of zero. Only the partner's
    // handler closes the dialog itself.
    if (!onChooseModules) return undefined;
    if (!run.isPartner) return () => onChooseModules(scores ?? {});
    const target = questionnaire.personalityTraitsTarget;
    if (!target?.pP) return undefined;
    return () => {
      onChooseModules(target);
      onClose();
    };
  }

  function draw(page: Page) {
    switch (page.name) {
      // A partner's run can't be started before the store has a `guid`. A coach gets no start
      // handler, which removes the button altogether.
      case 'intro':
        return (
          <IntroPage
            uid={user.uid}
            questionnaire={questionnaire}
            isPreparing={run.isPartner && !guid}
            onStart={isCoach ? undefined : () => run.start()}
            onEarlierRun={(result) => run.showResult(result)}
          />
        );
      case 'waiting':
        return <WaitingPage message={WAITING_TEXTS[page.for]} />;
      case 'asking':
        return <QuestionPage run={run} page={page} />;
      case 'result':
        return (
          <ResultPage
            result={page.result}
            questionnaire={questionnaire}
            onChooseModules={chooseModules(page.result.userAssessment)}
          />
        );
      // Incomplete questions get a plain notice without a retry. The other places of failure have
      // their wording in `NOT_LOADED`.
      case 'failed':
        return page.at === 'incomplete' ? (
          <Typography role="alert" align="center" sx={{ padding: 4 }}>
            The questions of this questionnaire are not ready yet.
          </Typography>
        ) : (
          <LoadFailure what={NOT_LOADED[page.at]} onRetry={() => run.retry()} />
        );
    }
  }

  // A new key mounts a new box, and that is what makes `beginPage` run. Questions share one page
  // name, so the count of answers tells them apart: going from 3 answers to 4 starts a new page.
  // Two waits in a row keep the same box and leave the focus alone.
  return (
    <Box
      key={page.name === 'asking' ? page.answers.length : page.name}
      ref={beginPage}
      tabIndex={-1}
      sx={{ outline: 'none' }}
    >
      {draw(page)}
    </Box>
  );
}

/** The control that led here went with its page. A rating takes the focus itself, for the arrow keys. */
function beginPage(page: HTMLElement | null) {
  // React also calls this with null when the box goes, hence the optional steps. Without
  // `preventScroll` the focus could undo the scroll to the top.
  page?.closest('.MuiDialogContent-root')?.scrollTo(0, 0);
  (page?.querySelector('input') ?? page)?.focus({ preventScroll: true });
}
