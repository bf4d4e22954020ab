/*
 * Lists the modules by title, with tabs by category, an add form and the editor of the chosen row.
 * A new module gets a title, a value and an edition from the form, but no category, which is set
 * later in the editor.
 */
import { orderBy, query, type WithId } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { ModuleRecord } from '@/core/data/records/catalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { type Column, column } from '@/screens/admin/frames/list/columns';
import { StaffList } from '@/screens/admin/frames/list/StaffList';
import { useStaffRows } from '@/screens/admin/frames/list/useStaffRows';
import { CHECK_COLUMN, EDITION_COLUMN, LAST_COLUMNS, prefixedColumn, TEXT_COLUMN } from './catalogueColumns';
import { catalogueForm } from './catalogueForm';
import { ModuleEditorDialog } from './ModuleEditorDialog';

/**
 * A module without a level counts as 0, below the 1 to 10 that the editor allows, so it can be
 * told apart from a graded one.
 */
const COLUMNS: Column<WithId<ModuleRecord>>[] = [
  CHECK_COLUMN,
  column('Level', 75, (module) => module.level ?? 0),
  TEXT_COLUMN,
  prefixedColumn('Category', 200, 'Category:', 'category'),
  EDITION_COLUMN,
  ...LAST_COLUMNS,
];

export function ModulesAdminPage() {
  // The add form's message mentions the undefined category, so that staff know which tab to look
  // under.
  const modules = useGateway().leadershipQualities();
  return (
    <StaffList
      title="Leadership Qualities"
      rows={useStaffRows(query(modules, orderBy('text')))}
      tabsBy="category"
      columns={COLUMNS}
      addForm={catalogueForm(modules, useSessionUser().programs, {
        addedText: 'Added item (category undefined)',
      })}
      editor={({ row, open, onClose }) => <ModuleEditorDialog id={row.id} open={open} onClose={onClose} />}
    />
  );
}
