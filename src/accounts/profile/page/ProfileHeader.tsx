/*
 * Draws the heading of the settings page with a help button that opens the tutorials of the
 * "settings" family. The same content goes into one of two sticky shells, chosen by the isDesktop
 * flag of the caller.
 */
import AccountIcon from '@mui/icons-material/AccountCircle';
import HelpIcon from '@mui/icons-material/HelpOutlineOutlined';
import AppBar from '@mui/material/AppBar';
import Card from '@mui/material/Card';
import IconButton from '@mui/material/IconButton';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { TutorialsDialog } from '@/accounts/tutorials/TutorialsDialog';

const row = { display: 'flex', flexDirection: 'row', alignItems: 'center', gap: 1 };

/** The title with the help button: a card beside the settings on a desktop, else a bar above them. */
export function ProfileHeader({ isDesktop }: { isDesktop: boolean }) {
  // Kept here, above both shells, so that the tutorials stay open when a resized window swaps one
  // shell for the other.
  const [showsTutorials, setShowsTutorials] = useState(false);
  // The heading is an h1 in both shells and only its look changes. Its `flex: 1` pushes the help
  // button to the far end.
  const content = (
    <>
      <Typography
        variant={isDesktop ? 'h6' : 'h5'}
        component="h1"
        sx={{ flex: 1, textAlign: isDesktop ? 'left' : 'center' }}
      >
        Account Settings
      </Typography>
      <IconButton color="inherit" aria-label="Help" onClick={() => setShowsTutorials(true)}>
        <HelpIcon />
      </IconButton>
      <TutorialsDialog
        open={showsTutorials}
        badgeFamily="settings"
        onClose={() => setShowsTutorials(false)}
      />
    </>
  );

  return isDesktop ? (
    <Card sx={{ ...row, position: 'sticky', top: 96, margin: 2, padding: 1, paddingLeft: 2 }}>
      <AccountIcon />
      {content}
    </Card>
  ) : (
    <AppBar position="sticky" sx={{ ...row, opacity: 0.94, padding: '4px 8px 4px 56px' }}>
      {content}
    </AppBar>
  );
}
