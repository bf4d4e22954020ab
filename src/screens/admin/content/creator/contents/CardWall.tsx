import Box from '@mui/material/Box';
import { type ReactNode, useState } from 'react';
import { useInView } from '@/core/platform/screen/useInView';
import type { ContentItem } from '@/features/content/ContentItem';

/** More than a screen holds. The last of them brings as many again. */
const SLOTS_AT_ONCE = 24;

const wall = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fill, minmax(200px, 1fr))',
  gap: 1.5,
  '& > div': { display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)' },
  '& > div:empty': { minHeight: 200, borderRadius: 3, backgroundColor: 'action.hover' },
};

/** A card is drawn once its place has been on screen, so a long row opens as fast as a short one. */
export function CardWall({ items, cardOf }: { items: ContentItem[]; cardOf(item: ContentItem): ReactNode }) {
  const [count, setCount] = useState(SLOTS_AT_ONCE);
  return (
    <Box sx={wall}>
      {items.slice(0, count).map((item) => (
        <Slot key={item.id} draw={() => cardOf(item)} />
      ))}
      {items.length > count && (
        <Slot key={count} draw={() => null} onSeen={() => setCount(count + SLOTS_AT_ONCE)} />
      )}
    </Box>
  );
}

function Slot({ draw, onSeen }: { draw(): ReactNode; onSeen?(): void }) {
  const { ref, inView } = useInView({ once: true, margin: 200, onChange: (isSeen) => isSeen && onSeen?.() });
  return <div ref={ref}>{inView && draw()}</div>;
}
