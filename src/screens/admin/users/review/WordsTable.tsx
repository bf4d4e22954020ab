import type { Live } from '@/core/data/live/useLive';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import type { Column } from '@/screens/admin/frames/list/columns';
import { NoRows } from '@/screens/admin/frames/list/StaffPage';
import { StaffTable } from '@/screens/admin/frames/list/StaffTable';

interface Props<Row> {
  /** Starts a sentence: "The tasks". */
  name: string;
  rows: Live<Row[]>;
  columns: Column<Row>[];
  emptyText: string;
  tab?: string;
  onOpen?(row: Row): void;
}

/** A table of what people wrote, each text in full, with its four faces. */
export function WordsTable<Row>({ rows: { data, status, retry }, emptyText, ...table }: Props<Row>) {
  if (status === 'loading') return <LoadingProgress allowRefresh />;
  if (status === 'failed') return <LoadFailure what={table.name} onRetry={retry} />;
  return data.length > 0 ? <StaffTable {...table} rows={data} wraps /> : <NoRows>{emptyText}</NoRows>;
}
