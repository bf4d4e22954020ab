import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import type { ReactNode } from 'react';
import { useSave } from '@/core/data/useSave';
import { SaveStatus } from '../status/SaveStatus';
import { SmallDialog } from './SmallDialog';

interface Props {
  title: string;
  /** The dialog closes when this has succeeded. Otherwise it stays, with the error's message. */
  onSave(): Promise<unknown>;
  onClose(): void;
  children: ReactNode;
}

/** The open dialog of an editable row: fields, a message line, "Cancel" and "Save". */
export function EditDialog({ title, onSave, onClose, children }: Props) {
  const { state, busy, save } = useSave();
  return (
    <SmallDialog
      open
      title={title}
      onClose={onClose}
      onSubmit={async () => (await save(onSave)) && onClose()}
      actions={
        <>
          <Button variant="outlined" onClick={onClose}>
            Cancel
          </Button>
          <Button type="submit" variant="contained" loading={busy}>
            Save
          </Button>
        </>
      }
    >
      {/* The dialog closes when the write is stored, and would take along what was typed in the meantime. */}
      <Stack inert={busy} sx={{ gap: 2, paddingTop: 1 }}>
        {children}
      </Stack>
      <SaveStatus state={state} />
    </SmallDialog>
  );
}
