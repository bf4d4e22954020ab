import Button from '@mui/material/Button';
import type { ReactNode } from 'react';
import { useSave } from '@/core/data/useSave';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import type { Titles } from './newRecords';

interface Props {
  open: boolean;
  onClose(): void;
  title: string;
  /** The button's words. It is offered once they are given. */
  action: string | undefined;
  /** Missing while the draft lacks something. The dialog closes when it has succeeded. */
  create: (() => Promise<unknown>) | undefined;
  children: ReactNode;
}

/** The frame of the dialogs that add a program or a module. */
export function AddDialog({ action, create, children, ...dialog }: Props) {
  const { state, busy, save } = useSave();
  return (
    <SideDialog
      {...dialog}
      busy={busy}
      actions={
        action && (
          <>
            <SaveStatus state={state} />
            <Button
              loading={busy}
              disabled={!create}
              onClick={oncePerTap(async () => create && (await save(create)) && dialog.onClose())}
            >
              {action}
            </Button>
          </>
        )
      }
    >
      {children}
    </SideDialog>
  );
}

export const titlesOf = ({ text, explanationShort }: Partial<Titles>): Titles | undefined =>
  text && explanationShort ? { text, explanationShort } : undefined;
