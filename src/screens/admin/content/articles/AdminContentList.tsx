/*
 * Lists the contents for the staff, in tabs by `leadership_category`, and opens an editor for a
 * row. The query gives the rows, COLUMNS turns each into cells, and StaffList receives both along
 * with the form that adds a content. The AI labels are loaded here and handed to the dialog, which
 * therefore starts no query of its own for them. The groups that StaffList passes to the editor
 * supply its vote limit.
 */
import { orderBy, query, type WithId } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { ContentRecord } from '@/core/data/records/content';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { listOf } from '@/core/data/storedValues';
import { authoredForm } from '@/screens/admin/frames/list/addForms';
import {
  ACTIVE_COLUMN,
  type Column,
  column,
  countColumn,
  cutColumn,
  dateColumn,
  fieldColumn,
} from '@/screens/admin/frames/list/columns';
import { tabName } from '@/screens/admin/frames/list/groupRows';
import { StaffList } from '@/screens/admin/frames/list/StaffList';
import { useStaffRows } from '@/screens/admin/frames/list/useStaffRows';
import { useAvailableIntents } from './availableIntents';
import { ContentEditorDialog } from './ContentEditorDialog';

type Row = WithId<ContentRecord>;

/**
 * The stage is compared exactly and must be the stored value, not the header: the column "Seek"
 * looks for "seeker". A content may have a "Y" in several of these columns.
 */
const stageColumn = (header: string, width: number, stage: string) =>
  column<Row>(header, width, ({ requirements }) => (listOf(requirements).includes(stage) ? 'Y' : ''));

const COLUMNS: Column<Row>[] = [
  ACTIVE_COLUMN,
  fieldColumn('Category', 100, 'category'),
  column('Validated', 100, (content) => content.validated),
  cutColumn('Title', 230, 'title'),
  cutColumn('Subtitle', 130, 'subtitle', 12, 12),
  stageColumn('Default', 85, 'default'),
  stageColumn('Student', 90, 'student'),
  stageColumn('Seek', 70, 'seeker'),
  stageColumn('Pro', 60, 'professional'),
  stageColumn('Exec', 70, 'executive'),
  fieldColumn('Program', 130, 'program'),
  countColumn('Action', 80, 'actions'),
  column('Text', 70, (content) => (content.text ? 'Yes' : '-')),
  fieldColumn('Source', 130, 'source'),
  dateColumn('Date', 'createdAt'),
  dateColumn('Update', 'updatedAt'),
  fieldColumn('Author', 130, 'author'),
];

/**
 * Starts from 1, so a missing or empty group gives 1, and a vote that is no number counts as 0.
 * Votes of 4, none and 9 give 9. The editor takes a result of 1 as no limit worth keeping and
 * allows 30 instead.
 */
const mostVotes = (contents: Row[] = []) =>
  contents.reduce(
    (most, { contentVotes }) => Math.max(most, typeof contentVotes === 'number' ? contentVotes : 0),
    1,
  );

export function AdminContentList() {
  const contents = useGateway().contents();
  const availableIntents = useAvailableIntents();
  // Ordering by title needs the field to be there, just as with the votes below. The editor looks
  // up its row's group by tab name, so the highest vote is taken from the contents of the same tab
  // and not from the whole list.
  return (
    <StaffList
      title="Content"
      rows={useStaffRows(query(contents, orderBy('title')))}
      tabsBy="leadership_category"
      columns={COLUMNS}
      // The library's search and feeds order by votes, which leaves out a content without them.
      addForm={authoredForm(contents, useSessionUser().programs, { further: () => ({ contentVotes: 1 }) })}
      editor={({ row, open, onClose, groups }) => (
        <ContentEditorDialog
          id={row.id}
          open={open}
          onClose={onClose}
          maxVote={mostVotes(groups.get(tabName(row.leadership_category)))}
          availableIntents={availableIntents}
        />
      )}
    />
  );
}
