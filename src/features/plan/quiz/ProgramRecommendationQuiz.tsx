import Button from '@mui/material/Button';
import LinearProgress from '@mui/material/LinearProgress';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import type { ProgramEntry } from '@/core/data/catalogue/entries';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { ScoreMap } from '@/core/data/records/assessment';
import type { Person } from '@/core/data/records/user';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { ProgramCatalogue } from '../catalogue/ProgramCatalogue';
import { noteWishToBrowse, pickProgram } from './quizWrites';
import { RecommendedProgram } from './RecommendedProgram';
import { type Recommendation, recommendPrograms } from './recommendPrograms';

interface Props {
  open: boolean;
  user: Person;
  /** Of the run just finished. Without them the person's latest scores count. */
  scores?: ScoreMap;
  /** The quiz is to close, with or without a choice. */
  onClose(): void;
  /** A module was chosen. */
  onChosen?(): void;
}

/** "Choose a Module": recommends programs by a person's scores, and leads to the modules of the one picked. */
export function ProgramRecommendationQuiz({ open, user, scores, onClose, onChosen }: Props) {
  const gateway = useGateway();
  const { leadershipCategories } = useCatalogue();
  const [recommendation, setRecommendation] = useState<Recommendation>();
  /** The catalogue is open: on a program's modules, or on all programs. */
  const [browsing, setBrowsing] = useState<{ program?: ProgramEntry }>();

  // Ranked once for each opening, so that no card moves under the finger.
  const [wasOpen, setWasOpen] = useState(false);
  if (open !== wasOpen) {
    setWasOpen(open);
    if (open) begin();
  }

  function begin() {
    const fresh = recommendPrograms(leadershipCategories, user, scores);
    setRecommendation(fresh);
    setBrowsing(fresh.scores && fresh.programs.length === 1 ? { program: fresh.programs[0] } : undefined);
  }

  if (!recommendation) return null;
  const { question, programs } = recommendation;

  const pick = (program: ProgramEntry) => {
    if (browsing) return;
    pickProgram(gateway, user, recommendation, program);
    setBrowsing({ program });
  };

  function browse() {
    noteWishToBrowse(gateway, user);
    setBrowsing({});
  }

  function finish() {
    onChosen?.();
    onClose();
  }

  return (
    <>
      <SideDialog open={open} onClose={onClose} title="Choose a Module" closeLabel="Cancel" disablePadding>
        <LinearProgress
          aria-label="Progress"
          variant="determinate"
          color="secondary"
          value={recommendation.scores ? 66 : 0}
        />
        <Stack spacing={1.5} sx={{ padding: { xs: 2, sm: 3 } }}>
          {programs.length > 0 && (
            <Typography variant="h5" component="h3" align="center" sx={{ paddingBlock: 1 }}>
              {question}
            </Typography>
          )}
          {programs.map((program) => (
            <RecommendedProgram
              key={program.cid}
              program={program}
              text={recommendation.scores ? program.answerQuestionInterest : program.explanationShort}
              onClick={() => pick(program)}
            />
          ))}
          <Button
            variant="outlined"
            color="secondary"
            onClick={oncePerTap(browse)}
            sx={{ alignSelf: 'center' }}
          >
            Show the modules
          </Button>
        </Stack>
      </SideDialog>
      <ProgramCatalogue
        open={open && browsing !== undefined}
        chosenCategory={browsing?.program?.value}
        preselectQuality={browsing?.program?.initialLevelQuality}
        user={user}
        closesAtOnce
        submitNewPath={finish}
        onClose={() => setBrowsing(undefined)}
      />
    </>
  );
}
