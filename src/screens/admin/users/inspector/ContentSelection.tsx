/*
 * Lists a chat's recommended articles and lets staff add an intent to each or open it in the
 * editor. The chosen intent and the opened article live in the list, while each row runs its own
 * adding and shows its own status. A row hands an article's id up to open the editor, and gets the
 * intent and the picker from above.
 */
import AddIcon from '@mui/icons-material/AddCircleOutlineOutlined';
import EditIcon from '@mui/icons-material/EditOutlined';
import Box from '@mui/material/Box';
import IconButton from '@mui/material/IconButton';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import { sayingWhy } from '@/core/data/errors/sayingWhy';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { SelectedContent } from '@/core/data/records/content';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import { Picker } from '../Picker';
import type { Dialogue } from '../readRecords';
import { addIntentToContent } from './addIntentToContent';

const ContentEditorDialog = lazyDialog(
  () => import('@/screens/admin/content/articles/ContentEditorDialog'),
  'ContentEditorDialog',
);

/** The articles that a chat recommended. One intent is chosen for all of them, and given to each by its button. */
export function ContentSelection({
  dialogue: { contentSelection = [], wordCollection },
}: {
  dialogue: Dialogue;
}) {
  // Kept above the rows, so a choice made in one row's picker shows in all of them.
  const [chosen, setChosen] = useState('');
  const editor = useOpened<string>();
  // Stays undefined without a word collection, and then no row has buttons. An empty collection
  // still gives a picker, with no options.
  const intents = wordCollection?.intents && Object.keys(wordCollection.intents);
  // The dialogue can change while this is open. A choice that is no longer among the intents
  // counts as none, which disables the adding.
  const intent = intents?.includes(chosen) ? chosen : '';
  const picker = intents && <Picker label="Intent" options={intents} value={intent} onChange={setChosen} />;

  // The position is part of the key because an article may occur twice, or lack its id.
  return (
    <>
      <Box component="ul" aria-label="Recommended articles" sx={{ margin: 0, padding: 0, listStyle: 'none' }}>
        {[...contentSelection.entries()].map(([position, content]) => (
          <ContentRow
            key={`${position} ${content.contentId}`}
            {...{ content, intent, picker }}
            onEdit={editor.show}
          />
        ))}
      </Box>
      {editor.subject && <ContentEditorDialog {...editor.dialog} id={editor.subject} />}
    </>
  );
}

interface RowProps {
  /**
   * Any field may be missing, hence the defaults in the row.
   */
  content: Partial<SelectedContent>;
  intent: string;
  /** Without it the row has no buttons. */
  picker: ReactNode;
  /**
   * Called only with an id that has passed `isDocumentId`.
   */
  onEdit(contentId: string): void;
}

function ContentRow({ content, intent, picker, onEdit }: RowProps) {
  const gateway = useGateway();
  // The defaults stand in for missing fields only: a score of 0 is shown as 0, not as "n/a".
  const { title = '', contentId, overlap_length: score = 'n/a', leadership_category: program = '' } = content;
  const { run, statusLine } = useDeed();

  // Takes the id as an argument because `contentId` is known to be a valid one only inside the
  // check around the buttons.
  const add = (id: string) =>
    run(async () => {
      const label = await sayingWhy('The intent was not added.', addIntentToContent(gateway, id, intent));
      return `Added ${label}`;
    }, intent);

  return (
    <Box component="li" sx={{ marginTop: 2, overflowWrap: 'anywhere' }}>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: '12px 16px' }}>
        <Typography variant="body2" sx={{ flex: '1 1 260px' }}>
          <b>{title}</b>
          {` - (Score: ${score}, ${program}  )`}
        </Typography>
        {picker && isDocumentId(contentId) && (
          <Box sx={{ display: 'flex', flex: '0 1 340px', alignItems: 'center', minWidth: 0 }}>
            {picker}
            <IconButton
              aria-label={`Add the intent to ${title}`}
              disabled={!intent}
              onClick={() => add(contentId)}
              sx={{ color: 'accentText' }}
            >
              <AddIcon />
            </IconButton>
            <IconButton
              aria-label={`Edit ${title}`}
              onClick={() => onEdit(contentId)}
              sx={{ color: 'accentText' }}
            >
              <EditIcon />
            </IconButton>
          </Box>
        )}
      </Box>
      {statusLine}
    </Box>
  );
}
