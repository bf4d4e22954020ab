/** What the two dialogs show of other rooms. Each takes the inspected person from its host, and loads when it is opened. */
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';

const hosted = <Module, Name extends keyof Module>(load: () => Promise<Module>, name: Name) =>
  lazyComponent(load, name, <LoadingProgress allowRefresh />);

export const ReminderForm = hosted(() => import('@/features/goals/reminder/ReminderForm'), 'ReminderForm');
export const SessionTimeline = hosted(
  () => import('@/features/goals/sessions/SessionTimeline'),
  'SessionTimeline',
);
export const SessionResultsCard = hosted(
  () => import('@/features/results/SessionResultsCard'),
  'SessionResultsCard',
);
export const SupportChatBox = hosted(
  () => import('@/features/support/conversations/SupportChatBox'),
  'SupportChatBox',
);
export const ClientGoalsPanel = hosted(
  () => import('@/screens/coach/goals/ClientGoalsPanel'),
  'ClientGoalsPanel',
);
export const ClientProgramEditor = hosted(
  () => import('@/screens/coach/plan/ClientProgramEditor'),
  'ClientProgramEditor',
);
