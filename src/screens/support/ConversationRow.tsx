/*
 * Draws one conversation as a row with its date, the other party, the title and an icon with an
 * unread mark. The whole row is opened by one covering button, whose spoken label repeats what the
 * row shows. Whose name appears depends on whether the session user owns the conversation.
 */
import OpenIcon from '@mui/icons-material/ForumRounded';
import ArchivedIcon from '@mui/icons-material/Inventory2Outlined';
import Badge from '@mui/material/Badge';
import Box from '@mui/material/Box';
import ListItem from '@mui/material/ListItem';
import Typography from '@mui/material/Typography';
import type { Person } from '@/core/data/records/user';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { asText } from '@/core/data/storedText';
import { formatDateTime } from '@/core/platform/dates';
import { CoveringButton } from '@/core/widgets/tiles/CoveringButton';
import { SERVICE } from '@/features/support/conversations/sides';
import type { Conversation } from '@/features/support/conversations/supportConversation';
import { useStoredName } from '@/features/support/conversations/useStoredName';
import { spokenName, unreadOf } from '@/features/support/unread';

/**
 * Goes by the phase 'session_ended' alone, whereas the icon in the row goes by 'created'.
 */
export const isArchived = ({ phase }: Conversation) => phase === 'session_ended';

/**
 * The negative margin lets the hover ground reach past the text, and the equal left padding puts
 * the text back in line. The automatic width lets the margins widen the row.
 */
const ROW = {
  gap: 2,
  width: 'auto',
  mx: -1,
  pl: 1,
  borderRadius: 3,
  '@media (hover: hover)': { '&:hover': { backgroundColor: 'action.hover' } },
};

interface Props {
  conversation: Conversation;
  /** Whose it is, if a member of the team. */
  client?: Person;
  onOpen(): void;
}

export function ConversationRow({ conversation, client, onOpen }: Props) {
  const user = useSessionUser();
  const { id, userId, coachId, username, phase, createdAt } = conversation;
  const title = asText(conversation.title);
  // Capped at one, so the badge marks that something is unread, not how much: three unread entries
  // give 1. At 0 the badge stays hidden.
  const unread = Math.min(unreadOf(user, { dialogueId: id }).length, 1);
  // Used for the person's own conversations: a fixed label for the service, otherwise the coachId
  // as stored.
  const ownPartner = coachId === SERVICE ? 'Support Request' : coachId;
  // A hook, so it runs for every row, even where the name is not used.
  const nameOf = useStoredName(userId, client);
  const partner = userId === user.uid ? ownPartner : nameOf(username);

  // The badge is hidden from screen readers because the button's label already covers the unread
  // state. It ignores the pointer so that clicks on it are not kept from the button.
  return (
    <ListItem sx={ROW}>
      <Box sx={{ flex: 1, minWidth: 0 }}>
        <Typography variant="body2" color="textSecondary">
          {formatDateTime(createdAt, true)} · <b>{partner}</b>
        </Typography>
        <Typography sx={{ fontWeight: 700 }}>{title}</Typography>
      </Box>
      <Badge color="error" badgeContent={unread} aria-hidden sx={{ pointerEvents: 'none' }}>
        {phase === 'created' ? (
          <OpenIcon sx={{ color: 'accentText' }} />
        ) : (
          <ArchivedIcon sx={{ color: 'mutedText' }} />
        )}
      </Badge>
      <CoveringButton aria-label={spokenName({ label: `${title}, ${partner}`, unread })} onClick={onOpen} />
    </ListItem>
  );
}
