/*
 * Lists the newest dialogues with an open task from a live query, and opens the inspector on the
 * row that is clicked.
 */
import { useMemo } from 'react';
import { where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { type Column, column } from '@/screens/admin/frames/list/columns';
import { StaffPage } from '@/screens/admin/frames/list/StaffPage';
import { useInspector } from '../inspector/useInspector';
import { type Dialogue, readDialogue } from '../readRecords';
import { DATE_AND_USER } from './columns';
import { newestDialogues } from './newestDialogues';
import { WordsTable } from './WordsTable';

/**
 * The condition on `openTask` applies before this limit, so these are the 30 newest open tasks,
 * not the open ones among the 30 newest dialogues. An older task comes into the list once enough
 * newer ones are closed.
 */
const NEWEST = 30;

const COLUMNS: Column<Dialogue>[] = [
  ...DATE_AND_USER,
  column('Help', 280, (task) => task.askHelp),
  column('Reflection Module', 240, (task) => task.askReflectionTopic),
  column('Feedback', 280, (task) => task.askFeedback),
];

/** Who has asked for something. A task is closed by "Task Open!" in the inspector. */
export function OpenTasksPage() {
  const tasks = useQuery(newestDialogues(useGateway(), NEWEST, where('openTask', '==', true)));
  // Keeps the same rows array while the query's data is unchanged, for instance when the inspector
  // opens. Status and retry are passed on beside it.
  const data = useMemo(() => tasks.data.map(readDialogue), [tasks.data]);
  const { inspect, inspector } = useInspector();

  return (
    <StaffPage title="Open Tasks">
      <WordsTable
        name="The tasks"
        rows={{ ...tasks, data }}
        columns={COLUMNS}
        emptyText="No task is open."
        onOpen={inspect}
      />
      {inspector}
    </StaffPage>
  );
}
