/*
 * Edits a news article as a table of cards, each bound to the fields named in its params.
 * RecordDialog is given the document's reference and a function that makes the cards from the
 * stored record. Audience and readers are two fields that move together in one direction: a new
 * target role resets the readers, while a change of the readers leaves the target role alone.
 */
import { documentIn, serverTimestamp } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { NewsArticleRecord } from '@/core/data/records/newsArticle';
import type { Role } from '@/core/data/records/user';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import type { CardTable } from '@/features/editors/EditorCards';
import { authorName } from '@/screens/admin/frames/record/authorName';
import { CopyButton } from '@/screens/admin/frames/record/CopyButton';
import { type EditorProps, RecordDialog } from '@/screens/admin/frames/record/RecordDialog';
import { pictureCard, RICH_TEXT_CARD } from '@/screens/admin/frames/record/sharedCards';

/**
 * The choices for both the target role and the readers; the list page uses them for its add form
 * too.
 */
export const NEWS_ROLES: Role[] = ['default', 'REMOTECOACH', 'COACHEE', 'OBSERVE'];

/** An article is listed by its `targetRole`, but read by its `roles`. More of them can be added afterwards. */
export const readersOf = (targetRole: Role) => ({ roles: [targetRole] });

export function NewsEditorDialog({ id, ...dialog }: EditorProps) {
  const gateway = useGateway();
  // The edited document and its copy share this collection. The copy button appears only once the
  // record has an active field.
  const news = gateway.collectionByName('newsArticles');
  const author = authorName(useSessionUser());

  // biome-ignore format: one line a card
  const cards = ({ active, title = '' }: NewsArticleRecord): CardTable<NewsArticleRecord> => [
    { editor: 'boolean', title: 'Active', params: ['active'] },
    { editor: 'select', title: 'Position in Selection', params: ['position'], selectOptions: [1, 2, 3, 4, 5, 6] },
    { editor: 'text', title: 'Name & Description', params: ['title', 'description'], emptyOption: true },
    { editor: 'text', title: 'Button Text and Link (URL)', params: ['button', 'url'] },
    pictureCard('Main Image (for single image use)', 'imageUrl', gateway.storageImages(`News/${id}`)),
    RICH_TEXT_CARD,
    { editor: 'select', title: 'targetRole', params: ['targetRole'], selectOptions: NEWS_ROLES,
      // Replaces the whole list of readers. With roles ['COACHEE', 'OBSERVE'], choosing
      // REMOTECOACH leaves ['REMOTECOACH'], so further readers are added after the target role is
      // set. Without a target role there is no extra change.
      updateExtraChange: ({ targetRole }) => targetRole && readersOf(targetRole) },
    { editor: 'array', title: 'Roles', params: ['roles'], selectOptions: NEWS_ROLES },
    active !== undefined && <CopyButton key="copy" into={news} changes={{ title: `COPY ...${title}`, author, createdAt: serverTimestamp() }} doneText="Copied news item inactive" />,
  ];

  return <RecordDialog {...dialog} reference={documentIn(news, id)} cards={cards} />;
}
