/*
 * Shows recommended programs as cards in a side dialog and opens the program catalogue from there.
 * Once the dialog is open and the programs are loaded, a recommendation is computed and kept in
 * state. Tapping a card records the pick and opens the catalogue on that program; the button below
 * opens it without one. Choosing a module there ends the quiz, while closing the catalogue leads
 * back to the cards.
 */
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
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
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
  const { leadershipCategories, status, refresh } = useCatalogue();
  // Stays as it is when the dialog closes, and is replaced at the next ranking.
  const [recommendation, setRecommendation] = useState<Recommendation>({ question: '', programs: [] });
  /** The catalogue is open: on a program's modules, or on all programs. */
  const [browsing, setBrowsing] = useState<{ program?: ProgramEntry }>();

  // Ranked once for each opening, as soon as the programs are there, so that no card moves under the finger.
  const canRank = open && status === 'ready';
  const [isRanked, setIsRanked] = useState(false);
  // State is set during rendering on purpose: React discards this pass and renders again at once,
  // so the text for an empty recommendation doesn't flash up before the ranking. The comparison
  // ends the loop, as the next pass finds both values equal. Closing sets the flag back to false,
  // which lets the next opening rank anew.
  if (canRank !== isRanked) {
    setIsRanked(canRank);
    if (canRank) begin();
  }

  // Must remain a function declaration: it is called above this line, and an arrow function in a
  // `const` would not exist yet.
  function begin() {
    const fresh = recommendPrograms(leadershipCategories, user, scores);
    setRecommendation(fresh);
    // With scores and a single program there is nothing to compare, so the catalogue opens on it
    // right away and no pick is recorded. In other cases `undefined` also clears what an earlier
    // opening left behind.
    setBrowsing(fresh.scores && fresh.programs.length === 1 ? { program: fresh.programs[0] } : undefined);
  }

  const { question, programs } = recommendation;

  const pick = (program: ProgramEntry) => {
    // While the catalogue is open a further tap on a card is ignored; it would record a second
    // answer and could write the plan again.
    if (browsing) return;
    pickProgram(gateway, user, recommendation, program);
    setBrowsing({ program });
  };

  function browse() {
    noteWishToBrowse(gateway, user);
    // An empty object, unlike `undefined`, opens the catalogue, but with no program chosen.
    setBrowsing({});
  }

  function finish() {
    onChosen?.();
    onClose();
  }

  // The catalogue sits beside the side dialog, not inside it, and also depends on `open`, so
  // closing the quiz closes both.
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
          {status === 'loading' && <LoadingProgress />}
          {status === 'failed' && <LoadFailure what="The programs" onRetry={refresh} />}
          {status === 'ready' && programs.length === 0 && (
            <Typography color="textSecondary" align="center" sx={{ paddingBlock: 1 }}>
              There is no program to recommend at the moment.
            </Typography>
          )}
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
          {status === 'ready' && (
            <Button
              variant="outlined"
              color="secondary"
              onClick={oncePerTap(browse)}
              sx={{ alignSelf: 'center' }}
            >
              Show the modules
            </Button>
          )}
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
