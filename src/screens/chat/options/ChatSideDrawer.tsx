/*
 * Shows one or two round buttons which open a dialog by naming it in the chat state. The settings
 * button is there from the start, the options button joins once options are offered and the chat
 * is long enough.
 */
import SettingsIcon from '@mui/icons-material/SettingsRounded';
import OptionsIcon from '@mui/icons-material/TuneRounded';
import Fab from '@mui/material/Fab';
import { SupportBrandDrawer } from '@/features/support/brand/SupportBrandDrawer';
import { useChat, useChatState } from '../screen/ChatContext';
import { offersOptions } from './chatOptions';

/**
 * Three messages still hide the options button, the fourth brings it.
 */
const FEWEST_MESSAGES = 4;

/** The round buttons beside the chat on a wide screen. */
export function ChatSideDrawer() {
  const chat = useChat();
  const hasOptions = useChatState(
    (state) => offersOptions(state) && state.messages.length >= FEWEST_MESSAGES,
  );
  const show = (name: 'settings' | 'options') => () => chat.setState({ dialog: { name } });

  return (
    <SupportBrandDrawer brandNeedsLogo>
      <Fab size="medium" aria-label="Chat Settings" onClick={show('settings')}>
        <SettingsIcon />
      </Fab>
      {hasOptions && (
        <Fab size="medium" aria-label="Options" onClick={show('options')}>
          <OptionsIcon />
        </Fab>
      )}
    </SupportBrandDrawer>
  );
}
