/*
 * Shows the settings of one article or quote in a side dialog and lets an inactive one be deleted.
 * While open, it follows the content's document and its AI proposals. `RecordCards` gets the
 * document reference and the function `cards`, which turns the item into the list to show: the
 * quote or article cards first, then the admin section and the preview. All these cards share one
 * `form`, made of the host's props, the gateway, the user, the item and the readable proposals.
 */
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { sayingWhy } from '@/core/data/errors/sayingWhy';
import { tellRefusal } from '@/core/data/errors/tellRefusal';
import { remove } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import { useQuery } from '@/core/data/live/useQuery';
import type { ContentRecord } from '@/core/data/records/content';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { AskingButton } from '@/core/widgets/dialogs/AskingButton';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { isQuote } from '@/features/content/ContentItem';
import { ContentPlayers } from '@/features/content/view/ContentPlayers';
import { ArticlePreview } from '@/screens/admin/content/articles/ArticlePreview';
import { UniqueValue } from '@/screens/admin/content/catalogue/catalogueCards';
import { TaggerSpinner } from '@/screens/admin/content/tagging/TaggerButton';
import { shortDate } from '@/screens/admin/frames/list/columns';
import { authorMark } from '@/screens/admin/frames/record/authorName';
import { RecordCards } from '@/screens/admin/frames/record/RecordCards';
import type { EditorProps } from '@/screens/admin/frames/record/RecordDialog';
import { articleCards } from './articleCards';
import type { Cards } from './commonCards';
import { FoldedCards } from './FoldedCards';
import type { Form } from './Form';
import { quoteCards } from './quoteCards';
import { proposalsIn } from './whatShows';

/**
 * Spread into the `AskingButton`, which puts the question before `deleteItem` is called.
 */
const DELETION = {
  question: 'Really delete the article?',
  warning: 'Its text and all its settings are lost for good.',
};

/**
 * `places`, `tagging` and `results` belong to the host and are only passed through to the form.
 */
type Props = EditorProps & Pick<Form, 'places' | 'tagging' | 'results'>;

/** A creator's settings of one article or quote. It follows its own document, wherever an edit files that. */
export function ContentSettingsDialog({ open, onClose, ...host }: Props) {
  const { id, tagging } = host;
  const gateway = useGateway();
  const user = useSessionUser();
  const reference = gateway.content(id);
  // Without a reference there is nothing to follow, so a closed dialog does not listen. `shown`
  // can be undefined at first, which the title and the actions allow for.
  const shown = useDocument(open ? reference : undefined).data;
  // Tied to `open` in the same way. If it fails, a notice with a retry appears above the cards,
  // and the settings themselves still show.
  const documents = useQuery(open ? gateway.contentProposals(id) : undefined);
  // Kept here because two places open the full preview: the button among the dialog's actions and
  // the preview card itself.
  const [isPreviewFull, setIsPreviewFull] = useState(false);

  function deleteItem() {
    // The card goes at once, and comes back with a notice if the deletion is refused.
    onClose();
    // Not awaited, since the dialog is already closing; the `catch` is what brings a refusal to
    // the user.
    sayingWhy('The content was not deleted.', remove(reference)).catch(tellRefusal);
  }

  // Takes the item as an argument instead of using `shown`, so the cards are never built without a
  // record.
  function cards(item: ContentRecord): Cards {
    // The host's props come first, so the fields named after them win if a name occurs twice.
    const form = { ...host, gateway, user, item, proposals: proposalsIn(documents.data) };
    // biome-ignore format: one line a card
    const admin: Cards = [
      item.active === false && <AskingButton key="delete" color="error" {...DELETION} onAgree={deleteItem} sx={{ marginBottom: 1.5 }}>DELETE Article</AskingButton>,
      <UniqueValue key="id" value={id} />,
      <Typography key="created">createdAt: {shortDate(item.createdAt)}</Typography>,
      <Typography key="updated">updatedAt: {shortDate(item.updatedAt)}</Typography>,
    ];
    // Players get the item with its `id` added, as the id is passed beside the record and not read
    // from it.
    return [
      documents.status === 'failed' && (
        <LoadFailure key="failure" inline what="The AI proposals" onRetry={documents.retry} />
      ),
      ...(isQuote(item) ? quoteCards(form) : articleCards(form)),
      <FoldedCards key="admin" label="Content Admin" cards={admin} />,
      <ArticlePreview
        key="preview"
        article={item}
        color="successText"
        isFull={isPreviewFull}
        onOpenFull={() => setIsPreviewFull(true)}
        onCloseFull={() => setIsPreviewFull(false)}
      >
        <Stack sx={{ gap: 1.5, '&:not(:empty)': { marginBottom: 2 } }}>
          <ContentPlayers item={{ ...item, id }} />
        </Stack>
      </ArticlePreview>,
    ];
  }

  // The preview button is offered for the category "tips" only. `authorMark(user)` is handed over
  // as an extra change to go with updates made through the cards.
  return (
    <SideDialog
      open={open}
      onClose={onClose}
      isAtEdge
      title={<>{shown && tagging.isWaiting(id, shown) && <TaggerSpinner />} Content Management</>}
      actions={
        shown?.category === 'tips' && (
          <Button onClick={() => setIsPreviewFull(true)}>View Article Preview</Button>
        )
      }
    >
      <RecordCards reference={reference} updateExtraChange={authorMark(user)} cards={cards} />
    </SideDialog>
  );
}
