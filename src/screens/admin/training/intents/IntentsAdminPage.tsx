/*
 * Lists the intents for staff in tabs by sentiment, and opens an editor dialog for a row. The rows
 * come from a query through readIntent, and intentColumns turns them into cells and an order. The
 * page holds two settings, the class filter and the auto-move switch. Both are passed to the
 * editor, where they reach the example lists, and the filter also shapes the table. Admins can add
 * intents as well, which start out inactive.
 */
import Button from '@mui/material/Button';
import { useMemo, useState } from 'react';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { orderBy, query, type WithId } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { IntentRecord } from '@/core/data/records/training';
import { isAdmin, isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { SENTIMENT_DESCRIPTIONS } from '@/features/conversation/vocabulary/sentimentClasses';
import type { AddForm } from '@/screens/admin/frames/list/AddButton';
import { addInactive, TITLE_AND_AUTHOR } from '@/screens/admin/frames/list/addForms';
import { tabValues } from '@/screens/admin/frames/list/groupRows';
import { StaffList } from '@/screens/admin/frames/list/StaffList';
import { useStaffRows } from '@/screens/admin/frames/list/useStaffRows';
import { ClassDescription } from '../ClassDescription';
import { ClassFilterField } from '../ClassFilterField';
import { intentColumns } from './intentColumns';
import { readIntent } from './readIntent';

/**
 * Imported dynamically, so that the editor's code does not come with the table.
 */
const IntentEditorDialog = lazyDialog(() => import('./IntentEditorDialog'), 'IntentEditorDialog');

/**
 * Combines the sentiments found among the rows with the described ones. The add form and the
 * editor both use it, so they offer the same choice.
 */
const sentimentsOf = (groups: ReadonlyMap<string, unknown>) =>
  tabValues(groups.keys(), Object.keys(SENTIMENT_DESCRIPTIONS));

/**
 * Built for each call because its choice of sentiments depends on the groups in the table.
 */
const addForm = (
  gateway: FirebaseGateway,
  sentiments: string[],
): AddForm<'title' | 'author' | 'intent' | 'sentiment'> => ({
  title: 'Add a new intent set',
  fields: {
    ...TITLE_AND_AUTHOR,
    // The next intent mostly has nearly the same name.
    intent: { label: 'intent_name', placeholder: 'inform_XXX', isKept: true },
    sentiment: { label: '3. Select sentiment', options: sentiments },
  },
  incompleteText: 'All  values have to be defined to add a content',
  // The title is stored as the description, and the single author becomes a list. The name also
  // serves as the first class: `inform_team` gives both `intent` and `class` that value, so the
  // class filter finds the new row.
  async add({ title, author, intent, sentiment }) {
    await addInactive(gateway.agentIntentClasses(), {
      description: title,
      author: [author],
      sentiment,
      intent,
      class: intent,
      tenses: ['default', 'future', 'past'],
    });
    return `Added content (sentiment ${sentiment})`;
  },
});

export function IntentsAdminPage() {
  const gateway = useGateway();
  const user = useSessionUser();
  // Without staff rights no query is made. The status is then set to 'ready' below, so that the
  // list does not wait for rows that nobody has asked for.
  const intents = useStaffRows(
    isStaff(user) ? query(gateway.agentIntentClasses(), orderBy('description')) : undefined,
    readIntent,
  );
  const [filter, setFilter] = useState('');
  // Held by the page and not by the dialog, so the choice outlasts a closed editor and applies to
  // the next intent opened. It starts switched off, and just admins get the button that changes
  // it.
  const [movesInaccurate, setMovesInaccurate] = useState(false);
  // Columns and order stay the same objects until the filter changes, whatever else renders the
  // page.
  const table = useMemo(() => intentColumns<WithId<IntentRecord>>(filter), [filter]);

  // The add form is undefined for users who are not admins. The editor receives the row's id
  // without its other fields, while the sentiments, the switch and the filter come from this page.
  return (
    <StaffList
      title="Intents"
      rows={isStaff(user) ? intents : { ...intents, status: 'ready' }}
      tabsBy="sentiment"
      {...table}
      markedAtFirst="Active"
      maxHeight="max(320px, 100dvh - 270px)"
      addForm={(groups) => (isAdmin(user) ? addForm(gateway, sentimentsOf(groups)) : undefined)}
      tools={<ClassFilterField value={filter} onChange={setFilter} />}
      aboveTable={(tab) => (
        <ClassDescription text={SENTIMENT_DESCRIPTIONS[tab]}>
          {isAdmin(user) && (
            <>
              <Button size="small" disabled>
                Check Data Accuracy
              </Button>
              <Button
                size="small"
                color={movesInaccurate ? 'error' : undefined}
                onClick={() => setMovesInaccurate(!movesInaccurate)}
              >
                {movesInaccurate ? 'Disable Auto-Move' : 'Auto-Move Training Data'}
              </Button>
            </>
          )}
        </ClassDescription>
      )}
      editor={({ row, open, onClose, groups }) => (
        <IntentEditorDialog
          open={open}
          onClose={onClose}
          intent={{ id: row.id }}
          sentiments={sentimentsOf(groups)}
          movesInaccurate={movesInaccurate}
          classFilter={filter}
        />
      )}
    />
  );
}
