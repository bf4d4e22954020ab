/*
 * Draws a button for each label and keeps the open state of the side dialog that they share.
 */
import Button from '@mui/material/Button';
import { type ReactNode, useState } from 'react';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { Contained } from '@/core/widgets/status/Contained';

interface Props {
  /** One button for each. */
  labels: string[];
  /**
   * The same heading whichever button was used.
   */
  title: string;
  children: ReactNode;
}

/** Buttons that open one dialog. */
export function DialogButtons({ labels, title, children }: Props) {
  // Does not record which button was pressed. Labels must differ, since they also serve as keys.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      {labels.map((label) => (
        <Button key={label} onClick={() => setOpen(true)} sx={{ marginRight: 1 }}>
          {label}
        </Button>
      ))}
      <SideDialog open={isOpen} onClose={() => setOpen(false)} title={title}>
        <Contained>{children}</Contained>
      </SideDialog>
    </>
  );
}
