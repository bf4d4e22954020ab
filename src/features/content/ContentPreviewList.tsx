/*
 * Draws previews as slides and, unless the host opens items itself, looks up the stored content
 * behind a tapped one. A preview may be an old copy, so only its id is used: the record is read,
 * personalized, shown in the reader and then remembered as a recommendation. The host holds the
 * index.
 */
import { get } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { showNotice } from '@/core/data/notice';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { type ContentOrCopy, idOf } from './ContentItem';
import { PreviewRow } from './cards/PreviewRow';
import { Slides } from './cards/Slides';
import { rememberRecommendation } from './engagement/contentDeeds';
import { personalizeContentQuality } from './personalizeContentQuality';
import { readContent } from './readContent';
import { type ReaderProps, useContentReader } from './useContentReader';

export interface PreviewProps<T extends ContentOrCopy> extends ReaderProps {
  contentSelection: T[];
  /** The host opens the items itself. */
  handleOpen?: (item: T) => void;
}

interface Props<T extends ContentOrCopy> extends PreviewProps<T> {
  index: number;
  onIndexChange(index: number): void;
}

/** Previews to swipe through. An item is opened as the library has it now, and joins the person's recommendations. */
export function ContentPreviewList<T extends ContentOrCopy>(props: Props<T>) {
  // A host's handleOpen replaces openContent entirely, so nothing is then read from the library or
  // remembered here.
  const {
    contentSelection,
    handleOpen = openContent,
    messageSubmit,
    contentOpened,
    index,
    onIndexChange,
  } = props;
  const gateway = useGateway();
  const user = useSessionUser();
  // The reader gets a submit function only if the host gave one, so it can still tell that there
  // is none.
  const { open, close, reader } = useContentReader({
    contentOpened,
    messageSubmit: messageSubmit && submitAndClose,
  });

  function submitAndClose(text: string) {
    close();
    messageSubmit?.(text);
  }

  async function openContent(preview: T) {
    const id = idOf(preview);
    // A failed read is turned into undefined, so it ends in the same notice as a missing record or
    // a preview without a usable id.
    const stored = id && (await get(gateway.content(id)).catch(() => undefined));
    if (!id || !stored) return showNotice('This tip is not available at the moment.');
    const item = personalizeContentQuality(readContent({ ...stored, id }), user);
    open(item);
    // Runs after opening and is not awaited, so the reader does not wait for the write.
    inBackground(gateway, rememberRecommendation({ gateway, user, item }), 'rememberRecommendation');
  }

  // Keys are positions, because copies may lack an id and the same content may occur twice.
  return (
    <>
      <Slides loop index={index} onIndexChange={onIndexChange}>
        {[...contentSelection.entries()].map(([position, item]) => (
          <PreviewRow key={position} item={item} onOpen={() => handleOpen(item)} />
        ))}
      </Slides>
      {reader}
    </>
  );
}
