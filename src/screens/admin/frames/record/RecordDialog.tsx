import type { ReactNode } from 'react';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { RecordCards, type RecordCardsProps } from './RecordCards';

export interface DialogState {
  open: boolean;
  onClose(): void;
}

interface Props<T> extends RecordCardsProps<T>, DialogState {
  title?: string;
  /** Buttons that stay in sight below the cards. */
  actions?: ReactNode;
}

/** The editor of one record. Each card saves by itself, so the dialog has no "Save". */
export function RecordDialog<T extends object>({
  open,
  onClose,
  title = 'Modify Content',
  heading = 'Content',
  actions,
  ...cards
}: Props<T>) {
  return (
    <SideDialog open={open} onClose={onClose} title={title} actions={actions}>
      <RecordCards heading={heading} {...cards} />
    </SideDialog>
  );
}
