import { useState } from 'react';
import type { ScoreMap } from '@/core/data/records/assessment';
import type { Person } from '@/core/data/records/user';
import { settings } from '@/core/settings';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { LazyQuiz } from '@/features/plan/quiz/LazyQuiz';

const AssessmentDialog = lazyDialog(() => import('./dialog/AssessmentDialog'), 'AssessmentDialog');

/** The way from a questionnaire to a new program, for all the cards of a screen: draw `dialogs` once, and `open` them. */
export function useAssessments(user: Person) {
  // The id stays while the dialog slides away.
  const [{ id, isOpen }, setAsked] = useState({ id: settings.oceanQuestionnaireId, isOpen: false });
  const [scores, setScores] = useState<ScoreMap>();
  const open = (id: string) => setAsked({ id, isOpen: true });
  const close = () => setAsked({ id, isOpen: false });

  return {
    open,
    openPersonalityTest: () => open(settings.oceanQuestionnaireId),
    openThrivingSurvey: () => open(settings.permaQuestionnaireId),
    dialogs: (
      <>
        <AssessmentDialog
          open={isOpen}
          assessmentId={id}
          user={user}
          onClose={close}
          onChooseModules={setScores}
        />
        <LazyQuiz
          user={user}
          open={scores !== undefined}
          scores={scores}
          onClose={() => setScores(undefined)}
          onChosen={close}
        />
      </>
    ),
  };
}
