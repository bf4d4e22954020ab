import MoveIcon from '@mui/icons-material/RadioButtonUncheckedRounded';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import type { Theme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { Fragment } from 'react';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import type { Goal } from '../Goal';

/** What a cell advises to do with its goal. */
export type NextStep = 'schedule' | 'doNow' | 'stash' | 'delegate';

const COLUMNS = [
  { urgent: false, head: 'Has Time' },
  { urgent: true, head: 'Urgent' },
];
const ROWS: { important: boolean; head: string; steps: [hasTime: NextStep, urgent: NextStep] }[] = [
  { important: true, head: 'Important', steps: ['schedule', 'doNow'] },
  { important: false, head: 'General', steps: ['stash', 'delegate'] },
];
const LABELS = { schedule: 'Schedule', doNow: 'Do Now', stash: 'Stash', delegate: 'Monitor' };

interface Props {
  goal: Goal;
  onMove(to: { important: boolean; urgent: boolean }): void;
  onNextStep(step: NextStep): void;
}

/** Four cells. The goal's own offers the next step; a tap on another moves the goal there. */
export function PriorityMatrix({ goal, onMove, onNextStep }: Props) {
  const isUrgent = goal.urgent === true;
  const isImportant = goal.important === true;
  return (
    <Box sx={{ display: 'grid', gridTemplateColumns: '1fr 1fr auto', gap: 1, textAlign: 'center' }}>
      {COLUMNS.map(({ urgent, head }) => (
        <Typography key={head} sx={heading(urgent === isUrgent)}>
          {head}
        </Typography>
      ))}
      <span />
      {ROWS.map(({ important, head, steps }) => (
        <Fragment key={head}>
          {COLUMNS.map(({ urgent, head: columnHead }) => {
            const step = steps[urgent ? 1 : 0];
            const isHere = important === isImportant && urgent === isUrgent;
            return (
              <ButtonBase
                key={step}
                focusRipple
                aria-label={isHere ? undefined : `Move to ${head}, ${columnHead}`}
                onClick={oncePerTap(() => (isHere ? onNextStep(step) : onMove({ important, urgent })))}
                sx={(theme) => cell(theme, isHere)}
              >
                {isHere ? LABELS[step] : <MoveIcon />}
              </ButtonBase>
            );
          })}
          <Typography sx={{ ...heading(important === isImportant), writingMode: 'vertical-rl' }}>
            {head}
          </Typography>
        </Fragment>
      ))}
    </Box>
  );
}

const heading = (applies: boolean) => ({
  fontWeight: applies ? 700 : 400,
  color: applies ? 'errorText' : 'mutedText',
});

const cell = ({ borderRadius, palette, typography }: Theme, isHere: boolean) => ({
  ...typography.h5,
  minHeight: 100,
  borderRadius: `${borderRadius}px`,
  border: `1px solid ${palette.hairline}`,
  backgroundColor: isHere ? palette.secondary.main : palette.backPrimary,
  color: isHere ? palette.onSecondary : palette.themeGrey,
});
