/*
 * Puts the results of one session together: the stages, a score or gauge, the trending topics and,
 * if asked for, the ideas. `sessionResults` decides first whether there is anything to show, and
 * without its result none of the cards appears. The record's sentiments then decide between the
 * gauge and the simpler `Efforts`, which draws the computed results. Both sentiment cards share
 * one help handler, and so one tutorial dialog.
 */
import CheckIcon from '@mui/icons-material/CheckCircleRounded';
import PlainIcon from '@mui/icons-material/RadioButtonUncheckedRounded';
import Box from '@mui/material/Box';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import { PercentDoughnut } from '@/core/widgets/tiles/PercentDoughnut';
import { HomeCard } from '@/features/frames/HomeCard';
import { TutorialsDialog } from '@/features/tutorials/TutorialsDialog';
import { AverageMindsetGauge } from './AverageMindsetGauge';
import { DialogueStageStepper } from './DialogueStageStepper';
import { IdeasList } from './IdeasList';
import { sessionResults } from './sessionResults';
import { TopResponsesCard } from './TopResponsesCard';

interface Props {
  dialogue: DialogueRecord;
  /**
   * Off unless asked for, whereas the stages and the topics are on unless switched off.
   */
  showIdeas?: boolean;
  showPhase?: boolean;
  /** "Trending Topics". The gauge is shown either way. */
  showSentiments?: boolean;
  /** With it a tapped idea is handed over instead of opened. */
  messageSubmit?: (idea: string) => void;
  /** The cards lead to their tutorials. */
  hasHelp?: boolean;
}

/** Sums up a session that the back end has analysed. Before that it draws nothing. */
export function SessionResultsCard({
  dialogue,
  showIdeas,
  showPhase = true,
  showSentiments = true,
  messageSubmit,
  hasHelp,
}: Props) {
  // Must come before the early return below, since hooks have to run in the same order on every
  // render.
  const [showsHelp, setShowsHelp] = useState(false);
  const results = sessionResults(dialogue);
  if (!results) return null;
  const { sentiments } = dialogue;
  // Left undefined without help, not made an empty function: `MindsetFrame` takes a handler as the
  // sign to turn its title into a button and to show a pointer.
  const onHelp = hasHelp ? () => setShowsHelp(true) : undefined;

  return (
    <Stack spacing={2}>
      <HomeCard title="Reflection Score" help={hasHelp ? 'insights' : undefined}>
        {showPhase && <DialogueStageStepper stages={dialogue.dialogueStage} finished />}
        {sentiments && Object.keys(sentiments).length > 0 ? (
          <AverageMindsetGauge title="Trending Mindset" sentiments={sentiments} onHelp={onHelp} />
        ) : (
          <Efforts {...results} />
        )}
        {showSentiments && sentiments && (
          <TopResponsesCard title="Trending Topics" sentiments={sentiments} onHelp={onHelp} />
        )}
        <TutorialsDialog open={showsHelp} badgeFamily="insights" onClose={() => setShowsHelp(false)} />
      </HomeCard>
      {showIdeas && <IdeasList dialogue={dialogue} messageSubmit={messageSubmit} hasHelp={hasHelp} />}
    </Stack>
  );
}

/**
 * Stands in for the gauge when the record has no sentiments or an empty object of them. A
 * percentage of 0 is drawn as 50; it can occur although there are results, as a single action
 * without any key gives 20 * 0.01 = 0.2, which rounds to 0. Without points no text is passed to
 * the doughnut. The texts serve as keys, so the lines of one session must differ from each other.
 */
function Efforts({ percentage, points, efforts }: NonNullable<ReturnType<typeof sessionResults>>) {
  return (
    <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'center', gap: { xs: 2, sm: 4 } }}>
      <Box sx={{ flex: 'none', width: 104 }}>
        <PercentDoughnut
          percentage={percentage || 50}
          overWriteText={points > 0 ? `${points} XP` : undefined}
        />
      </Box>
      <Stack component="ul" spacing={1} sx={{ margin: 0, padding: 0 }}>
        {efforts.map(({ text, isGood }) => (
          <Typography component="li" key={text} sx={{ display: 'flex', gap: 1 }}>
            {isGood ? (
              <CheckIcon fontSize="small" titleAccess="Well done" sx={{ color: 'successText' }} />
            ) : (
              <PlainIcon fontSize="small" sx={{ color: 'mutedText' }} />
            )}
            {text}
          </Typography>
        ))}
      </Stack>
    </Box>
  );
}
