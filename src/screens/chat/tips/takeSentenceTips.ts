import type { ContentItem } from '@/features/content/ContentItem';
import type { Chat } from '../session/Chat';

/** Several tips that were found for a sentence of the coach become those of the question in play. */
export function takeSentenceTips(chat: Chat, found: ContentItem[]): void {
  const { tips } = chat.getState();
  if (tips && found.length > 1) chat.setState({ tips: { ...tips, found } });
}
