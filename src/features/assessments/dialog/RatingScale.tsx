import Box from '@mui/material/Box';
import Slider from '@mui/material/Slider';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { isPointerRelease } from '@/core/widgets/isPointerRelease';
import type { Question, Scale } from '../run/questions';

interface Props {
  question: Question;
  scale: Scale;
  chosen: number | undefined;
  onRate(value: number): void;
}

/** Letting go answers. On a keyboard the arrows only move the rating, and Enter answers. */
export function RatingScale({ question, scale: { min, max, initial }, chosen, onRate }: Props) {
  const [position, setPosition] = useState(initial);
  const [usesKeys, setUsesKeys] = useState(false);
  // A scale from 1 to 10 starts at 5.5, from where the arrows would reach no mark.
  const moveTo = (value: number) => setPosition(value > position ? Math.floor(value) : Math.ceil(value));

  return (
    <Box sx={{ paddingTop: 3 }}>
      <Box sx={{ paddingInline: 2 }}>
        <Slider
          aria-label="Your rating"
          color="secondary"
          min={min}
          max={max}
          value={chosen ?? position}
          marks={chosen === undefined}
          valueLabelDisplay={chosen === undefined ? 'auto' : 'on'}
          onChange={(_, value) => moveTo(value)}
          onChangeCommitted={(event, value) => (isPointerRelease(event) ? onRate(value) : setUsesKeys(true))}
          onKeyDown={({ key, repeat }) => key === 'Enter' && !repeat && onRate(position)}
          sx={{ height: 9, '& .MuiSlider-thumb': { width: 28, height: 28 } }}
        />
      </Box>
      <Box sx={{ display: 'flex', justifyContent: 'space-between', gap: 3 }}>
        <Typography>{question.scaleTextStart || 'Not at all'}</Typography>
        <Typography align="right">{question.scaleTextEnd || 'Absolutely'}</Typography>
      </Box>
      <Typography role="status" variant="body2" color="textSecondary" align="center" sx={{ marginTop: 2 }}>
        {usesKeys ? 'Press Enter to answer.' : 'Slide to your answer and let go.'}
      </Typography>
    </Box>
  );
}
