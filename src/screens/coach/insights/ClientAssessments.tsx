/*
 * Draws a card for each questionnaire with a result to show for this client, and one dialog for
 * whichever card was tapped. `resultOf` decides whether a questionnaire has a card and what it
 * displays, and `cardOf` builds it. The tapped id is kept by `useOpened`, which also supplies the
 * dialog's props.
 */
import Box from '@mui/material/Box';
import type { Person } from '@/core/data/records/user';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { PersonalityResultCard } from '@/features/assessments/results/PersonalityResultCard';
import type { Questionnaire } from '@/features/assessments/run/runRecords';
import { useQuestionnaires } from '@/features/assessments/useQuestionnaires';

const AssessmentDialog = lazyDialog(
  () => import('@/features/assessments/dialog/AssessmentDialog'),
  'AssessmentDialog',
);

// Any narrower, and the labels leave no room for the radar.
const CARDS = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fill, minmax(320px, 1fr))',
  gap: 1.5,
  '&:empty': { display: 'none' },
};

/** The results of the questionnaires that a client has taken. A tap lists the earlier runs. */
export function ClientAssessments({ user }: { user: Person }) {
  const { data, status, retry } = useQuestionnaires(user);
  const asked = useOpened('');
  const { tiles, ocean, perma } = data;
  // Zero is a real score. Only a missing one becomes -1 and fails the test.
  const hasScore = (key: string) => (user.userAssessment?.[key] ?? -1) >= 0;

  // Two questionnaires are known by identity and need a stored score; a custom one needs its
  // program among the client's. A falsy result means no card.
  function resultOf(questionnaire: Questionnaire) {
    if (questionnaire === ocean) return hasScore('O') && 'OCEAN';
    if (questionnaire === perma) return hasScore('pP') && 'PERMA-V';
    return questionnaire.custom && user.programs?.includes(questionnaire.program ?? '') && questionnaire;
  }

  function cardOf(questionnaire: Questionnaire | undefined) {
    const of = questionnaire && resultOf(questionnaire);
    if (!of) return null;
    const { id } = questionnaire;
    return <PersonalityResultCard key={id} user={user} of={of} onClick={() => asked.show(id)} />;
  }

  if (status === 'failed') return <LoadFailure inline what="The assessments" onRetry={retry} />;
  // The Set drops a questionnaire that is in `tiles` and also comes as `ocean` or `perma`, which
  // would otherwise give two cards with one key. Without any card the grid is empty, and its
  // `:empty` rule hides it.
  return (
    <>
      <Box sx={CARDS}>{[...new Set([...tiles, ocean, perma])].map(cardOf)}</Box>
      <AssessmentDialog {...asked.dialog} assessmentId={asked.subject} user={user} isCoach />
    </>
  );
}
