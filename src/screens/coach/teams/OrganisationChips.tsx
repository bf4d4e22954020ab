/*
 * Draws organisations as a row of toggle chips, of which the chosen one is coloured. The choice
 * itself lives with the caller, who gets the name through `onChoose`.
 */
import Box from '@mui/material/Box';
import Chip from '@mui/material/Chip';
import type { ReactNode } from 'react';
import { ROW } from '../layout';
import type { Organisation } from './coachTeams';

interface Props {
  organisations: Organisation[];
  chosen: Organisation | undefined;
  onChoose(name: string): void;
  /** Chips that stand before the organisations. */
  children?: ReactNode;
}

/**
 * Compared by name, because `coachTeams` builds new organisation objects each time it runs.
 */
export function OrganisationChips({ organisations, chosen, onChoose, children }: Props) {
  return (
    <Box role="group" aria-label="Organizations" sx={ROW}>
      {children}
      {organisations.map(({ name }) => (
        <ChoiceChip key={name} label={name} isChosen={name === chosen?.name} onClick={() => onChoose(name)} />
      ))}
    </Box>
  );
}

/**
 * Hover and focus are named too, since MUI's clickable chip has backgrounds of its own for them.
 */
const CHOSEN = { '&, &:hover, &.Mui-focusVisible': { backgroundColor: 'themeAlertRed', color: 'white' } };

export const ChoiceChip = ({ isChosen, ...chip }: { label: string; isChosen: boolean; onClick(): void }) => (
  <Chip {...chip} aria-pressed={isChosen} sx={isChosen ? CHOSEN : undefined} />
);
