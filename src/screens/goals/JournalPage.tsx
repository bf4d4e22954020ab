/*
 * Shows a person's goals, chat diary and victories as three tabs. The lists of goals and the
 * progress bar in the corner share one piece of state: a list reports a moment, the page keeps it,
 * and the bar gets it and has it cleared when done.
 */
import { useState } from 'react';
import { useScreenView } from '@/core/platform/useScreenView';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { type Pane, TabbedScreen } from '@/features/frames/TabbedScreen';
import { LazyChatDiary } from '@/features/goals/diary/LazyChatDiary';
import { GoalsList } from '@/features/goals/list/GoalsList';
import { type Moment, XPProgressBar } from '@/features/xp/XPProgressBar';

const OPEN_GOALS_SHOWN = 9;

/** "Goals": what a person is working on, has said, and has accomplished. */
export function JournalPage() {
  useScreenView('PageJournal');
  const [tab, setTab] = useState('Goals');
  const [moment, setMoment] = useState<Moment>();
  // Common to the two lists of open goals, so the limit and the handler for moments stay the same
  // on both tabs.
  const open = { visualLimit: OPEN_GOALS_SHOWN, showEmptyMessage: true, onMoment: setMoment };

  // The last tab stacks two lists: the victories, then open goals without the blocks for new, done
  // and failed ones.
  const panes: Pane[] = [
    {
      value: 'Goals',
      content: <GoalsList {...open} filterMode groupItems showTips hiddenBlocks={['done']} />,
    },
    { value: 'Diary', label: 'Chat Diary', content: <LazyChatDiary monthlyView /> },
    {
      value: 'Victories',
      content: (
        <>
          <GoalsList of="victories" historyLimit={12} hideReminder onMoment={setMoment} />
          <GoalsList {...open} historyLimit={12} hideOffTrack hiddenBlocks={['new', 'done', 'failed']} />
        </>
      ),
    },
  ];

  return (
    <TabbedScreen
      Icon={PAGE_ICONS.Goals}
      title="Goals"
      side={{ title: 'My Goals', hint: 'What you have resolved' }}
      help="followup"
      tabsLabel="Goals and journal"
      panes={panes}
      value={tab}
      onChange={setTab}
      phoneCorner={
        <XPProgressBar moment={moment} animateMoments={false} onMomentDone={() => setMoment(undefined)} />
      }
    />
  );
}
