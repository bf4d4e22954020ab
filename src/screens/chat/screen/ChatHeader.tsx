/*
 * Draws the bar above the conversation, with the way out, the tabs and the settings. Once the
 * dialogue has ended, the tabs go and a full progress line appears below. The leave button takes
 * both its icon and its action from the one result of `wayOut`, so the two cannot disagree.
 */
import LeaveIcon from '@mui/icons-material/ArrowBackRounded';
import CloseIcon from '@mui/icons-material/CloseRounded';
import EndEarlyIcon from '@mui/icons-material/StopCircleOutlined';
import AppBar from '@mui/material/AppBar';
import Box from '@mui/material/Box';
import IconButton from '@mui/material/IconButton';
import LinearProgress from '@mui/material/LinearProgress';
import type { Theme } from '@mui/material/styles';
import Tooltip from '@mui/material/Tooltip';
import { useNavigate } from 'react-router';
import { ROUTES } from '@/core/routes';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { SettingsButtons } from '../options/SettingsButtons';
import { hasEnded, wayOut } from '../session/chatView';
import { endEarly, leaveChat } from '../session/leaving';
import { useChat, useChatState } from './ChatContext';
import { ChatTabs } from './ChatTabs';

/**
 * The keys are the results of `wayOut`; another result there needs its icon here.
 */
const ICONS = { close: CloseIcon, endEarly: EndEarlyIcon, leave: LeaveIcon };

const bar = ({ palette }: Theme) => ({
  paddingTop: 'env(safe-area-inset-top)',
  borderRadius: 0,
  // In the dark, bar and chat have one colour.
  boxShadow: palette.darkMode ? `0 1px 0 ${palette.hairline}` : 'none',
  zIndex: 1,
});

export function ChatHeader() {
  const isEnded = useChatState(({ dialogue }) => hasEnded(dialogue));

  return (
    <AppBar position="static" sx={bar}>
      <Box sx={{ display: 'flex', alignItems: 'center', gap: { sm: 1 }, height: 52, paddingInline: 1 }}>
        <LeaveButton />
        {!isEnded && <ChatTabs />}
        <SettingsButtons />
      </Box>
      {isEnded && (
        <LinearProgress
          aria-label="Chat finished"
          variant="determinate"
          value={100}
          color="secondary"
          sx={{ height: 6, borderRadius: 0 }}
        />
      )}
    </AppBar>
  );
}

function LeaveButton() {
  const chat = useChat();
  const navigate = useNavigate();
  // The selector gives a plain string, so new messages do not draw the button again unless the way
  // out changes.
  const way = useChatState(wayOut);
  const Icon = ICONS[way];

  function leave() {
    // This returns before the navigation below. Once the dialogue is in an end phase, `wayOut`
    // gives "leave", and the next tap goes home.
    if (way === 'endEarly') return endEarly(chat);
    // Both "close" and "leave" arrive here: they differ in their icon, not in what they do.
    leaveChat(chat);
    navigate(ROUTES.HOME);
  }

  return (
    <Tooltip title="Leave the chat">
      <IconButton color="inherit" onClick={oncePerTap(leave)}>
        <Icon />
      </IconButton>
    </Tooltip>
  );
}
