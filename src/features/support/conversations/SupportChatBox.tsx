import Button from '@mui/material/Button';
import Card from '@mui/material/Card';
import Skeleton from '@mui/material/Skeleton';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useSave } from '@/core/data/useSave';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { MessageColumn } from '@/features/conversation/messages/MessageColumn';
import type { ShownMessage } from '@/features/conversation/messages/ShownMessage';
import { StaticBubble } from '@/features/conversation/messages/StaticBubble';
import { StaticMessages } from '@/features/conversation/messages/StaticMessages';
import { MessageField } from '@/features/conversation/voice/MessageField';
import { sendSupportMessage } from './supportConversation';
import { useSupportConversation } from './useSupportConversation';

const isFarewell = ({ utteranceClass }: ShownMessage) => utteranceClass?.includes('utter_goodbye');

/** The end of the person's newest support conversation, and a field to write into it or to begin one with `groupId`. */
export function SupportChatBox({ groupId }: { groupId: string }) {
  const gateway = useGateway();
  const user = useSessionUser();
  const { conversation, messages, status, retry } = useSupportConversation(groupId);
  const [text, setText] = useState('');
  const [showsAll, setShowsAll] = useState(false);
  const { state, save } = useSave();
  const title = conversation?.title ?? 'Start Conversation';

  async function send() {
    if (await save(() => sendSupportMessage(gateway, user, { text, groupId, conversation }))) {
      setText((typed) => (typed === text ? '' : typed));
    }
  }

  const field = (
    <div style={{ width: '100%' }}>
      <MessageField
        placeholder="Add your request here..."
        value={text}
        onChange={setText}
        onSend={send}
        invitingLength={11}
      />
      <SaveStatus state={state} />
    </div>
  );

  return (
    <Card component="section" sx={{ display: 'grid', flex: 'none', gap: 2, padding: 2 }}>
      <Typography variant="h6" component="h3">
        Chat | {title}
      </Typography>
      {status === 'loading' && <Skeleton role="status" aria-label="Loading" variant="rounded" height={48} />}
      {status === 'failed' && <LoadFailure what="The conversation" onRetry={retry} />}
      {messages.length > 0 && (
        <StaticMessages messages={messages.filter((each) => !isFarewell(each)).slice(-2)} />
      )}
      {conversation && !conversation.dialogueEnded && (
        <Button
          variant="outlined"
          color="secondary"
          onClick={() => setShowsAll(true)}
          sx={{ justifySelf: 'end' }}
        >
          Show
        </Button>
      )}
      {field}
      <SideDialog open={showsAll} onClose={() => setShowsAll(false)} title={title} actions={field}>
        <MessageColumn>
          {messages.map((message) => (
            <StaticBubble key={message.uid} message={message} showDetail />
          ))}
        </MessageColumn>
      </SideDialog>
    </Card>
  );
}
