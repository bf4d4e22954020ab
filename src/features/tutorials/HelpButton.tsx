import HelpIcon from '@mui/icons-material/HelpOutlineOutlined';
import IconButton from '@mui/material/IconButton';
import { useState } from 'react';
import { TutorialsDialog } from './TutorialsDialog';

/** Opens the tutorials on a topic family. `about` tells the help buttons of one screen apart. */
export function HelpButton({ family, about }: { family: string; about: string }) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <IconButton
        aria-label={`Help: ${about}`}
        onClick={() => setOpen(true)}
        sx={{ m: -1, color: 'mutedText' }}
      >
        <HelpIcon fontSize="small" />
      </IconButton>
      <TutorialsDialog open={open} badgeFamily={family} onClose={() => setOpen(false)} />
    </>
  );
}
