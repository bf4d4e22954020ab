import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import MenuItem from '@mui/material/MenuItem';
import Select from '@mui/material/Select';
import { useState } from 'react';
import { titleFor } from '@/core/data/catalogue/lookups';
import { PILLAR_VALUES } from '@/core/data/catalogue/pillars';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import { type Goal, pillarOf } from '../Goal';
import { Hint } from './Hint';

/** The program that a goal belongs to, and the way to file it under another. */
export function PillarChoice({ goal, onChoose }: { goal: Goal; onChoose(program: string): void }) {
  const [isChoosing, setChoosing] = useState(false);
  const pillar = pillarOf(goal);

  if (pillar && !isChoosing) {
    return (
      <ButtonBase
        title="Change pillar"
        onClick={() => setChoosing(true)}
        sx={{ alignSelf: 'start', font: 'inherit', borderRadius: 1 }}
      >
        <Pillar value={pillar} size={24} />
      </ButtonBase>
    );
  }

  return (
    <div>
      <Hint>Assign this goal to a related pillar.</Hint>
      <Select
        variant="standard"
        disableUnderline
        displayEmpty
        defaultOpen={isChoosing}
        value={pillar ?? ''}
        renderValue={(value) => (value ? <Pillar value={value} size={32} /> : 'none')}
        onChange={({ target }) => onChoose(target.value)}
        onClose={() => setChoosing(false)}
        inputProps={{ 'aria-label': 'Pillar' }}
      >
        {(pillar && !PILLAR_VALUES.includes(pillar) ? [pillar, ...PILLAR_VALUES] : PILLAR_VALUES).map(
          (value) => (
            <MenuItem key={value} value={value}>
              <Pillar value={value} size={32} />
            </MenuItem>
          ),
        )}
      </Select>
    </div>
  );
}

function Pillar({ value, size }: { value: string; size: number }) {
  const programs = useCatalogue().leadershipCategories;
  return (
    <Box component="span" sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
      <span aria-hidden>
        <ItemAvatar item={value} dict={programs} squareSize={size} />
      </span>
      {titleFor(programs, value, 'Program')}
    </Box>
  );
}
