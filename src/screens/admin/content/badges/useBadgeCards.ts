/*
 * Builds the opening cards of a badge: activity, texts, edition and picture. It calls hooks, so it
 * has to run unconditionally while a component renders.
 */
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { BadgeRecord } from '@/core/data/records/badge';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import type { CardTable } from '@/features/editors/EditorCards';
import { editionCard, smallPictureCard } from '@/screens/admin/frames/record/sharedCards';

/** The cards with which both editors of a badge begin. */
export function useBadgeCards(id: string): CardTable<BadgeRecord> {
  // Pictures go to a folder named after the id, such as badges/abcde_7, so badges do not share
  // one.
  return [
    {
      editor: 'boolean',
      title: 'Active Content',
      params: ['active'],
      infoText: ['It needs a picture: without one nobody sees it.'],
    },
    { editor: 'text', title: 'Basic Text Settings', params: ['title', 'description'], titleFormat: true },
    editionCard(useSessionUser().programs),
    smallPictureCard(
      'Link to image used (URL with https)',
      'iconUrl',
      useGateway().storageImages(`badges/${id}`),
    ),
  ];
}
