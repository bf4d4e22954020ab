/*
 * Shows the outcome of a finished run and reports its completion to analytics. The traits
 * themselves are drawn by TraitResults.
 */
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useEffect } from 'react';
import { logAnalyticsEvent } from '@/core/platform/analytics';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { TraitResults } from '../results/TraitResults';
import type { Result } from '../run/Run';
import type { Questionnaire } from '../run/runRecords';

interface Props {
  result: Result;
  questionnaire: Questionnaire;
  /**
   * Without this callback the page has no button.
   */
  onChooseModules?(): void;
}

export function ResultPage({ result, questionnaire, onChooseModules }: Props) {
  // Logging sits in an effect that depends on the result, so a new render with the same result
  // object does not count the completion again. A result with neither scores nor userAssessment is
  // not reported.
  useEffect(() => {
    if (result.scores || result.userAssessment)
      logAnalyticsEvent('goal_completion', 'GoalCompleteAssessment');
  }, [result]);

  return (
    <Stack spacing={2.5}>
      <Typography align="center">Here are the assessment results.</Typography>
      <TraitResults result={result} questionnaire={questionnaire} />
      {onChooseModules && (
        <Button variant="contained" onClick={oncePerTap(onChooseModules)} sx={{ alignSelf: 'center' }}>
          Choose New Modules
        </Button>
      )}
    </Stack>
  );
}
