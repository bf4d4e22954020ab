/*
 * Lists the programs by title, with tabs by edition, an add form and the editor of the chosen row.
 * Rows and add form work on the same collection, and the form offers the user's own editions.
 */
import { orderBy, query, type WithId } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { ProgramRecord } from '@/core/data/records/catalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import type { Column } from '@/screens/admin/frames/list/columns';
import { StaffList } from '@/screens/admin/frames/list/StaffList';
import { useStaffRows } from '@/screens/admin/frames/list/useStaffRows';
import { CategoryEditorDialog } from './CategoryEditorDialog';
import { CHECK_COLUMN, EDITION_COLUMN, LAST_COLUMNS, TEXT_COLUMN } from './catalogueColumns';
import { catalogueForm } from './catalogueForm';

/**
 * The shared columns ask for little more than text, program and value, so they fit this record as
 * they are.
 */
const COLUMNS: Column<WithId<ProgramRecord>>[] = [CHECK_COLUMN, TEXT_COLUMN, EDITION_COLUMN, ...LAST_COLUMNS];

/** The programs. */
export function CategoriesAdminPage() {
  // A program without a text would be missing from the sorted query; the add form therefore counts
  // on a title.
  const programs = useGateway().leadershipCategories();
  return (
    <StaffList
      title="Leadership Categories"
      rows={useStaffRows(query(programs, orderBy('text')))}
      tabsBy="program"
      columns={COLUMNS}
      addForm={catalogueForm(programs, useSessionUser().programs)}
      editor={({ row, open, onClose }) => <CategoryEditorDialog id={row.id} open={open} onClose={onClose} />}
    />
  );
}
