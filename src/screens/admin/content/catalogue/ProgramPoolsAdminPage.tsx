/*
 * Lists the future selves, sorted by group, with an add form and the editor of the chosen row. The
 * sort decides what a new record must contain: the form adds an empty group, which is enough for
 * the query to find it.
 */
import { orderBy, query, type WithId } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { FutureSelfRecord } from '@/core/data/records/catalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { cellText } from '@/screens/admin/frames/list/cellText';
import { type Column, column } from '@/screens/admin/frames/list/columns';
import { StaffList } from '@/screens/admin/frames/list/StaffList';
import { useStaffRows } from '@/screens/admin/frames/list/useStaffRows';
import { CHECK_COLUMN, LAST_COLUMNS, TEXT_COLUMN } from './catalogueColumns';
import { catalogueForm } from './catalogueForm';
import { ProgramPoolEditorDialog } from './ProgramPoolEditorDialog';

/**
 * Group and requirements are lists, so their entries are joined: people and tasks read "people,
 * tasks". An empty text in the second case becomes n/a.
 */
const COLUMNS: Column<WithId<FutureSelfRecord>>[] = [
  CHECK_COLUMN,
  TEXT_COLUMN,
  column('Roles', 150, (self) => cellText(self.group, ', ')),
  column('Cat', 240, (self) => cellText(self.requirements, ', ') || 'n/a'),
  ...LAST_COLUMNS,
];

/** The future selves of the onboarding. */
export function ProgramPoolsAdminPage() {
  // The same reference serves the query and the add form, so a taken value is looked for among the
  // records listed here.
  const selves = useGateway().collectionByName('leadership_programs');
  return (
    <StaffList
      title="Leadership Programs"
      rows={useStaffRows(query(selves, orderBy('group')))}
      tabsBy="program"
      columns={COLUMNS}
      // The order leaves out a record without a group.
      addForm={catalogueForm(selves, useSessionUser().programs, { further: { group: [] } })}
      editor={({ row, open, onClose }) => (
        <ProgramPoolEditorDialog id={row.id} open={open} onClose={onClose} />
      )}
    />
  );
}
