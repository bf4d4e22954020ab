/*
 * Shows a form for one new line and stores it in the class that was picked or typed. Saving checks
 * the three values, builds the line for the current module scope and writes it under a new id,
 * with `useDeed` running the work and supplying the busy state and the status line. The dialog
 * stays open afterwards, so it keeps track of the text last stored to tell saved work from
 * unsaved.
 */
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import TextField from '@mui/material/TextField';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { CancelButton } from '@/core/widgets/dialogs/CancelButton';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import { isSecondClick } from '@/core/widgets/isSecondClick';
import { SelectField } from '@/screens/admin/frames/browse/SelectField';
import { authorName } from '@/screens/admin/frames/record/authorName';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import { addedText, addLines } from '../lineWrites';
import type { ModuleScope } from '../ModuleScope';
import { typedLine } from './moduleLines';

interface Props {
  scope: ModuleScope;
  classes: string[];
  onClose(): void;
}

/** Stays open after a save, for the next line. */
export function AddLineDialog({ scope, classes, onClose }: Props) {
  const gateway = useGateway();
  const user = useSessionUser();
  const [text, setText] = useState('');
  // The text of the last save. The dialog holds work only while the field differs from it, so an
  // untouched form and a form just saved both count as having nothing to lose.
  const [stored, setStored] = useState('');
  const [author, setAuthor] = useState(authorName(user));
  // The list and the text field below it share this state. Picking a class fills the field, and
  // typing allows a class that the list does not have.
  const [utteranceClass, setClass] = useState('utter_ask_quiz');
  const { run, busy, statusLine } = useDeed();

  async function store() {
    // Values of blanks alone count as missing. The error is thrown before anything is written.
    if ([text, author, utteranceClass].some((value) => !value.trim())) {
      throw new Error('All three values have to be defined to add a class');
    }
    // Uses `addLines` and not `storeLine`, so no free slot is filled, even for staff. The class is
    // trimmed because it becomes part of a path.
    await addLines(gateway, [typedLine(utteranceClass.trim(), text, author, scope)]);
    setStored(text);
    return addedText(utteranceClass.trim());
  }

  // Each save makes a new id, so a double click on Save could store the line twice. The button
  // cancels the submit of a second click for that reason.
  return (
    <SmallDialog
      open
      maxWidth="sm"
      busy={busy}
      holdsWork={() => text !== stored}
      title="Add a new item"
      onClose={onClose}
      onSubmit={() => run(store)}
      status={statusLine}
      actions={
        <>
          <CancelButton busy={busy} onClick={onClose} />
          <Button
            type="submit"
            variant="contained"
            loading={busy}
            onClick={(event) => isSecondClick(event) && event.preventDefault()}
          >
            Save
          </Button>
        </>
      }
    >
      <Stack sx={{ gap: 2, paddingTop: 1 }}>
        <TextField
          autoFocus
          label="Message"
          placeholder="Enter text"
          value={text}
          onChange={({ target }) => setText(target.value)}
        />
        <TextField
          label="Author of Question"
          placeholder="Enter value (small letters, no space)"
          value={author}
          onChange={({ target }) => setAuthor(target.value)}
        />
        <SelectField
          label="3. Select utterance"
          options={classes}
          value={utteranceClass}
          onChange={setClass}
        />
        <TextField
          label="Utterance Class"
          placeholder="utter_"
          value={utteranceClass}
          onChange={({ target }) => setClass(target.value)}
        />
      </Stack>
    </SmallDialog>
  );
}
