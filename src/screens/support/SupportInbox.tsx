/*
 * Draws one tab of the support page: the active and archived conversations of an inbox, the means
 * to begin another, and the dialog of the one being read. Its live sources are the conversations
 * and, for a team's coach, the members, whose records also become the clients to choose from. One
 * status stands for both, and rows appear once it is 'ready'. A click on a row hands its
 * conversation to `useOpened`, from which the dialog is drawn.
 */
import Button from '@mui/material/Button';
import Card from '@mui/material/Card';
import Divider from '@mui/material/Divider';
import List from '@mui/material/List';
import Typography from '@mui/material/Typography';
import { query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { readPerson } from '@/core/data/user/readPerson';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { SupportConversationDialog } from '@/features/support/conversations/SupportConversationDialog';
import { SERVICE } from '@/features/support/conversations/sides';
import type { Conversation } from '@/features/support/conversations/supportConversation';
import { ConversationRow, isArchived } from './ConversationRow';
import { clientsAmong, type Inbox, LATEST } from './inboxes';
import { StartConversation } from './StartConversation';
import { useConversations } from './useConversations';
import { useUnreadConversations } from './useUnreadConversations';

/**
 * The two special keys are tested before `isCoach`, which has no say in their heading: an admin's
 * "default" inbox is called 'Service Call' too.
 */
function headingOf({ groupId, isCoach }: Inbox) {
  if (groupId === LATEST) return 'Latest';
  if (groupId === SERVICE) return 'Service Call';
  return isCoach ? 'My clients' : 'My coach';
}

/** The conversations of one key, active and archived, and the way to begin another. */
export function SupportInbox({ inbox }: { inbox: Inbox }) {
  const { groupId, isCoach } = inbox;
  const gateway = useGateway();
  const user = useSessionUser();
  const { subject: shown, show, dialog } = useOpened<Conversation>();

  // Only a team's code can be matched against the `groups` of people. A coach's '#A' leads to a
  // query; "Latest", "default" and a member's own '#A' pass undefined instead.
  const hasClients = isCoach && groupId !== LATEST && groupId !== SERVICE;
  const members = useQuery(
    hasClients ? query(gateway.users(), where('groups', 'array-contains', groupId)) : undefined,
  );
  const clients = clientsAmong(
    members.data.map((member) => readPerson(member.id, member)),
    user,
  );
  const listed = useConversations(inbox);
  // As long as this is undefined, the hook names no conversations. Handing over a list that is
  // still loading would make it fetch ones that are about to arrive anyway. Both phases are
  // passed, so that no conversation gets a second row.
  const unread = useUnreadConversations(
    groupId === LATEST && listed.status === 'ready' ? [...listed.open, ...listed.archived] : undefined,
  );
  const clientOf = ({ userId }: Conversation) => clients.find(({ uid }) => uid === userId);

  // The members' records tell whose name is to be masked. Those of others are read one by one.
  const { status, retry } = hasClients && members.status !== 'ready' ? members : listed;
  // While either source is outstanding, both lists stay empty. If the members fail and the
  // conversations are ready, the status is 'failed' and the retry is that of the members.
  const isReady = status === 'ready';
  // Unread conversations from beyond the page are appended, not sorted in by date, and
  // `isArchived` decides which of the two lists takes them.
  const active = isReady ? [...listed.open, ...unread.filter((each) => !isArchived(each))] : [];
  const archived = isReady ? [...listed.archived, ...unread.filter(isArchived)] : [];

  const list = (title: string, rows: Conversation[]) => (
    <div>
      <Typography component="h3" sx={{ fontWeight: 700 }}>
        {title}
      </Typography>
      <List aria-label={title} disablePadding>
        {rows.map((conversation) => (
          <ConversationRow
            key={conversation.id}
            conversation={conversation}
            client={clientOf(conversation)}
            onOpen={() => show(conversation)}
          />
        ))}
      </List>
    </div>
  );

  // The note about no new messages looks at the active list alone, so it can stand above a filled
  // archive. `StartConversation` is drawn whatever the status of the lists, since it shows the
  // loading and failure of the members itself; where none are queried, 'ready' is set so that it
  // waits for nothing.
  return (
    <Card sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 2, padding: 2.5 }}>
      <div>
        <Typography color="textSecondary">Conversations with:</Typography>
        <Typography variant="h5" component="h2">
          {headingOf(inbox)}
        </Typography>
      </div>
      {status === 'loading' && <LoadingProgress type="LinearProgress" loadingText="loading conversations" />}
      {status === 'failed' && <LoadFailure what="The conversations" onRetry={retry} />}
      {active.length > 0 && list('Active Conversations', active)}
      {isReady && listed.showMore && (
        <Button variant="outlined" color="secondary" onClick={listed.showMore} sx={{ justifySelf: 'center' }}>
          Show more
        </Button>
      )}
      {isReady && active.length === 0 && (
        <Typography color="textSecondary">No new messages in your inbox</Typography>
      )}
      {groupId !== LATEST && (
        <>
          <Divider />
          <StartConversation
            inbox={inbox}
            clients={{ ...members, data: clients, status: hasClients ? members.status : 'ready' }}
          />
        </>
      )}
      {archived.length > 0 && (
        <>
          <Divider />
          {list('Conversation Archive', archived)}
        </>
      )}
      {shown && (
        <SupportConversationDialog
          {...dialog}
          conversation={shown}
          user={clientOf(shown)}
          groupId={groupId}
          readOnly={isArchived(shown)}
          offersArchive={isCoach}
        />
      )}
    </Card>
  );
}
