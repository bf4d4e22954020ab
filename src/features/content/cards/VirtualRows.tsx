import type { ReactNode } from 'react';
import { Virtuoso } from 'react-virtuoso';
import type { ContentItem } from '../ContentItem';

/** Scrolls with the window, and draws only the rows in view. */
export function VirtualRows({ items, draw }: { items: ContentItem[]; draw(item: ContentItem): ReactNode }) {
  return (
    <Virtuoso
      useWindowScroll
      data={items}
      defaultItemHeight={300}
      increaseViewportBy={600}
      computeItemKey={(_, { id }) => id}
      itemContent={(_, item) => <div style={{ paddingBottom: 20 }}>{draw(item)}</div>}
    />
  );
}
