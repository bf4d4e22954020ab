/*
 * Lets staff see how often intents occur in recent messages. The page holds the class filter and
 * decides who may see the counts; the inner component reads the messages once, has them counted
 * into tabs, and shows one tab as a table. Opening a row hands its counted intent to a dialog that
 * is loaded on demand.
 */
import { useMemo, useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQueryOnce } from '@/core/data/live/useQueryOnce';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { INTENT_CLASS_DESCRIPTIONS } from '@/features/conversation/vocabulary/sentimentClasses';
import { type Column, column } from '@/screens/admin/frames/list/columns';
import { NoRows, StaffLoading, StaffPage } from '@/screens/admin/frames/list/StaffPage';
import { StaffTable } from '@/screens/admin/frames/list/StaffTable';
import { StaffTabs } from '@/screens/admin/frames/list/StaffTabs';
import { ClassDescription } from '../ClassDescription';
import { ClassFilterField } from '../ClassFilterField';
import { countedMessages } from './countedMessages';
import { type CountedIntent, countIntents } from './countIntents';

/**
 * The second argument names the export to take from the loaded module, so renaming the dialog
 * means changing it here too.
 */
const IntentStatsDialog = lazyDialog(() => import('./IntentStatsDialog'), 'IntentStatsDialog');

/**
 * The last two columns can differ: an intent met four times with two distinct texts shows 4 and 2.
 */
const COLUMNS: Column<CountedIntent>[] = [
  // A message does not tell whether its intent is switched on.
  column('Active', 85, () => 'No'),
  column('Description', 340, ({ intent }) => intent),
  column('# Number', 110, ({ count }) => count),
  column('Examples', 110, ({ examples }) => examples.length),
];

/** How often each intent occurs in the newest messages of all people. */
export function IntentStatsPage() {
  const [filter, setFilter] = useState('');
  // The counting component is mounted for staff only, so for others the messages are not even
  // queried.
  return (
    <StaffPage title="Intent Stats" tools={<ClassFilterField value={filter} onChange={setFilter} />}>
      {isStaff(useSessionUser()) ? <Counts filter={filter} /> : <NoRows>Only staff see these counts.</NoRows>}
    </StaffPage>
  );
}

function Counts({ filter }: { filter: string }) {
  const messages = useQueryOnce(countedMessages(useGateway()));
  // Counting walks through all loaded messages, so it is repeated only when the data changes, not
  // on a keystroke in the filter.
  const { tabs, oldestTab } = useMemo(() => countIntents(messages.data), [messages.data]);
  const [chosenTab, setChosenTab] = useState<string>();
  const opened = useOpened<CountedIntent>();
  // Until a tab is chosen, the class of the oldest counted message is shown.
  const tab = chosenTab ?? oldestTab;

  if (messages.status === 'loading') return <StaffLoading />;
  if (messages.status === 'failed') return <LoadFailure what="The messages" onRetry={messages.retry} />;
  // No tab at all means that no loaded message carries an intent. These early returns stand after
  // the hooks, which must run in the same order at each render.
  if (tab === undefined) return <NoRows>No message has an intent yet.</NoRows>;

  // The filter is a case-sensitive part of the intent's name; an empty one lets every intent pass.
  const rows = tabs.get(tab)?.filter(({ intent }) => intent.includes(filter)) ?? [];
  return (
    <>
      <StaffTabs groups={tabs} shown={tab} onShow={setChosenTab} />
      <ClassDescription text={INTENT_CLASS_DESCRIPTIONS[tab]} />
      <StaffTable
        name="Intent Stats"
        tab={tab}
        rows={rows}
        columns={COLUMNS}
        markedAtFirst="Active"
        maxHeight="max(320px, 100dvh - 260px)"
        onOpen={opened.show}
      />
      {rows.length === 0 && <NoRows>No intent to show here.</NoRows>}
      {opened.subject && (
        <IntentStatsDialog {...opened.dialog} counted={opened.subject} classFilter={filter} />
      )}
    </>
  );
}
