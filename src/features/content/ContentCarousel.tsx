/*
 * Shows a selection through ContentPreviewList at one shared position, which both the arrows and
 * the swipes set.
 */
import ChevronLeftIcon from '@mui/icons-material/ChevronLeft';
import ChevronRightIcon from '@mui/icons-material/ChevronRight';
import Box from '@mui/material/Box';
import IconButton from '@mui/material/IconButton';
import { useState } from 'react';
import type { ContentOrCopy } from './ContentItem';
import { ContentPreviewList, type PreviewProps } from './ContentPreviewList';

/** One preview at a time, between arrows that go round the selection. */
export function ContentCarousel<T extends ContentOrCopy>(props: PreviewProps<T>) {
  const [position, setPosition] = useState(0);
  const count = props.contentSelection.length;
  // Stands after the hook, which must run at each drawing, and before the modulo, which gives NaN
  // for a count of 0.
  if (count === 0) return null;
  // The position can outlast a selection that has shrunk: position 4 of 3 items gives index 1.
  const index = position % count;
  // Adding the count keeps a step back from going below zero: from 0 of 5, (0 - 1 + 5) % 5 = 4.
  const move = (by: number) => () => setPosition((index + by + count) % count);

  return (
    <Box sx={{ display: 'flex', alignItems: 'center', maxWidth: 480 }}>
      {count > 1 && (
        <IconButton aria-label="Previous tip" edge="start" onClick={move(-1)}>
          <ChevronLeftIcon sx={{ color: 'accentText' }} />
        </IconButton>
      )}
      <ContentPreviewList {...props} index={index} onIndexChange={setPosition} />
      {count > 1 && (
        <IconButton aria-label="Next tip" edge="end" onClick={move(1)}>
          <ChevronRightIcon sx={{ color: 'accentText' }} />
        </IconButton>
      )}
    </Box>
  );
}
