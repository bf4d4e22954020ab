/*
 * Draws the common parts of the wizard's steps: a titled card, a grid for its content and a radio
 * option with a note. None of them keeps state. Which step is awaited and which option is chosen
 * come in as props, and a choice goes back through a callback.
 */
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import FormControlLabel from '@mui/material/FormControlLabel';
import Radio from '@mui/material/Radio';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { percent } from '../checks/percent';

/** One numbered step. `isAwaited` marks the one that waits for the author. */
export function Block({
  title,
  isAwaited,
  children,
}: {
  title: string;
  isAwaited?: boolean;
  children: ReactNode;
}) {
  // The border is 2 wide in either state and merely turns transparent, so the content does not
  // shift when a step becomes the awaited one.
  return (
    <Card
      component="section"
      aria-label={title}
      aria-current={isAwaited && 'step'}
      sx={{
        padding: 2,
        minWidth: 0,
        border: 2,
        borderColor: isAwaited ? 'accentText' : 'transparent',
        bgcolor: 'backPaper',
        color: 'paperText',
      }}
    >
      <Typography component="h2" sx={{ fontWeight: 700, marginBottom: 1 }}>
        {title}
      </Typography>
      {children}
    </Card>
  );
}

/** As many columns as fit. */
export function Columns({ children }: { children: ReactNode }) {
  // `auto-fit` lets a few children stretch over the whole row. With a gap of 8 pixels, a width of
  // 700 holds three columns (3 × 220 + 2 × 8 = 676).
  return (
    <Box
      sx={{
        display: 'grid',
        gridTemplateColumns: 'repeat(auto-fit, minmax(220px, 1fr))',
        gap: 1,
        alignItems: 'start',
      }}
    >
      {children}
    </Box>
  );
}

interface ChoiceProps {
  label: string;
  /** From 0 to 1. Only staff see it. */
  confidence?: number;
  note?: string;
  /**
   * The radios share no name or group, so the caller must see to it that one option at most is
   * chosen.
   */
  isChosen: boolean;
  onChoose(): void;
}

export function Choice({ label, confidence, note, isChosen, onChoose }: ChoiceProps) {
  // A share of 0 is falsy and is left out like a missing one. From 21 on it is bold, at 20 still
  // plain.
  const share = isStaff(useSessionUser()) ? percent(confidence) : undefined;
  return (
    <FormControlLabel
      control={<Radio size="small" checked={isChosen} onChange={onChoose} />}
      sx={{
        display: 'flex',
        margin: 0,
        paddingBlock: 0.25,
        paddingRight: 1,
        borderRadius: 1,
        bgcolor: isChosen ? 'action.hover' : undefined,
      }}
      label={
        <Typography component="span" color="textPrimary" sx={{ display: 'block' }}>
          <b>{label}</b>
          {share ? <>&nbsp;- {share > 20 ? <b>{share}%</b> : `${share}%`}</> : null}
          <Typography component="span" variant="body2" color="textSecondary" sx={{ display: 'block' }}>
            {note}
          </Typography>
        </Typography>
      }
    />
  );
}
