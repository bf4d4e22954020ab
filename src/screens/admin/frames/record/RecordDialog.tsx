import type { ReactNode } from 'react';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { RecordCards, type RecordCardsProps } from './RecordCards';

export interface DialogState {
  open: boolean;
  onClose(): void;
}

/** What the editor of one kind of record takes from its host. */
export interface EditorProps extends DialogState {
  /** The document id. */
  id: string;
}

interface Props<T> extends RecordCardsProps<T>, DialogState {
  title?: string;
  /** Buttons that stay in sight below the cards. */
  actions?: ReactNode;
  isAtEdge?: boolean;
}

/** The editor of one record. Each card saves by itself, so the dialog has no "Save". */
export function RecordDialog<T extends object>({
  open,
  onClose,
  title = 'Modify Content',
  heading = 'Content',
  actions,
  isAtEdge,
  ...cards
}: Props<T>) {
  return (
    <SideDialog open={open} onClose={onClose} title={title} actions={actions} isAtEdge={isAtEdge}>
      <RecordCards heading={heading} {...cards} />
    </SideDialog>
  );
}
