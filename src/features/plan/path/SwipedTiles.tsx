import Box from '@mui/material/Box';
import { type ReactNode, useState } from 'react';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { TOPIC_TILE } from '../tiles/TopicTile';

const Carousel = lazyComponent(() => import('@/core/widgets/carousel/Carousel'), 'Carousel');

/** The gap below the tiles, and the dots. */
const BELOW_TILES = '46px';

/** The plan as a row. It starts at the catalogue's tile, and jumps to the main module when `plan` changes. */
export function SwipedTiles({ plan, children }: { plan: string; children: ReactNode }) {
  const [shown, setShown] = useState({ plan, startIndex: 0 });
  if (shown.plan !== plan) setShown({ plan, startIndex: 1 });

  return (
    <Box sx={{ minHeight: `calc(${TOPIC_TILE.height} + ${BELOW_TILES})`, mb: -1 }}>
      <Carousel
        key={shown.plan}
        label="Modules"
        phoneWidth="max(40vw, 17ch)"
        desktopWidth={TOPIC_TILE.maxWidth}
        startIndex={shown.startIndex}
      >
        {children}
      </Carousel>
    </Box>
  );
}
