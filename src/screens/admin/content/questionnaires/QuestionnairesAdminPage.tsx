/*
 * Shows staff the table of questionnaires, sorted by title and split into tabs by
 * `leadership_category`. StaffList gets the rows, the columns, the form for a new entry and a
 * render function for the opened row. That function joins the editor dialog and the question list,
 * both led by the same row id.
 */
import { orderBy, query, type WithId } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { QuestionnaireRecord } from '@/core/data/records/questionnaire';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { authoredForm } from '@/screens/admin/frames/list/addForms';
import {
  ACTIVE_COLUMN,
  type Column,
  column,
  countColumn,
  cutColumn,
  fieldColumn,
} from '@/screens/admin/frames/list/columns';
import { StaffList } from '@/screens/admin/frames/list/StaffList';
import { useStaffRows } from '@/screens/admin/frames/list/useStaffRows';
import { QuestionList } from './QuestionList';
import { QuestionnaireEditorDialog } from './QuestionnaireEditorDialog';

/**
 * Kept outside the component, so that each render passes the same array.
 */
const COLUMNS: Column<WithId<QuestionnaireRecord>>[] = [
  ACTIVE_COLUMN,
  fieldColumn('Category', 110, 'category'),
  cutColumn('Title', 240, 'title'),
  cutColumn('Subtitle', 140, 'subtitle', 12, 12),
  fieldColumn('Program', 140, 'program'),
  countColumn('Action', 85, 'actions'),
  column('Text', 70, ({ subtitle, text }) => (subtitle && text !== '' ? 'Yes' : '-')),
  fieldColumn('Source', 160, 'source'),
  fieldColumn('Author', 140, 'author'),
];

/** The questionnaires, and below them the questions of the one that was opened last. */
export function QuestionnairesAdminPage() {
  // One collection reference serves both the query and the form that adds to it. Firestore returns
  // only documents that have the field they are ordered by, so a row needs a `title` to be listed.
  // In the editor, `key` gives QuestionList a fresh state for each row.
  const questionnaires = useGateway().questionnaires();
  return (
    <StaffList
      title="Questionnaires"
      rows={useStaffRows(query(questionnaires, orderBy('title')))}
      tabsBy="leadership_category"
      columns={COLUMNS}
      maxHeight="max(200px, 35dvh)"
      addForm={authoredForm(questionnaires, useSessionUser().programs)}
      editor={({ row, open, onClose }) => (
        <>
          <QuestionnaireEditorDialog id={row.id} open={open} onClose={onClose} />
          <QuestionList key={row.id} questionnaireId={row.id} />
        </>
      )}
    />
  );
}
