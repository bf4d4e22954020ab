import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import type { ScoreMap } from '@/core/data/records/assessment';
import type { Person } from '@/core/data/records/user';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { TutorialsDialog } from '@/features/tutorials/TutorialsDialog';
import type { Questionnaire } from '../run/runRecords';
import { AssessmentFlow } from './AssessmentFlow';
import { WaitingPage } from './WaitingPage';

interface Props {
  open: boolean;
  onClose(): void;
  /** The id of the questionnaire. */
  assessmentId: string;
  user: Person;
  /** Shows the person's earlier results, and no way to start. */
  isCoach?: boolean;
  /** With it a result offers "Choose New Modules". */
  onChooseModules?(scores: ScoreMap): void;
}

/** Where a person takes a questionnaire and sees its results. Each opening starts afresh. */
export function AssessmentDialog({ open, ...props }: Props) {
  const [helpOpen, setHelpOpen] = useState(false);
  // Reopened while it still slides away, the dialog would keep its content.
  const [openings, setOpenings] = useState({ open, count: 0 });
  if (open !== openings.open) setOpenings({ open, count: openings.count + Number(open) });

  return (
    <>
      <SideDialog
        open={open}
        onClose={props.onClose}
        onHelp={() => setHelpOpen(true)}
        title="Questionnaire & Assessment"
        disablePadding
      >
        <Content key={`${openings.count} ${props.user.uid} ${props.assessmentId}`} open={open} {...props} />
      </SideDialog>
      <TutorialsDialog open={helpOpen} badgeFamily="assessments" onClose={() => setHelpOpen(false)} />
    </>
  );
}

function Content({ assessmentId, ...flow }: Props) {
  const { data, status, retry } = useDocument(useGateway().questionnaire(assessmentId));
  // What staff change meanwhile must not disturb a run.
  const [questionnaire, setQuestionnaire] = useState<Questionnaire>();
  if (!questionnaire && data?.active) setQuestionnaire({ ...data, id: assessmentId });

  if (status === 'failed' && !questionnaire) return <LoadFailure what="The questionnaire" onRetry={retry} />;
  if (status === 'loading' && !questionnaire) return <WaitingPage />;
  if (!questionnaire) {
    return (
      <Typography role="alert" align="center" sx={{ padding: 6 }}>
        This questionnaire is not available at the moment.
      </Typography>
    );
  }
  return (
    // A steady height keeps the answers under the pointer from one question to the next.
    <Box sx={{ display: 'flex', flexDirection: 'column', minHeight: { xs: '100%', lg: 'min(640px, 75vh)' } }}>
      <Box sx={{ flex: 1, padding: { xs: 2, sm: 3 } }}>
        <AssessmentFlow questionnaire={questionnaire} {...flow} />
      </Box>
      <OutsidePicture
        src={questionnaire.url}
        alt=""
        sx={{ width: '100%', height: 130, objectFit: 'cover' }}
      />
    </Box>
  );
}
