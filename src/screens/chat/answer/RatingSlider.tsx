import Box from '@mui/material/Box';
import Slider from '@mui/material/Slider';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { FACES } from '@/core/widgets/faces';
import { isPointerRelease } from '@/core/widgets/isPointerRelease';
import { useChat } from '../screen/ChatContext';
import { type RatingScale, ratingLabel } from '../transcript/ratings';
import { sendAnswer } from '../turns/sendAnswer';

const STEPS_PER_RATING = 5;

const look = {
  height: 9,
  '& .MuiSlider-rail': { backgroundColor: 'themeGrey' },
  '& .MuiSlider-track': { backgroundColor: 'themeGold', border: 0 },
  '& .MuiSlider-thumb': { width: 28, height: 28, backgroundColor: 'secondary.main' },
};

/** Letting go sends the rating. On a keyboard the arrows only move it, and Enter sends. */
export function RatingSlider({ scale }: { scale: RatingScale }) {
  const chat = useChat();
  const [position, setPosition] = useState(3 * STEPS_PER_RATING);
  const [usesKeys, setUsesKeys] = useState(false);
  const labelAt = (at: number) => ratingLabel(scale, at / STEPS_PER_RATING);
  const { Face, color } = FACES[Math.round(position / STEPS_PER_RATING) - 1] ?? FACES[2];

  return (
    <Box sx={{ display: 'grid', justifyItems: 'center', width: '80%', maxWidth: 360, marginInline: 'auto' }}>
      <Face sx={{ fontSize: 56, color }} />
      <Slider
        aria-label="Your rating"
        getAriaValueText={labelAt}
        min={STEPS_PER_RATING}
        max={5 * STEPS_PER_RATING}
        value={position}
        onChange={(_, at) => setPosition(at)}
        onChangeCommitted={(event, at) =>
          isPointerRelease(event) ? sendAnswer(chat, labelAt(at)) : setUsesKeys(true)
        }
        onKeyDown={({ key }) => key === 'Enter' && sendAnswer(chat, labelAt(position))}
        sx={look}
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
