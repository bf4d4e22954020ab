/*
 * Shows the menu of chat options and carries out the one chosen. chatOptions decides from user,
 * dialogue and tab which options appear and in what order, while useActions supplies icon, colour
 * and deed for each. A choice runs through choose, which closes the menu before it acts. Some
 * deeds work on the conversation itself, others put the name of a further dialog into the chat
 * state.
 */
import WriteIcon from '@mui/icons-material/AutoFixHighRounded';
import ResultsIcon from '@mui/icons-material/FlagRounded';
import TutorialIcon from '@mui/icons-material/HelpOutlineOutlined';
import InsightsIcon from '@mui/icons-material/InsightsRounded';
import SettingsIcon from '@mui/icons-material/SettingsRounded';
import SkipIcon from '@mui/icons-material/SkipNextRounded';
import Button from '@mui/material/Button';
import Dialog from '@mui/material/Dialog';
import MenuItem from '@mui/material/MenuItem';
import MenuList from '@mui/material/MenuList';
import { alpha, type Theme } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useCloseOnBack } from '@/core/platform/back/useCloseOnBack';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { useOpenInspiration } from '../inspiration/useOpenInspiration';
import { useChat, useChatState } from '../screen/ChatContext';
import { ROOM_FOR_SIDE_BUTTONS, WIDEST_COLUMN } from '../screen/chatColumn';
import { TabIcon } from '../screen/TabIcon';
import type { ChatDialog } from '../session/Chat';
import { selectTab } from '../session/choices';
import { showResults } from '../session/leaving';
import { searchTips } from '../tips/searchTips';
import { sendAnswerInTab, skipQuestion } from '../turns/answers';
import { type ChatOption, chatOptions } from './chatOptions';

const backdrop = ({ palette }: Theme) => ({ backgroundColor: alpha(palette.themeDarkBlue, 0.95) });
/** At the lower right of the chat's column, above the button that opened it. */
const corner = (roomBeside: number) => ({
  alignSelf: 'end',
  alignItems: 'end',
  gap: 1.5,
  margin: `0 calc(12px + max(${roomBeside}px, 50% - ${WIDEST_COLUMN / 2}px)) calc(16px + env(safe-area-inset-bottom)) auto`,
  padding: 0.5,
  background: 'none',
  boxShadow: 'none',
  color: 'common.white',
});
/**
 * Shared by the entries, whose own text colour is added after this spread. Hover and keyboard
 * focus look alike, so the entry that autoFocus picks stands out too.
 */
const item = {
  justifyContent: 'space-between',
  gap: 2,
  minHeight: { xs: 48, sm: 48 },
  marginTop: 1,
  paddingInline: 2.5,
  borderRadius: '24px',
  backgroundColor: 'backPaper',
  fontSize: 16,
  fontWeight: 700,
  '&:hover, &.Mui-focusVisible': { backgroundColor: 'themeGold', color: 'black' },
};

export function OptionsMenu({ open, onClose }: { open: boolean; onClose(): void }) {
  const user = useChatState((state) => state.user);
  const dialogue = useChatState((state) => state.dialogue);
  const tab = useChatState((state) => state.tab);
  const actions = useActions();
  // The least distance kept free at the right, besides the 12px. As soon as half the width minus
  // half the column is more, max() takes that instead, and the menu stays at the edge of the
  // column. On mobile the least distance is 0.
  const roomBeside = useIsMobile() ? 0 : ROOM_FOR_SIDE_BUTTONS;
  useCloseOnBack(open, onClose);

  function choose(option: ChatOption) {
    // A click that still arrives once the menu is closed must not act, or one option could run
    // twice.
    if (!open) return;
    // Closing has to come first. Deeds such as "Open Settings" set the dialog in the chat state,
    // and a close after them could take away the dialog they have just opened.
    onClose();
    actions[option].act();
  }

  // The options are drawn in reverse, so the first one of chatOptions ends up lowest, next to the
  // button below the list. That button goes through choose on the Mentor tab, and elsewhere merely
  // closes the menu.
  return (
    <Dialog
      open={open}
      onClose={() => onClose()}
      transitionDuration={{ enter: 200, exit: 0 }}
      slotProps={{
        backdrop: { sx: backdrop },
        paper: { 'aria-label': 'Chat Options', sx: corner(roomBeside) },
      }}
    >
      <MenuList aria-label="Chat Options" autoFocus disablePadding sx={{ outline: 'none !important' }}>
        {chatOptions({ user, dialogue, tab })
          .toReversed()
          .map((option) => (
            <MenuItem
              key={option}
              onClick={() => choose(option)}
              sx={{ ...item, color: actions[option].color ?? 'paperText' }}
            >
              {option}
              {actions[option].icon}
            </MenuItem>
          ))}
      </MenuList>
      <Button
        variant="outlined"
        color="inherit"
        onClick={() => (tab === 'Mentor' ? choose('Open Settings') : onClose())}
        sx={{ border: 1 }}
      >
        {tab === 'Mentor' ? 'Settings' : 'Continue Chat'}
      </Button>
    </Dialog>
  );
}

/**
 * The Record makes the compiler demand an entry for each ChatOption, so a new option can't be
 * offered without a deed. The order of entries has no effect on the menu.
 */
function useActions(): Record<ChatOption, { icon: ReactNode; color?: string; act(): unknown }> {
  const chat = useChat();
  // Makes the icon of "Build Response" pulse while the chat state says that the person hesitates.
  const isHesitating = useChatState((state) => state.hesitating);
  const { leadershipQualities } = useCatalogue();
  const openInspiration = useOpenInspiration();
  const show = (name: ChatDialog['name']) => () => chat.setState({ dialog: { name } });

  return {
    'Skip Question': { icon: <SkipIcon />, act: () => skipQuestion(chat) },
    'Build Response': {
      icon: <WriteIcon sx={(theme) => (isHesitating ? theme.styles.pulse : {})} />,
      act: openInspiration,
    },
    'Next Question': {
      icon: <TabIcon tab="Coach" />,
      color: 'successText',
      act: () => sendAnswerInTab(chat, 'Coach', 'Next!'),
    },
    'Mentoring & Tips': {
      icon: <TabIcon tab="Mentor" />,
      color: 'successText',
      // Both are started at once: the search for tips doesn't wait until the change of tab has
      // finished.
      act: () => Promise.all([selectTab(chat, 'Mentor'), searchTips(chat, leadershipQualities)]),
    },
    'Show Results': { icon: <ResultsIcon />, color: 'errorText', act: () => showResults(chat) },
    'Open Settings': { icon: <SettingsIcon />, act: show('settings') },
    'Show Insights': { icon: <InsightsIcon />, color: 'mutedText', act: show('feedback') },
    'Open Tutorial': { icon: <TutorialIcon />, color: 'successText', act: show('tutorials') },
  };
}
