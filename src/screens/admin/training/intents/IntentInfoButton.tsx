/*
 * Puts a small info button beside an intent's name and opens the details of that class. Each
 * button keeps its own open state.
 */
import InfoIcon from '@mui/icons-material/InfoOutlined';
import IconButton from '@mui/material/IconButton';
import { useState } from 'react';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';

/**
 * The dynamic import keeps the dialog's code, with its editors, out of the code that shows the
 * button.
 */
const IntentInfoDialog = lazyDialog(() => import('./IntentInfoDialog'), 'IntentInfoDialog');

export function IntentInfoButton({ name }: { name: string }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <IconButton size="small" aria-label={`Details of ${name}`} onClick={() => setIsOpen(true)}>
        <InfoIcon fontSize="small" />
      </IconButton>
      <IntentInfoDialog open={isOpen} onClose={() => setIsOpen(false)} intentClassName={name} />
    </>
  );
}

/** For `besideOption` of a multi-select whose options are intents. */
export const intentDetails = (name: string) => <IntentInfoButton name={name} />;
