import Button from '@mui/material/Button';
import type { DialogProps } from '@mui/material/Dialog';
import Stack from '@mui/material/Stack';
import type { ReactNode } from 'react';
import { useSave } from '@/core/data/useSave';
import { SaveStatus } from '../status/SaveStatus';
import { CancelButton } from './CancelButton';
import { SmallDialog } from './SmallDialog';

interface Props {
  /** A host that keeps the dialog drawn lets it fade, and a save that waits goes on behind it. */
  open?: boolean;
  title: string;
  maxWidth?: DialogProps['maxWidth'];
  saveLabel?: string;
  savingText?: string;
  /** Colours a button that takes something away. */
  isLoss?: boolean;
  maySave?: boolean;
  /** The dialog closes when this has succeeded. Otherwise it stays, with the error's message. */
  onSave(): Promise<unknown>;
  onClose(): void;
  children: ReactNode;
}

/** The open dialog of an editable row: fields, a message line, "Cancel" and "Save". Its host keeps any longer text. */
export function EditDialog({
  open = true,
  title,
  maxWidth,
  saveLabel = 'Save',
  savingText,
  isLoss,
  maySave = true,
  onSave,
  onClose,
  children,
}: Props) {
  const { state, busy, save, reset } = useSave();

  function close() {
    if (!busy) reset();
    onClose();
  }

  async function submit() {
    // The second tap of a double tap may reach the dialog while it fades.
    if (open && maySave && (await save(onSave))) onClose();
  }

  return (
    <SmallDialog
      open={open}
      title={title}
      maxWidth={maxWidth}
      busy={busy}
      onClose={close}
      onSubmit={submit}
      status={<SaveStatus state={state} savingText={savingText} />}
      actions={
        <>
          <CancelButton busy={busy} onClick={close} />
          <Button
            type="submit"
            variant="contained"
            color={isLoss ? 'error' : undefined}
            loading={busy}
            disabled={!maySave}
          >
            {saveLabel}
          </Button>
        </>
      }
    >
      <Stack sx={{ gap: 2, paddingTop: 1 }}>{children}</Stack>
    </SmallDialog>
  );
}
