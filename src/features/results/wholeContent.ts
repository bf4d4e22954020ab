import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { get } from '@/core/data/gateway/database';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { SelectedContent } from '@/core/data/records/content';
import type { ContentOrCopy } from '@/features/content/ContentItem';
import { readContent } from '@/features/content/readContent';

/** A session's tip as it stands. Old entries lack fields. */
export const asContent = (entry: Partial<SelectedContent>): ContentOrCopy => ({
  title: '',
  category: 'tips',
  active: true,
  ...entry,
});

/** A session's tip for reading. An entry without its text is completed from the library, where that can be read. */
export async function wholeContent(
  gateway: FirebaseGateway,
  entry: Partial<SelectedContent>,
): Promise<ContentOrCopy> {
  const { text, contentId = '' } = entry;
  const stored =
    !text && isDocumentId(contentId)
      ? await get(gateway.content(contentId)).catch(() => undefined)
      : undefined;
  return stored?.text ? { ...readContent(stored), contentId } : asContent(entry);
}
