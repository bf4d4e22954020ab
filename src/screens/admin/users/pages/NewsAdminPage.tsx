/*
 * Lists the news articles in tabs by their target role, and lets staff add and edit them. The add
 * form and the editor take the known roles and the rule for readers from the same module, so a new
 * article and a changed one follow the same rule.
 */
import type { WithId } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { NewsArticleRecord } from '@/core/data/records/newsArticle';
import { authoredForm } from '@/screens/admin/frames/list/addForms';
import { ACTIVE_COLUMN, type Column, fieldColumn } from '@/screens/admin/frames/list/columns';
import { tabValues } from '@/screens/admin/frames/list/groupRows';
import { StaffList } from '@/screens/admin/frames/list/StaffList';
import { useStaffRows } from '@/screens/admin/frames/list/useStaffRows';
import { NEWS_ROLES, NewsEditorDialog, readersOf } from './NewsEditorDialog';

const COLUMNS: Column<WithId<NewsArticleRecord>>[] = [
  ACTIVE_COLUMN,
  fieldColumn('Title', 320, 'title'),
  fieldColumn('Audience', 150, 'targetRole'),
  fieldColumn('Button', 180, 'button'),
];

/**
 * The form asks for the target role, and readersOf derives the readers from it: choosing COACHEE
 * also stores roles ['COACHEE'].
 */
const FORM = {
  title: 'Add a new News item',
  field: 'targetRole',
  addedText: 'Added content',
  further: readersOf,
};

export function NewsAdminPage() {
  const news = useGateway().collectionByName('newsArticles');
  // The editor gets only the id of a row and works on the document itself.
  return (
    <StaffList
      title="News"
      rows={useStaffRows(news)}
      tabsBy="targetRole"
      columns={COLUMNS}
      addForm={(groups) => authoredForm(news, tabValues(groups.keys(), NEWS_ROLES), FORM)}
      editor={({ row, open, onClose }) => <NewsEditorDialog id={row.id} open={open} onClose={onClose} />}
    />
  );
}
