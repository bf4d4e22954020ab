/*
 * Shows the button that opens the options dialog, as a word or as an icon, depending on the tab
 * and on how many chats the user has had.
 */
import OptionsIcon from '@mui/icons-material/TuneRounded';
import Button from '@mui/material/Button';
import IconButton from '@mui/material/IconButton';
import { chatsOf } from '@/core/data/user/counters';
import { useChat, useChatState } from '../screen/ChatContext';
import { offersOptions } from './chatOptions';

/** Opens the options from the answer bar. A newcomer gets a word, since an icon would tell them nothing. */
export function OptionsButton() {
  const chat = useChat();
  const isOffered = useChatState(offersOptions);
  const isMentorTab = useChatState(({ tab }) => tab === 'Mentor');
  const isNewcomer = useChatState(({ user }) => chatsOf(user) < 2);
  // Stands below the hooks, which React needs in the same order on each render.
  if (!isOffered) return null;

  const opener = {
    'aria-haspopup': 'menu',
    onClick: () => chat.setState({ dialog: { name: 'options' } }),
    sx: { flex: 'none' },
  } as const;
  // The tab outranks the newcomer: with one chat, Mentor gives "Results" and another tab "Help".
  if (isMentorTab || isNewcomer) return <Button {...opener}>{isMentorTab ? 'Results' : 'Help'}</Button>;
  return (
    <IconButton aria-label="Chat Options" color="inherit" {...opener}>
      <OptionsIcon />
    </IconButton>
  );
}
