/*
 * Lists votes and comments on chats under five tabs. Three one-time reads serve all the tabs:
 * FEEDBACK_TABS names the source of each tab and picks its rows from it, and WordsTable shows the
 * chosen list along with its loading or failed state.
 */
import { useState } from 'react';
import { orderBy, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useRowsOnce } from '@/core/data/live/useQueryOnce';
import { type Column, column } from '@/screens/admin/frames/list/columns';
import { StaffPage } from '@/screens/admin/frames/list/StaffPage';
import { StaffTabs } from '@/screens/admin/frames/list/StaffTabs';
import { useInspector } from '../inspector/useInspector';
import { type Dialogue, readDialogue } from '../readRecords';
import { DATE_AND_USER } from './columns';
import { FEEDBACK_TABS } from './feedbackTabs';
import { newestDialogues } from './newestDialogues';
import { WordsTable } from './WordsTable';

/**
 * The Feedback column needs no case for each tab, since a tab's `pick` has already put the text to
 * show into `feedback`.
 */
const COLUMNS: Column<Dialogue>[] = [
  ...DATE_AND_USER,
  column('Feedback', 560, (dialogue) => dialogue.feedback),
  column('Conversation Vote', 165, (dialogue) => dialogue.vote),
];

/** Stands for the count of a tab that has none to tell. */
const NO_COUNT = { loading: '…', failed: '?', ready: undefined };

/** What people think of their chats, as it stood when the page was opened. */
export function FeedbacksPage() {
  const gateway = useGateway();
  const hasVote = where('vote', 'in', ['up', 'down']);
  // The limit of 100 covers up and down votes together, so "Positive" and "Negative" share those
  // 100 rows. The commented read has no limit and arrives ordered by text, which is why the
  // picking of votes sorts by date again.
  const sources = {
    voted: useRowsOnce(newestDialogues(gateway, 100, hasVote)),
    newest: useRowsOnce(newestDialogues(gateway, 300)),
    // The database orders by the field of an inequality first.
    commented: useRowsOnce(
      query(
        gateway.dialogues(),
        hasVote,
        where('feedback', '>', ''),
        orderBy('feedback', 'desc'),
        orderBy('createdAt', 'desc'),
      ),
    ),
  };
  // Each list keeps the status and retry of its source, so one tab can be ready while another
  // still loads or has failed.
  const lists = new Map(
    Object.entries(FEEDBACK_TABS).map(([name, { source, pick }]) => [
      name,
      { ...sources[source], data: pick(sources[source].data.map(readDialogue)) },
    ]),
  );

  // Must be a key of FEEDBACK_TABS, or no table is drawn until a tab is chosen.
  const [tab, setTab] = useState('Comment');
  const shown = lists.get(tab);
  const { inspect, inspector } = useInspector();

  return (
    <StaffPage title="User Feedbacks">
      <StaffTabs
        groups={new Map([...lists].map(([name, { data }]) => [name, data]))}
        shown={tab}
        onShow={setTab}
        figure={(name) => NO_COUNT[lists.get(name)?.status ?? 'ready']}
      />
      {shown && (
        <WordsTable
          name="The feedback"
          tab={tab}
          rows={shown}
          columns={COLUMNS}
          emptyText="There is no such feedback yet."
          onOpen={inspect}
        />
      )}
      {inspector}
    </StaffPage>
  );
}
