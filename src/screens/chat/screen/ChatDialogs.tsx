/*
 * Draws the chat's dialogs from the one `dialog` field in its state. `shownAs` turns that field
 * into `open` and `onClose` for each of them, so setting the field opens a dialog and clearing it
 * closes it.
 */
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { TutorialsDialog } from '@/features/tutorials/TutorialsDialog';
import { OptionsMenu } from '../options/OptionsMenu';
import type { ChatDialog } from '../session/Chat';
import { confirmTopic } from '../session/choices';
import { useChat, useChatState } from './ChatContext';

const TopicsGoalsDialog = lazyDialog(
  () => import('@/features/plan/topics/TopicsGoalsDialog'),
  'TopicsGoalsDialog',
);
const InspirationDialog = lazyDialog(() => import('../inspiration/InspirationDialog'), 'InspirationDialog');
const SettingsDialog = lazyDialog(() => import('../options/SettingsDialog'), 'SettingsDialog');
const FeedbackDialog = lazyDialog(() => import('../feedback/FeedbackDialog'), 'FeedbackDialog');

/** One is open at a time. */
export function ChatDialogs() {
  const chat = useChat();
  const user = useSessionUser();
  const dialog = useChatState((state) => state.dialog);
  const shownAs = (name: ChatDialog['name']) => ({
    open: dialog?.name === name,
    // This drops the whole object, so `family` and `profileFirst` do not linger for the next
    // dialog.
    onClose: () => chat.setState({ dialog: undefined }),
  });

  // The topics dialog is mounted only while it is named, so each opening starts it afresh. The
  // others stay in place and merely get `open` as false. An empty `family` counts as unset and
  // becomes "chat".
  return (
    <>
      {dialog?.name === 'topics' && (
        <TopicsGoalsDialog
          user={user}
          {...shownAs('topics')}
          profileFirst={dialog.profileFirst}
          onSubmit={(_, module) => confirmTopic(chat, module)}
        />
      )}
      <TutorialsDialog {...shownAs('tutorials')} badgeFamily={dialog?.family || 'chat'} />
      <OptionsMenu {...shownAs('options')} />
      <InspirationDialog {...shownAs('inspiration')} />
      <SettingsDialog {...shownAs('settings')} />
      <FeedbackDialog {...shownAs('feedback')} />
    </>
  );
}
