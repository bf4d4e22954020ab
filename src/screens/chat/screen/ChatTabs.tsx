import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import type { Tab } from '../session/Chat';
import { awaitsFirstAnswer } from '../session/chatView';
import { selectTab } from '../session/choices';
import { useChat, useChatState } from './ChatContext';
import { TabIcon } from './TabIcon';

const look = {
  gap: 0.75,
  height: 44,
  paddingInline: { xs: 1.25, sm: 1.75 },
  borderRadius: '12px 12px 0 0',
  font: 'inherit',
  fontWeight: 700,
};
const selectedLook = { backgroundColor: 'backPaper', color: 'accentText' };
// Two tabs with their icons would push the experience points off a phone.
const crowded = { '@media (max-width: 420px)': { '& > *': { display: 'none' } } };

/** The mentor's tab shows only while the mentor speaks: a question leads there, not a tap. */
export function ChatTabs() {
  const chat = useChat();
  const selected = useChatState((state) => state.tab);
  const isBegun = useChatState((state) => Boolean(state.dialogue?.phase) && !awaitsFirstAnswer(state));
  const tabs: Tab[] = selected === 'Mentor' && isBegun ? ['Coach', 'Mentor'] : ['Coach'];

  return (
    <Box role="tablist" aria-label="Who you talk to" sx={{ display: 'flex', alignSelf: 'end' }}>
      {tabs.map((tab) => (
        <ButtonBase
          key={tab}
          role="tab"
          aria-selected={tab === selected}
          onClick={() => selectTab(chat, tab)}
          sx={[look, tab === selected && selectedLook, tabs.length > 1 && crowded]}
        >
          <TabIcon tab={tab} />
          {tab}
        </ButtonBase>
      ))}
    </Box>
  );
}
