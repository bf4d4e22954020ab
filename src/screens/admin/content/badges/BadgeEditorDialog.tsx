/*
 * Edits one badge in a dialog, and lets staff copy or delete it from the last card. The shared
 * cards come first, then parent and family, the author and the two deeds. A finished deed reports
 * a message through say and closes the dialog. The badge that RecordDialog hands to the cards is
 * also the source of a copy.
 */
import Box from '@mui/material/Box';
import TextField from '@mui/material/TextField';
import { useState } from 'react';
import { remove } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { BadgeRecord } from '@/core/data/records/badge';
import { DeedButton } from '@/screens/admin/frames/record/DeedButton';
import { type EditorProps, RecordDialog } from '@/screens/admin/frames/record/RecordDialog';
import { AUTHOR_CARD } from '@/screens/admin/frames/record/sharedCards';
import { copyBadge } from './copyBadge';
import { useBadgeCards } from './useBadgeCards';

export function BadgeEditorDialog({ id, say, ...dialog }: EditorProps & { say(message: string): void }) {
  // Hooks must run on each render in the same order, so the cards are made here and not inside the
  // callback given to RecordDialog.
  const firstCards = useBadgeCards(id);

  // Ends a deed that succeeded: the list page shows the message, since this dialog is about to go.
  function closeSaying(message: string) {
    say(message);
    dialog.onClose();
  }

  return (
    <RecordDialog
      {...dialog}
      title="Modify Badges"
      reference={useGateway().badge(id)}
      cards={(badge) => [
        ...firstCards,
        { editor: 'text', title: 'Parent Badge & Family/group', params: ['parent', 'family'] },
        AUTHOR_CARD,
        <CopyAndDelete key="deeds" id={id} badge={badge} onDone={closeSaying} />,
      ]}
    />
  );
}

/**
 * Deleting is offered just when active is exactly false. A badge that is active, or has no such
 * field, shows no delete button and has to be switched off first.
 */
function CopyAndDelete({
  id,
  badge,
  onDone,
}: {
  id: string;
  badge: BadgeRecord;
  onDone(message: string): void;
}) {
  const gateway = useGateway();
  const [label, setLabel] = useState('');
  // Kept as typed text, because copyBadge reads the leading digits itself: label "abcde_" with
  // target "007 points" makes the badge abcde_7.
  const [target, setTarget] = useState('');
  return (
    <Box sx={{ display: 'grid', gridTemplateColumns: '1fr 1fr', gap: 1.5, marginTop: 3 }}>
      <TextField
        size="small"
        label="Label"
        placeholder="Label_"
        value={label}
        onChange={(event) => setLabel(event.target.value)}
      />
      <TextField
        size="small"
        label="Target"
        placeholder="Enter Target Number"
        value={target}
        onChange={(event) => setTarget(event.target.value)}
      />
      <DeedButton
        deed={() => copyBadge(gateway, badge, label, target)}
        onDone={() => onDone('Copied badge inactive')}
      >
        Duplicate Badge
      </DeedButton>
      {badge.active === false && (
        <DeedButton
          color="error"
          asks={{ question: 'Really delete the badge?', warning: 'All its settings are lost for good.' }}
          deed={() => remove(gateway.badge(id))}
          onDone={() => onDone('Deleted Badge')}
        >
          Delete Badge
        </DeedButton>
      )}
    </Box>
  );
}
