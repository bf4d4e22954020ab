/*
 * Lists the newest entries of the error log, with a tab for each source, and opens the clicked one
 * in a dialog. The row itself is handed to the dialog, not just its id.
 */
import { limit, orderBy, query, type WithId } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { AppErrorRecord } from '@/core/data/records/appError';
import { type Column, column, dateColumn, fieldColumn } from '@/screens/admin/frames/list/columns';
import { StaffList } from '@/screens/admin/frames/list/StaffList';
import { useStaffRows } from '@/screens/admin/frames/list/useStaffRows';
import { AppErrorDialog } from './AppErrorDialog';

/**
 * Older entries come into reach only when newer ones are deleted.
 */
const NEWEST = 1000;

const COLUMNS: Column<WithId<AppErrorRecord>>[] = [
  column('Source', 170, (error) => error.source),
  dateColumn('Date', 'createdAt'),
  fieldColumn('Info', 320, 'dataPoint1'),
  fieldColumn('Error', 420, 'errorMessage'),
];

export function AppErrorLogPage() {
  // Ordering by a field leaves out the documents that lack it, so an entry without createdAt is
  // not listed.
  const errors = useStaffRows(query(useGateway().appErrors(), orderBy('createdAt', 'desc'), limit(NEWEST)));
  return (
    <StaffList
      title="Content Flags"
      rows={errors}
      tabsBy="source"
      columns={COLUMNS}
      editor={({ row, open, onClose }) => <AppErrorDialog error={row} open={open} onClose={onClose} />}
    />
  );
}
