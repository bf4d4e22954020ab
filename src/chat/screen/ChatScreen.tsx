/*
 * Builds the full-window frame of the chat and shares one chat object with everything inside
 * through ChatContext. The outer box is fixed to the window; in its flex column ChatPage takes the
 * remaining height and scrolls within itself. The dialogs stand outside the frame but inside the
 * context, since they read the chat's state.
 */
import Box from '@mui/material/Box';
import Paper from '@mui/material/Paper';
import { useTheme } from '@mui/material/styles';
import { useEffect } from 'react';
import { isBrowser } from '@/core/platform/flavour';
import { setNavigationBar, setStatusBar } from '@/core/platform/statusBar';
import { AnswerArea } from '../answer/AnswerArea';
import { CoachPanel } from '../views/CoachPanel';
import { ChatContext } from './ChatContext';
import { ChatDialogs } from './ChatDialogs';
import { ChatHeader } from './ChatHeader';
import { ChatPage } from './ChatPage';
import { useChatVisit } from './useChatVisit';

const column = { display: 'flex', flexDirection: 'column', width: '100%', maxWidth: 820 };
const likeAnApp = { userSelect: 'none', '& *': { scrollbarWidth: 'none' } };

/** The morning and evening chat: a header, the conversation, and the answer field that never scrolls away. */
export function ChatScreen() {
  const chat = useChatVisit();
  const barColor = useTheme().palette.backTertiary;

  // Placed above the early return, since hooks must run in the same order on every render; the
  // bars are therefore coloured even while there is no chat.
  useEffect(() => {
    setStatusBar(barColor, 'light');
    setNavigationBar(barColor);
  }, [barColor]);

  if (!chat) return null;
  return (
    <ChatContext value={chat}>
      <Box
        sx={[
          { position: 'fixed', inset: 0, display: 'flex', justifyContent: 'center' },
          !isBrowser() && likeAnApp,
        ]}
      >
        <Paper component="main" square sx={{ ...column, borderRadius: 0 }}>
          <ChatHeader />
          <ChatPage>
            <CoachPanel />
          </ChatPage>
          <AnswerArea />
        </Paper>
      </Box>
      <ChatDialogs />
    </ChatContext>
  );
}
