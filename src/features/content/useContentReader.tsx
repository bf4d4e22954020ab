import { useState } from 'react';
import type { ContentRecord } from '@/core/data/records/content';
import { lazyComponent } from '@/core/widgets/lazyComponent';

const ContentItemView = lazyComponent(() => import('./ContentItemView'), 'ContentItemView');

export interface ReaderProps {
  /** Inside a chat: takes a text of the opened item into the answer. */
  messageSubmit?: (text: string) => void;
  contentOpened?: (item: ContentRecord) => void;
}

/** The reading dialog of a list: draw `reader`, and `open` an item in it. */
export function useContentReader({ messageSubmit, contentOpened }: ReaderProps) {
  // The item stays while the dialog slides away.
  const [shown, setShown] = useState<{ item: ContentRecord; isOpen: boolean }>();
  return {
    open(item: ContentRecord) {
      setShown({ item, isOpen: true });
      contentOpened?.(item);
    },
    reader: shown && (
      <ContentItemView
        open={shown.isOpen}
        contentData={shown.item}
        handleClose={() => setShown({ ...shown, isOpen: false })}
        messageSubmit={messageSubmit}
      />
    ),
  };
}
