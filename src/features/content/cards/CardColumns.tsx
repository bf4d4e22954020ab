import Box from '@mui/material/Box';
import { useCallback, useDeferredValue, useLayoutEffect, useRef } from 'react';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useInView } from '@/core/platform/screen/useInView';
import type { ContentItem, OpenItem } from '../ContentItem';
import { type CardForm, ContentCard } from './ContentCard';
import { PreviewRow } from './PreviewRow';

interface Props extends CardForm {
  items: ContentItem[];
  columns?: number;
  /** Rows in place of cards. */
  showMinimal?: boolean;
  onOpen: OpenItem;
  /** Told when the end comes into view, and again if it still is once more cards are drawn. */
  onEndInView?: () => void;
}

const NONE: ContentItem[] = [];
const FIRST_CARDS = 4;

/** Two columns fit from this width of the screen on. */
export const columnsFor = (screenWidth = 0) => (screenWidth >= 600 ? 2 : 1);

/** Cards dealt out over columns, each as high as it needs. */
export function CardColumns({ items, columns = 1, showMinimal, onOpen, onEndInView, ...form }: Props) {
  const lists = useCatalogue();
  const { currentLeadershipQuality = '' } = useSessionUser();
  // The same function at each drawing, so that the cards are left alone.
  const latest = useRef(onOpen);
  useLayoutEffect(() => {
    latest.current = onOpen;
  });
  const open = useCallback<OpenItem>((item, kind) => latest.current(item, kind), []);

  // What fits on the screen does not wait for the rest of its page.
  const deferred = useDeferredValue(items, NONE);
  const drawn = deferred.length > 0 ? deferred : items.slice(0, FIRST_CARDS);

  const draw = (item: ContentItem) =>
    showMinimal ? (
      <PreviewRow key={item.id} item={item} onOpen={() => open(item)} />
    ) : (
      <ContentCard
        key={item.id}
        {...form}
        item={item}
        lists={lists}
        currentModule={currentLeadershipQuality}
        onOpen={open}
      />
    );

  return (
    <>
      <Box sx={{ display: 'flex', alignItems: 'start', gap: '10px', textAlign: 'left' }}>
        {[...Array(columns).keys()].map((column) => (
          <Box
            key={column}
            sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', flex: 1, gap: '10px', minWidth: 0 }}
          >
            {drawn.filter((_, index) => index % columns === column).map(draw)}
          </Box>
        ))}
      </Box>
      {onEndInView && drawn.length === items.length && <End key={drawn.length} onInView={onEndInView} />}
    </>
  );
}

function End({ onInView }: { onInView(): void }) {
  const { ref } = useInView({ margin: 400, onChange: (inView) => inView && onInView() });
  return <div ref={ref} />;
}
