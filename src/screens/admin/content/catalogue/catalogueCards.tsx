/** What the editors of programs, modules and future selves share. */
import Stack from '@mui/material/Stack';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import type { ImageFolder } from '@/core/data/gateway/createGateway';
import { type CollectionReference, serverTimestamp } from '@/core/data/gateway/database';
import { useBinding } from '@/features/editors/EditedRecord';
import { COPIED_TEXT, copyRecord } from '@/screens/admin/frames/record/copyRecord';
import { DeedButton } from '@/screens/admin/frames/record/DeedButton';
import { editionCard, smallPictureCard } from '@/screens/admin/frames/record/sharedCards';
import { refuseTakenValue } from './catalogueForm';

/**
 * A function, because the edition card offers the signed-in user's editions. The constant
 * assertion keeps words such as 'text' as literal types, which the card tables need to tell one
 * kind of editor from another.
 */
export const descriptionCards = (editions: readonly string[] | undefined) =>
  [
    { editor: 'text', title: 'Short Explanation', params: ['explanationShort'] },
    { editor: 'text', title: 'Longer definition', params: ['definition'], multiline: true },
    editionCard(editions, 'Assigned program'),
  ] as const;

/**
 * Shared by programs and future selves; the three params are field names of the record, so a
 * change here affects both.
 */
export const QUIZ_CARD = {
  editor: 'text',
  title: 'Choice for quizzes',
  params: ['answerQuestionInterest', 'answerQuestionIssueShortTerm', 'answerQuestionIssueLongTerm'],
} as const;

/** Icons are mostly white, so the card shows them on the record's colour, as the app does. */
export const iconCard = (folder: ImageFolder, { backgroundColor }: { backgroundColor?: string }) => ({
  ...smallPictureCard('App Icon', 'icon', folder),
  backgroundColor,
});

/**
 * Plain text and no field, since other records refer to this value and a change would break their
 * links.
 */
export function UniqueValue({ value }: { value: string }) {
  return (
    <Typography>
      Unique ID value: <b>{value}</b>
    </Typography>
  );
}

/** Copies the record under a value that is typed. */
export function DuplicateInto({ collection }: { collection: CollectionReference<unknown> }) {
  // Reads the record from the editor around it, so this component has to be rendered within one.
  const record = useBinding({}).content;
  const [value, setValue] = useState('');

  // The check comes first and throws when the value is taken, so that no copy is written. The
  // fields given last set the copy apart: its own value, not public, and a creation time from the
  // server's clock.
  async function copy() {
    await refuseTakenValue(collection, value);
    await copyRecord<unknown>(collection, record, { value, public: false, createdAt: serverTimestamp() });
  }

  // The button appears once something is typed, so an empty value is never copied.
  return (
    <Stack sx={{ alignItems: 'start', gap: 1.5, marginTop: 2 }}>
      <Typography>Duplicate into: </Typography>
      <TextField
        fullWidth
        size="small"
        label="id title"
        placeholder="id text"
        value={value}
        onChange={({ target }) => setValue(target.value)}
      />
      {value && (
        <DeedButton deed={copy} doneText={COPIED_TEXT}>
          Duplicate
        </DeedButton>
      )}
    </Stack>
  );
}
