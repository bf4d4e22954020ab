/*
 * Controls for a move: the tense of the target, a filter for the rows and a tick for all of them.
 * It keeps no state; each control hands a whole new Move to onChange, and the host's answer comes
 * back as props.
 */
import Box from '@mui/material/Box';
import Checkbox from '@mui/material/Checkbox';
import FormControlLabel from '@mui/material/FormControlLabel';
import Switch from '@mui/material/Switch';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { TENSES } from '@/features/conversation/vocabulary/tenses';
import type { IntentTarget } from '../assigning/giveToIntent';
import { TargetName } from '../assigning/TargetName';
import { RadioRow } from '../RadioRow';
import type { Move } from './ExampleList';
import type { Row } from './listEdits';

interface Props {
  move: Move;
  target: IntentTarget;
  /** The rows that can be seen. */
  rows: Row[];
  /**
   * Takes the complete Move and not a part, so every call spreads the present one first.
   */
  onChange(move: Move): void;
  /**
   * Further controls of the host, drawn in the same line.
   */
  children: ReactNode;
}

export function MovePanel({ move, target, rows, onChange, children }: Props) {
  const selection = new Set(move.selection);
  // Another tense keeps the ticks, as the intent is the same. "Select All" needs at least one row,
  // because every() is true for an empty list. Ticking it replaces the selection with the rows on
  // view, and unticking clears it, hidden rows included.
  return (
    <Box sx={{ border: 1, borderColor: 'hairline', borderRadius: 2, padding: 1.5 }}>
      <Typography>
        Move check items to: <TargetName target={target} />
      </Typography>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'end', columnGap: 2, marginTop: 0.5 }}>
        <RadioRow
          label="Tense"
          options={TENSES}
          value={target.tense}
          onChange={(tense) => onChange({ ...move, target: { ...target, tense } })}
        />
        <FormControlLabel
          label="Featured only"
          control={
            <Switch
              size="small"
              checked={move.isFeaturedOnly}
              onChange={(_, isFeaturedOnly) => onChange({ ...move, isFeaturedOnly })}
            />
          }
          sx={{ margin: 0, minHeight: 32, gap: 0.5 }}
        />
        <FormControlLabel
          label="Select All"
          control={
            <Checkbox
              size="small"
              checked={rows.length > 0 && rows.every(({ key }) => selection.has(key))}
              onChange={(_, all) => onChange({ ...move, selection: all ? rows.map(({ key }) => key) : [] })}
              sx={{ padding: 0.75 }}
            />
          }
          sx={{ margin: 0 }}
        />
        {children}
      </Box>
    </Box>
  );
}
