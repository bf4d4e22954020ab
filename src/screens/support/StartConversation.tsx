/*
 * Draws the means to begin a support conversation, in a shape that depends on the inbox's
 * `isCoach`. Anybody else gets a tile that opens the dialog at once; a coach first picks a client
 * from a live list, and the dialog is drawn for that client. Each variant keeps the open flag in
 * its own state and hands the inbox on to `NewConversationDialog`.
 */
import MessageIcon from '@mui/icons-material/ChatRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import MenuItem from '@mui/material/MenuItem';
import Skeleton from '@mui/material/Skeleton';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import type { Live } from '@/core/data/live/useLive';
import type { Person } from '@/core/data/records/user';
import { Badge_hotline } from '@/core/widgets/media';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { BookingTile } from '@/features/support/BookingTile';
import { SERVICE } from '@/features/support/conversations/sides';
import { clientName } from '@/features/support/teams/clientName';
import type { Inbox } from './inboxes';
import { NewConversationDialog } from './NewConversationDialog';

interface Props {
  inbox: Inbox;
  clients: Live<Person[]>;
}

/** A coach picks a client; everybody else writes to the team's coach or to the service. */
export function StartConversation({ inbox, clients }: Props) {
  if (!inbox.isCoach) return <AsUser inbox={inbox} />;
  return (
    <>
      <AsCoach inbox={inbox} clients={clients} />
      {inbox.groupId === SERVICE && <BookingTile />}
    </>
  );
}

function AsUser({ inbox }: { inbox: Inbox }) {
  const [open, setOpen] = useState(false);
  // Decides the wording of the tile alone. The dialog gets the same inbox either way, and no
  // client.
  const asksService = inbox.groupId === SERVICE;
  return (
    <>
      <ImageTile
        title={asksService ? 'Create' : 'Message'}
        subtitle={asksService ? 'Support Request' : 'Team Coach'}
        strongSubtitle
        image={Badge_hotline}
        backgroundColor="white"
        button={
          <>
            <MessageIcon fontSize="small" sx={{ marginRight: 0.5 }} />
            Message
          </>
        }
        onClick={() => setOpen(true)}
      />
      <NewConversationDialog inbox={inbox} open={open} onClose={() => setOpen(false)} />
    </>
  );
}

function AsCoach({ inbox, clients: { data: clients, status, retry } }: Props) {
  const [open, setOpen] = useState(false);
  const [chosen, setChosen] = useState('');
  // Looked up again on each render, so a client who drops out of the live list is no longer
  // chosen: the select falls back to the empty value, the button is disabled and the dialog goes
  // away.
  const client = clients.find(({ uid }) => uid === chosen);

  if (status === 'loading')
    return <Skeleton role="status" aria-label="Loading" variant="rounded" height={56} />;
  if (status === 'failed') return <LoadFailure what="The team" inline onRetry={retry} />;
  // An admin's service inbox is handed the status 'ready' although no members are queried for it,
  // so it passes the two checks above without waiting.
  if (clients.length === 0)
    return <Typography color="textSecondary">No team members in this group</Typography>;

  // The `key` gives the dialog a fresh state for another client. Without it, whatever the dialog
  // holds for one person would carry over to the next.
  return (
    <>
      <Typography component="h3" sx={{ fontWeight: 700 }}>
        Start a new conversation
      </Typography>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 2 }}>
        <TextField
          select
          label="Select Client:"
          value={client?.uid ?? ''}
          onChange={(event) => setChosen(event.target.value)}
          sx={{ flex: '1 1 220px' }}
        >
          {clients.map((each) => (
            <MenuItem key={each.uid} value={each.uid}>
              {clientName(each)}
            </MenuItem>
          ))}
        </TextField>
        <Button startIcon={<MessageIcon />} disabled={!client} onClick={() => setOpen(true)}>
          Start New Conversation
        </Button>
      </Box>
      {client && (
        <NewConversationDialog
          key={client.uid}
          inbox={inbox}
          client={client}
          open={open}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}
