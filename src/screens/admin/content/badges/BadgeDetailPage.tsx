/*
 * Shows the badge whose id stands in the address as a stack of editable cards, or NO_RECORD when
 * that id cannot be a document's. The check comes first because the id goes on into a database
 * reference and a storage path.
 */
import Box from '@mui/material/Box';
import { useLocation, useMatch } from 'react-router';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isDocumentId } from '@/core/data/isDocumentId';
import { ROUTES } from '@/core/routes';
import { StaffPage } from '@/screens/admin/frames/list/StaffPage';
import { NO_RECORD, RecordCards } from '@/screens/admin/frames/record/RecordCards';
import { AUTHOR_CARD } from '@/screens/admin/frames/record/sharedCards';
import { useBadgeCards } from './useBadgeCards';

/** One badge at an address of its own, without copying and deleting. */
export function BadgeDetailPage() {
  const id = useMatch(ROUTES.ADMIN_BADGES_DETAILS)?.params.id;
  // A visit that no link led to carries no state, so the page then asks to be opened from the
  // list.
  const { state } = useLocation();
  return (
    <Box sx={{ maxWidth: 640, marginInline: 'auto' }}>
      <StaffPage title="Badges" message={state ? undefined : 'Please load from original admin page'}>
        {isDocumentId(id) ? <BadgeCards id={id} /> : NO_RECORD}
      </StaffPage>
    </Box>
  );
}

/**
 * A component of its own, so that its hooks run just for an id that passed the check.
 */
function BadgeCards({ id }: { id: string }) {
  return (
    <RecordCards
      heading="Content"
      reference={useGateway().badge(id)}
      cards={[
        ...useBadgeCards(id),
        { editor: 'text', title: 'Parent Badge', params: ['parent'] },
        AUTHOR_CARD,
      ]}
    />
  );
}
