import ChevronLeftIcon from '@mui/icons-material/ChevronLeft';
import ChevronRightIcon from '@mui/icons-material/ChevronRight';
import Box from '@mui/material/Box';
import IconButton from '@mui/material/IconButton';
import { useState } from 'react';
import type { ContentRecord } from '@/core/data/records/content';
import { ContentPreview } from './ContentPreview';
import { type ReaderProps, useContentReader } from './useContentReader';

/** One preview at a time, between arrows that go round the selection. */
export function ContentCarousel({
  contentSelection,
  ...reading
}: ReaderProps & { contentSelection: ContentRecord[] }) {
  const [steps, setSteps] = useState(0);
  const { open, reader } = useContentReader(reading);
  const item = contentSelection.at(steps % contentSelection.length);
  if (!item) return null;

  const hasMore = contentSelection.length > 1;
  return (
    <Box sx={{ display: 'flex', alignItems: 'center', maxWidth: 480 }}>
      {hasMore && (
        <IconButton aria-label="Previous tip" edge="start" onClick={() => setSteps(steps - 1)}>
          <ChevronLeftIcon sx={{ color: 'accentText' }} />
        </IconButton>
      )}
      <ContentPreview item={item} onOpen={() => open(item)} />
      {hasMore && (
        <IconButton aria-label="Next tip" edge="end" onClick={() => setSteps(steps + 1)}>
          <ChevronRightIcon sx={{ color: 'accentText' }} />
        </IconButton>
      )}
      {reader}
    </Box>
  );
}
