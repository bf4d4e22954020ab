/*
 * Lists the onboarding pages in tabs by category, and lets staff add and edit them. Adding needs
 * more than a category: placeIn works out the fields that put the new page behind the others of
 * its kind, from the rows already loaded. The same groups also supply the categories that the form
 * and the editor offer.
 */
import { orderBy, query, type WithId } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { OnboardingCategory, OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import { authoredForm, nextPosition } from '@/screens/admin/frames/list/addForms';
import {
  ACTIVE_COLUMN,
  type Column,
  column,
  countColumn,
  cutColumn,
  fieldColumn,
} from '@/screens/admin/frames/list/columns';
import { tabValues } from '@/screens/admin/frames/list/groupRows';
import { StaffList } from '@/screens/admin/frames/list/StaffList';
import { useStaffRows } from '@/screens/admin/frames/list/useStaffRows';
import { TutorialEditorDialog } from './TutorialEditorDialog';

/**
 * Joined with the categories found among the rows, both for the add form and for the editor, so
 * the two offer the same choices.
 */
const CATEGORIES: OnboardingCategory[] = [
  'tutorial',
  'welcomePages',
  'futureSelf',
  'onboardQuick',
  'goalSuggestions',
];

/**
 * A missing engagement counter is read as -1 and shown as a dash, so that a real 0 still appears
 * as 0.
 */
const COLUMNS: Column<WithId<OnboardingPageRecord>>[] = [
  ACTIVE_COLUMN,
  // The internal one, by which a new page is found: it has no texts yet.
  cutColumn('Title', 130, 'title'),
  fieldColumn('Family', 100, 'badgeFamily'),
  fieldColumn('H1', 130, 'h1'),
  cutColumn('H2', 170, 'h2'),
  cutColumn('Text', 170, 'text'),
  column('engCnt', 90, ({ engagementCounter = -1 }) => (engagementCounter >= 0 ? engagementCounter : '-')),
  countColumn('images', 90, 'images'),
  column('imageMain', 115, (page) => (page.imageMain ? 'Yes' : '-')),
  fieldColumn('Button', 110, 'buttonLandingPage'),
  fieldColumn('Page', 75, 'page'),
];

/**
 * Shared by every add; the part that depends on the chosen category is put in beside it below.
 */
const WORDING = { title: 'Add a new tutorial set', field: 'category', label: '3. Select category' };

/** The fields without which the readers of a category pass over a page. It follows the category's `others`. */
function placeIn(category: string, others: OnboardingPageRecord[] = []): OnboardingPageRecord {
  // Goal suggestions have no place in an order, so they get no extra fields.
  if (category === 'goalSuggestions') return {};
  // Other categories than the tutorials are ordered by page number, counted within their own
  // category.
  if (category !== 'tutorial') return { page: nextPosition(others.map(({ page }) => page)) };
  // Tutorials are ordered by the engagement counter instead, and start out in the default program.
  return {
    engagementCounter: nextPosition(others.map(({ engagementCounter }) => engagementCounter)),
    programs: ['default'],
  };
}

/** The pages of the tutorials, the welcome and the onboarding, and the general goal suggestions. */
export function TutorialsAdminPage() {
  // Sorting by active in descending order puts true before false. A page without that field would
  // be missing from the list, as the database skips documents that lack the field they are sorted
  // by.
  const pages = useGateway().onboardingContents();
  return (
    <StaffList
      title="Help Tutorials"
      rows={useStaffRows(query(pages, orderBy('active', 'desc')))}
      tabsBy="category"
      columns={COLUMNS}
      addForm={(groups) =>
        authoredForm(pages, tabValues(groups.keys(), CATEGORIES), {
          ...WORDING,
          // A category without pages has no group. The undefined then falls back to an empty list
          // in placeIn.
          further: (category) => placeIn(category, groups.get(category)),
        })
      }
      editor={({ row, open, onClose, groups }) => (
        <TutorialEditorDialog
          id={row.id}
          open={open}
          onClose={onClose}
          categories={tabValues(groups.keys(), CATEGORIES)}
        />
      )}
    />
  );
}
