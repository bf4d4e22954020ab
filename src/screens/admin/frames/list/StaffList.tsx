import { type ReactNode, useCallback, useMemo, useState } from 'react';
import type { Live } from '@/core/data/live/useLive';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { AddButton, type AddForm } from './AddButton';
import type { Column } from './columns';
import { groupRows, isOfEditions, tabName } from './groupRows';
import { NoRows, StaffLoading, StaffPage } from './StaffPage';
import { StaffTable } from './StaffTable';
import { StaffTabs } from './StaffTabs';
import type { sortRows } from './sortRows';

/** What a list tells its editor. */
interface Opened<Row> {
  /** As it was at the click. It stays after closing, so that the dialog can slide away. */
  row: Row;
  open: boolean;
  onClose(): void;
  /** The rows of each tab, as they are now. */
  groups: ReadonlyMap<string, Row[]>;
  /** Sets the page's message line: for a dialog that closes itself. */
  say(message: string): void;
}

interface Props<Row> {
  title: string;
  /** Mostly `useStaffRows(…)`. Rows of foreign editions are left out. */
  rows: Live<readonly Row[]>;
  /** The field by which the rows are put into tabs. */
  tabsBy: keyof Row;
  columns: readonly Column<Row>[];
  /** A function gets the rows of each tab. */
  addForm?: AddForm | ((groups: ReadonlyMap<string, Row[]>) => AddForm | undefined);
  /** Drawn below the table from the first click on a row, whichever tab that row moves to. */
  editor(opened: Opened<Row>): ReactNode;

  /** Further controls beside the title. */
  tools?: ReactNode;
  /** Stands between the tabs and the table. */
  aboveTable?(tab: string): ReactNode;
  order?: typeof sortRows<Row>;
  markedAtFirst?: string;
  maxHeight?: string;
}

/** A staff page on one collection. A page that groups its rows by itself takes `StaffTabs` and `StaffTable`. */
export function StaffList<Row extends object>(props: Props<Row>) {
  const {
    title,
    rows,
    tabsBy,
    columns,
    addForm,
    editor,
    tools,
    aboveTable,
    order,
    markedAtFirst,
    maxHeight,
  } = props;
  const { programs } = useSessionUser();
  const listed = useMemo(() => rows.data.filter((row) => isOfEditions(row, programs)), [rows.data, programs]);
  const groups = useMemo(() => groupRows(listed, (row) => row[tabsBy]), [listed, tabsBy]);

  const [tab, setTab] = useState<string>();
  const last = listed.at(-1);
  if (tab === undefined && last && rows.status === 'ready') setTab(tabName(last[tabsBy]));
  const shown = tab === undefined ? undefined : groups.get(tab);

  const [message, say] = useState('');
  const [opened, setOpened] = useState<{ row: Row; open: boolean }>();
  const openRow = useCallback((row: Row) => setOpened({ row, open: true }), []);
  // A write that has waited may end while another row is open, which it must not close.
  const onClose = () => setOpened((now) => (now && now.row === opened?.row ? { ...now, open: false } : now));
  const form = typeof addForm === 'function' ? addForm(groups) : addForm;

  return (
    <StaffPage
      title={title}
      message={message}
      tools={
        <>
          {form && <AddButton form={form} say={say} />}
          {tools}
        </>
      }
    >
      {rows.status === 'loading' && <StaffLoading />}
      {rows.status === 'failed' && <LoadFailure what="The list" onRetry={rows.retry} />}
      {rows.status === 'ready' && groups.size === 0 && <NoRows>There is nothing here yet.</NoRows>}
      {rows.status === 'ready' && tab !== undefined && groups.size > 0 && (
        <>
          <StaffTabs groups={groups} shown={tab} onShow={setTab} />
          {shown && aboveTable?.(tab)}
          {shown ? (
            <StaffTable
              {...{ columns, order, markedAtFirst, tab, maxHeight }}
              name={title}
              rows={shown}
              onOpen={openRow}
            />
          ) : (
            <NoRows>Nothing is left under "{tab}". Choose another tab.</NoRows>
          )}
        </>
      )}
      {opened && editor({ ...opened, onClose, groups, say })}
    </StaffPage>
  );
}
