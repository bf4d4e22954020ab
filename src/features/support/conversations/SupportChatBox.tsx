import Button from '@mui/material/Button';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { portionsOf } from '@/core/data/gateway/fitList';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import type { Person } from '@/core/data/records/user';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { asText } from '@/core/data/storedText';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { ConversationMessages, MessagesSkeleton } from './ConversationMessages';
import { DraftField, useMessageDraft } from './DraftField';
import { SupportConversationDialog } from './SupportConversationDialog';
import { boxKeys, writesAsCoach } from './sides';
import {
  type Conversation,
  createSupportDialogue,
  newestConversation,
  sendSupportMessage,
} from './supportConversation';
import { useTeamAtHand } from './useSupportConversation';

interface Props {
  /** Whose conversation it is: the signed-in person's, or with `isCoach` a client's. */
  user: Person;
  /** The key for a new conversation. A coach's box mends one that doesn't fit the client. */
  groupId: string;
  isCoach?: boolean;
}

/** The end of a person's newest support conversation, and a field to write into it or to begin one. */
export function SupportChatBox({ user, groupId, isCoach }: Props) {
  const place = boxKeys(useSessionUser(), user, groupId, isCoach);
  return (
    <Card component="section" sx={{ display: 'grid', flex: 'none', gap: 2, padding: 2 }}>
      {place ? (
        <OnePerson key={user.uid} user={user} groupId={place.key} keys={place.keys} />
      ) : (
        <Typography color="textSecondary">You can write only to members of your own teams.</Typography>
      )}
    </Card>
  );
}

const secondsOf = ({ createdAt }: Conversation) => createdAt?.seconds ?? 0;

function OnePerson({ user, groupId, keys }: Props & { keys: string[] }) {
  const gateway = useGateway();
  const writer = useSessionUser();
  const asCoach = writesAsCoach(writer, user.uid);
  // What the device remembers may have been archived or opened again since.
  const { data, status, retry } = useQuery(
    portionsOf(keys).map((some) => newestConversation(gateway, user.uid, some)),
    { waitsForServer: true },
  );
  const isUnknown = status === 'loading' && data.length === 0;
  const [newest] = data.toSorted((a, b) => secondsOf(b) - secondsOf(a));
  const current = newest?.dialogueEnded ? undefined : newest;
  const { subject: shown, show, dialog } = useOpened<Conversation>();
  useTeamAtHand(asCoach ? undefined : groupId);
  // A coach is refused the messages of a conversation that the server doesn't have yet.
  const [isStarting, setStarting] = useState(false);

  // A newer conversation takes over the box, and must not find words there that were meant for another side.
  const draft = useMessageDraft(`${user.uid}/${asText(newest?.coachId) || groupId}`, (text) => {
    const setting = { groupId, user };
    if (current)
      return sendSupportMessage(gateway, writer, {
        ...setting,
        conversation: current,
        text,
        inPassing: true,
      });
    setStarting(asCoach);
    return createSupportDialogue(gateway, writer, { ...setting, question: text }).finally(() =>
      setStarting(false),
    );
  });

  return (
    <>
      <Typography variant="h6" component="h3">
        Chat | {asText(newest?.title) || 'Start Conversation'}
      </Typography>
      {(isUnknown || isStarting) && <MessagesSkeleton />}
      {status === 'failed' && <LoadFailure what="The conversation" onRetry={retry} />}
      {newest && !isStarting && <ConversationMessages conversation={newest} user={user} endOnly />}
      {current && !isStarting && (
        <Button
          variant="outlined"
          color="secondary"
          onClick={() => show(current)}
          sx={{ justifySelf: 'end' }}
        >
          Show
        </Button>
      )}
      {!isUnknown && (
        <DraftField
          draft={draft}
          placeholder={asCoach ? 'Send private message or reminder to user' : 'Add your request here...'}
          waits={status !== 'ready'}
        />
      )}
      {shown && <SupportConversationDialog {...dialog} conversation={shown} user={user} groupId={groupId} />}
    </>
  );
}
