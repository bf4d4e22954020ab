/*
 * Draws the toolbar of the administration pages, with buttons for the menu, the way back to the
 * app and signing out. The drawer is rendered only for a user who passes isAdmin.
 */
import MenuIcon from '@mui/icons-material/MenuRounded';
import AppBar from '@mui/material/AppBar';
import Button from '@mui/material/Button';
import Toolbar from '@mui/material/Toolbar';
import { useState } from 'react';
import { Link } from 'react-router';
import { isAdmin } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { ROUTES } from '@/core/routes';
import { SignOutButton } from '@/screens/accounts/SignOutButton';
import { AdminDrawer } from './AdminDrawer';

export function AdminNavigation() {
  const user = useSessionUser();
  // Held here because the button that opens the drawer and the drawer itself are siblings. The
  // drawer sets it back through onClose, which also runs when one of its links is clicked.
  const [open, setOpen] = useState(false);

  return (
    <AppBar position="static" elevation={0}>
      <Toolbar sx={{ px: 1, whiteSpace: 'nowrap', '& > .MuiButton-root': { px: { xs: 1.5, sm: 2.5 } } }}>
        <Button color="inherit" startIcon={<MenuIcon />} onClick={() => setOpen(true)}>
          Menu
        </Button>
        <Button color="inherit" component={Link} to={ROUTES.HOME} sx={{ ml: 'auto' }}>
          Go to App
        </Button>
        <SignOutButton color="inherit" />
      </Toolbar>
      {isAdmin(user) && <AdminDrawer username={user.username} open={open} onClose={() => setOpen(false)} />}
    </AppBar>
  );
}
