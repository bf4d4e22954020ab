/*
 * Lists the badges for staff, with a tab for each category, and opens the editor on a chosen row.
 * The query sorts active badges before inactive ones. The same collection feeds the rows and the
 * add form, which is given the user's own editions.
 */
import { orderBy, query, type WithId } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { BadgeRecord } from '@/core/data/records/badge';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { authoredForm } from '@/screens/admin/frames/list/addForms';
import { ACTIVE_COLUMN, type Column, cutColumn, fieldColumn } from '@/screens/admin/frames/list/columns';
import { StaffList } from '@/screens/admin/frames/list/StaffList';
import { useStaffRows } from '@/screens/admin/frames/list/useStaffRows';
import { BadgeEditorDialog } from './BadgeEditorDialog';

/**
 * The ID column reads the name field and not the document's id; a badge made by copyBadge has the
 * same text in both.
 */
const COLUMNS: Column<WithId<BadgeRecord>>[] = [
  ACTIVE_COLUMN,
  cutColumn('Title', 190, 'title'),
  fieldColumn('Description', 280, 'description'),
  fieldColumn('Target', 85, 'target'),
  fieldColumn('Program', 110, 'program'),
  fieldColumn('Family', 120, 'family'),
  fieldColumn('Parent', 190, 'parent'),
  fieldColumn('ID', 190, 'name'),
];

export function BadgesAdminPage() {
  // Sorting by active drops a badge without that field, since Firestore leaves out documents that
  // lack the sorted field.
  const badges = useGateway().badges();
  return (
    <StaffList
      title="Badges"
      rows={useStaffRows(query(badges, orderBy('active', 'desc')))}
      tabsBy="category"
      columns={COLUMNS}
      addForm={authoredForm(badges, useSessionUser().programs)}
      editor={({ row, open, onClose, say }) => (
        <BadgeEditorDialog id={row.id} open={open} onClose={onClose} say={say} />
      )}
    />
  );
}
