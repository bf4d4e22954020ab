/*
 * Opens the chat that is due and shares it through `ChatContext`, from which the header, the page
 * and the dialogs read their state. The column fills the window: `ChatPage` takes the height that
 * is left and scrolls, while the parts above and below it stay put.
 */
import Box from '@mui/material/Box';
import Paper from '@mui/material/Paper';
import { useTheme } from '@mui/material/styles';
import { useEffect } from 'react';
import { isBrowser } from '@/core/platform/flavour';
import { setNavigationBar, setStatusBar } from '@/core/platform/phone/statusBar';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { AnswerArea } from '../answer/AnswerArea';
import { HelpBar } from '../answer/HelpBar';
import { ChatSideDrawer } from '../options/ChatSideDrawer';
import { CoachPanel } from '../views/CoachPanel';
import { ChatContext } from './ChatContext';
import { ChatDialogs } from './ChatDialogs';
import { ChatHeader } from './ChatHeader';
import { ChatPage } from './ChatPage';
import { besideSideButtons, WIDEST_COLUMN } from './chatColumn';
import { useChatVisit } from './useChatVisit';

const column = { display: 'flex', flexDirection: 'column', width: '100%', maxWidth: WIDEST_COLUMN };
/**
 * Applied outside a browser only. The scrollbars are hidden, but scrolling still works.
 */
const likeAnApp = { userSelect: 'none', '& *': { scrollbarWidth: 'none' } };

/** The morning and evening chat: a header, the conversation, and the answer field that never scrolls away. */
export function ChatScreen() {
  const chat = useChatVisit();
  // Off mobile, the side drawer appears and the column makes room for it. A window 600 pixels wide
  // gets 90 on the right and 600 - 590 = 10 on the left, which leaves 500.
  const isMobile = useIsMobile();
  const { backTertiary: barColor, darkMode } = useTheme().palette;

  useEffect(() => {
    setStatusBar(barColor);
    setNavigationBar(barColor);
  }, [barColor]);

  // `useChatVisit` opens the chat in an effect, so the first render has none. This must come after
  // all hooks, and before the children, since `useChat` throws without a chat.
  if (!chat) return null;
  return (
    <ChatContext value={chat}>
      <Box
        // In dark mode the backdrop has the column's own colour.
        className={darkMode ? undefined : 'on-backdrop'}
        sx={[
          { position: 'fixed', inset: 0, display: 'flex', justifyContent: 'center' },
          !isBrowser() && likeAnApp,
          !isMobile && besideSideButtons,
        ]}
      >
        <Paper component="main" square elevation={16} sx={{ ...column, borderRadius: 0 }}>
          <ChatHeader />
          <ChatPage>
            <CoachPanel />
          </ChatPage>
          <HelpBar />
          <AnswerArea />
        </Paper>
      </Box>
      {!isMobile && <ChatSideDrawer />}
      <ChatDialogs />
    </ChatContext>
  );
}
