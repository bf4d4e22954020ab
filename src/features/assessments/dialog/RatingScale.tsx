/*
 * Lets a person answer on a slider between two labelled ends. Moving the thumb changes only the
 * local position, and the answer goes to the caller through onRate. As soon as the caller passes a
 * chosen value back, that value takes the place of the local position.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { AnswerSlider } from '@/core/widgets/AnswerSlider';
import type { Question, Scale } from '../run/questions';

interface Props {
  question: Question;
  scale: Scale;
  /**
   * Undefined until an answer is given. Zero may be a real rating, hence the ?? and the
   * comparisons with undefined below.
   */
  chosen: number | undefined;
  onRate(value: number): void;
}

export function RatingScale({ question, scale: { min, max, initial }, chosen, onRate }: Props) {
  const [position, setPosition] = useState(initial);
  // Turns true at the first report of key use and is not set back, so the hint stays with the
  // Enter key from then on.
  const [usesKeys, setUsesKeys] = useState(false);

  return (
    <Box sx={{ paddingTop: 3 }}>
      <Box sx={{ paddingInline: 2 }}>
        <AnswerSlider
          min={min}
          max={max}
          value={chosen ?? position}
          marks={chosen === undefined}
          valueLabelDisplay={chosen === undefined ? 'auto' : 'on'}
          onMove={setPosition}
          onAnswer={onRate}
          onKeys={() => setUsesKeys(true)}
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
