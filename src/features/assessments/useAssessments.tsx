import { useState } from 'react';
import type { ScoreMap } from '@/core/data/records/assessment';
import type { Person } from '@/core/data/records/user';
import { settings } from '@/core/settings';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { LazyQuiz } from '@/features/plan/quiz/LazyQuiz';

const AssessmentDialog = lazyDialog(() => import('./dialog/AssessmentDialog'), 'AssessmentDialog');

/**
 * The way from a questionnaire to a new program, for all the cards of a screen: draw `dialogs` once, and `open` them.
 * They belong to the screen, since other cards open them while the row of tiles is empty or its pane is hidden.
 */
export function useAssessments(user: Person) {
  const { subject: id, show: open, dialog } = useOpened<string>(settings.oceanQuestionnaireId);
  const [scores, setScores] = useState<ScoreMap>();

  return {
    open,
    openPersonalityTest: () => open(settings.oceanQuestionnaireId),
    openThrivingSurvey: () => open(settings.permaQuestionnaireId),
    dialogs: (
      <>
        <AssessmentDialog {...dialog} assessmentId={id} user={user} onChooseModules={setScores} />
        <LazyQuiz
          user={user}
          open={scores !== undefined}
          scores={scores}
          onClose={() => setScores(undefined)}
          onChosen={dialog.onClose}
        />
      </>
    ),
  };
}
