import FlagIcon from '@mui/icons-material/OutlinedFlagRounded';
import Button from '@mui/material/Button';
import OutlinedInput from '@mui/material/OutlinedInput';
import { useState } from 'react';
import { shorten } from '@/core/widgets/text/shorten';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { LONGEST_TITLE, SHORTEST_TITLE, titleOf } from '../actions/goalActions';
import type { Goal } from '../Goal';
import { Hint } from './Hint';

const KEPT_OF_TOO_LONG = 75;

export function GoalTitle({ goal, onChange }: { goal: Goal; onChange(title: string): void }) {
  const [typed, setTyped] = useState<string>();

  function save(title: string) {
    onChange(title);
    setTyped(undefined);
  }

  return (
    <div>
      {typed === undefined ? (
        <ImageTile
          subtitle={shorten(titleOf(goal), LONGEST_TITLE, LONGEST_TITLE)}
          strongSubtitle
          avatarImage={<FlagIcon sx={{ padding: 1, color: 'accentText' }} />}
          backgroundColor="white"
          clickText="Change"
          onClick={() => setTyped(titleOf(goal))}
        />
      ) : (
        <OutlinedInput
          fullWidth
          multiline
          autoFocus
          value={typed}
          onChange={({ target }) => setTyped(shorten(target.value, LONGEST_TITLE, KEPT_OF_TOO_LONG))}
          inputProps={{ 'aria-label': 'Goal title' }}
          endAdornment={
            <Button
              variant="text"
              disabled={typed.trim().length < SHORTEST_TITLE}
              onClick={() => save(typed.trim())}
              sx={{ flex: 'none', color: 'errorText' }}
            >
              {goal.intentionApproved ? 'Change' : 'Update'}
            </Button>
          }
        />
      )}
      {!goal.intentionApproved && <Hint>AI generated goal title.</Hint>}
    </div>
  );
}
