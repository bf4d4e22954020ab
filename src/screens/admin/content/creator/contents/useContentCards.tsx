/*
 * Joins a list of content cards to one shared settings dialog. Editing a card keeps only the
 * item's id, and the dialog is drawn for that id. Cards and dialog use the same `tagging`, so both
 * go by one state.
 */
import { type ReactNode, useState } from 'react';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import type { ContentItem } from '@/features/content/ContentItem';
import { useTagging } from '@/screens/admin/content/tagging/useTagging';
import { createResultStores } from '@/screens/admin/training/checks/resultStore';
import type { Places } from '../settings/Form';
import { ManagerCard } from './ManagerCard';

const ContentSettingsDialog = lazyDialog(
  () => import('../settings/ContentSettingsDialog'),
  'ContentSettingsDialog',
);

/** A manager's cards, and the one dialog that they open. It stands apart, so that it outlasts its card. */
export function useContentCards(places: Places) {
  const tagging = useTagging();
  // Passed as a function, so the stores are made on the first render only and keep their results
  // when the dialog closes or changes its item.
  const [results] = useState(createResultStores);
  const { subject: id, show, dialog } = useOpened<string>();
  return {
    tagging,
    cardOf: (item: ContentItem, button?: ReactNode) => (
      <ManagerCard item={item} isWaiting={tagging.isWaiting(item.id, item)} onEdit={() => show(item.id)}>
        {button}
      </ManagerCard>
    ),
    settingsDialog: id && (
      <ContentSettingsDialog {...dialog} id={id} places={places} tagging={tagging} results={results} />
    ),
  };
}
