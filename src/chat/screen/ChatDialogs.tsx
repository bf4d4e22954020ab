/*
 * Shows at most one dialog, named by `dialog` in the chat's state: setting that opens it, and
 * clearing it takes the dialog out of the page.
 */
import { TutorialsDialog } from '@/accounts/tutorials/TutorialsDialog';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { chooseTopic } from '../session/choices';
import { useChat, useChatState } from './ChatContext';

const TopicsGoalsDialog = lazyComponent(() => import('@/home/topics/TopicsGoalsDialog'), 'TopicsGoalsDialog');

export function ChatDialogs() {
  const chat = useChat();
  const dialog = useChatState((state) => state.dialog);
  const close = () => chat.setState({ dialog: undefined });

  switch (dialog?.name) {
    case 'topics':
      return <TopicsGoalsDialog open onClose={close} onSubmit={(_, module) => chooseTopic(chat, module)} />;
    case 'tutorials':
      // Without a family in the state, the tutorials open for 'chat'.
      return <TutorialsDialog open badgeFamily={dialog.family || 'chat'} onClose={close} />;
    default:
      return null;
  }
}
