/*
 * Lets the person answer with a mood by tapping a face, whose rating goes to `sendMeasurement`.
 * Until a pointer is over a face, a timer moves the highlight along the row. Pointing stops the
 * timer and takes the highlight, and leaving lets it go on from where it stood.
 */
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { FACES } from '@/core/widgets/faces';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { ratingLabel } from '@/features/conversation/ratingLabels';
import { useChat } from '../screen/ChatContext';
import { sendMeasurement } from '../turns/sendMeasurement';
import { useTicks } from './useTicks';

/** The highlight wanders to and fro, to show that the faces can be tapped. */
const WANDERING = [3, 4, 5, 4, 3, 2, 1, 2];

export function MoodFaces() {
  const chat = useChat();
  // Undefined means that no face is pointed at, which is also what keeps the timer running.
  const [pointedAt, setPointedAt] = useState<number>();
  const ticks = useTicks(1500, pointedAt === undefined);
  // Tick 0 highlights rating 3 and tick 7 rating 2; tick 8 starts over at 3, so the highlight
  // moves to a neighbouring face even where the round closes.
  const highlighted = pointedAt ?? WANDERING[ticks % WANDERING.length];

  return (
    <Box
      role="group"
      aria-label="Your mood"
      sx={{ display: 'flex', width: '100%', maxWidth: 440, marginInline: 'auto' }}
    >
      {FACES.map(({ rating, Face, color }) => (
        <ButtonBase
          key={rating}
          onClick={oncePerTap(() => sendMeasurement(chat, rating))}
          onPointerEnter={() => setPointedAt(rating)}
          onPointerLeave={() => setPointedAt(undefined)}
          sx={{ flex: 1, flexDirection: 'column', gap: 1.25, paddingBlock: 1.5, borderRadius: 2 }}
        >
          <Face
            sx={[
              { fontSize: 42, color: 'themeGrey', transition: 'transform 0.4s, color 0.4s' },
              rating === highlighted && { color, transform: 'scale(1.4)' },
            ]}
          />
          <Typography component="span" variant="body2" color="textSecondary" noWrap>
            {ratingLabel('mood', rating)}
          </Typography>
        </ButtonBase>
      ))}
    </Box>
  );
}
