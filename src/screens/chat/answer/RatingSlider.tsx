/*
 * Lets the person rate on a slider from 1 to 5 and sends the label of the rating as the answer.
 * Moving only changes the position, from which both face and label are derived; `onAnswer` is what
 * sends.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { AnswerSlider } from '@/core/widgets/AnswerSlider';
import { FACES } from '@/core/widgets/faces';
import { type RatingScale, ratingLabel } from '@/features/conversation/ratingLabels';
import { useChat } from '../screen/ChatContext';
import { sendAnswer } from '../turns/sendAnswer';

const STEPS_PER_RATING = 5;

export function RatingSlider({ scale }: { scale: RatingScale }) {
  const chat = useChat();
  // Starts at 15, rating 3, in the middle of a range from 5 to 25.
  const [position, setPosition] = useState(3 * STEPS_PER_RATING);
  // The status line is there, empty, before this turns true, since screen readers announce text
  // that changes inside an existing live region.
  const [usesKeys, setUsesKeys] = useState(false);
  const labelAt = (at: number) => ratingLabel(scale, at / STEPS_PER_RATING);
  // Relies on `FACES` being in order of rating. Position 17 is 3.4 and takes index 2, 18 is 3.6
  // and takes index 3; the label gets the fraction unrounded.
  const { Face, color } = FACES[Math.round(position / STEPS_PER_RATING) - 1] ?? FACES[2];

  return (
    <Box sx={{ display: 'grid', justifyItems: 'center', width: '80%', maxWidth: 360, marginInline: 'auto' }}>
      <Face sx={{ fontSize: 56, color }} />
      <AnswerSlider
        getAriaValueText={labelAt}
        min={STEPS_PER_RATING}
        max={5 * STEPS_PER_RATING}
        value={position}
        onMove={setPosition}
        onAnswer={(at) => sendAnswer(chat, labelAt(at))}
        onKeys={() => setUsesKeys(true)}
      />
      <Typography aria-hidden color="info" sx={{ fontSize: 30, fontWeight: 700 }}>
        {labelAt(position)}
      </Typography>
      <Typography role="status" variant="body2">
        {usesKeys && 'Press Enter to answer.'}
      </Typography>
    </Box>
  );
}
