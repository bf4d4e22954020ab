import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import type { ContentOrCopy, OpenKind } from './ContentItem';

const ContentItemView = lazyDialog(() => import('./view/ContentItemView'), 'ContentItemView');

export interface ReaderProps {
  /** Inside a chat: takes a text of the opened item into the answer. */
  messageSubmit?: (text: string) => void;
  contentOpened?: (item: ContentOrCopy) => void;
}

interface Options extends ReaderProps {
  /** The module shown in place of the item's own. */
  overWriteQualityValue?: string;
  /** Told of an item that the person has voted down. */
  removeItemFromList?: (id: string) => void;
}

/** The reading dialog of a list: draw `reader`, and `open` an item in it. */
export function useContentReader({ contentOpened, ...view }: Options = {}) {
  const { subject: shown, show, dialog } = useOpened<{ item: ContentOrCopy; kind: OpenKind }>();
  return {
    open(item: ContentOrCopy, kind: OpenKind = 'content') {
      show({ item, kind });
      contentOpened?.(item);
    },
    close: dialog.onClose,
    reader: shown && (
      <ContentItemView
        {...view}
        {...dialog}
        contentData={shown.item}
        openAt={shown.kind}
        handleClose={dialog.onClose}
      />
    ),
  };
}
