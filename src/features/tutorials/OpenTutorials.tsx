/*
 * Shows the tutorials in a side dialog and notes on the user's record that they have been seen.
 * Closing the dialog and leaving through a page's button take the same path, so either one stores
 * the mark.
 */
import Box from '@mui/material/Box';
import { useRef } from 'react';
import { update } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { TutorialPager } from './TutorialPager';

export function OpenTutorials({ badgeFamily, onClose }: { badgeFamily?: string; onClose(): void }) {
  const gateway = useGateway();
  const user = useSessionUser();
  // The pager reports each page change, and the parent of this box is then scrolled back to its
  // top. This relies on the dialog's scrolling element being the direct parent.
  const content = useRef<HTMLDivElement>(null);

  // Writes only while the field is absent, so later visits cost no write. The dialog closes
  // without waiting for it.
  function close() {
    if (user.tutorialChecked === undefined) {
      inBackground(gateway, update(gateway.user(user.uid), { tutorialChecked: true }), 'TutorialsDialog');
    }
    onClose();
  }

  return (
    <SideDialog open onClose={close} title="Tutorials & App Guide">
      {/* A steady height keeps "Next" under the pointer while pages of different lengths go by. */}
      <Box ref={content} sx={{ minHeight: { sm: 780 } }}>
        <TutorialPager
          badgeFamily={badgeFamily}
          onLeave={close}
          onPageChange={() => content.current?.parentElement?.scrollTo(0, 0)}
        />
      </Box>
    </SideDialog>
  );
}
