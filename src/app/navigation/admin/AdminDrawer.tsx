/*
 * Draws the side drawer of the administration pages: a logo that leads home, a greeting, the
 * grouped links and the two legal pages. It keeps no state, so the parent owns open and must
 * change it in onClose. The click handler sits on the nav element, where clicks on the links
 * inside it arrive by bubbling. That is why no link closes the drawer by itself, and why a click
 * on the greeting closes it too.
 */
import Box from '@mui/material/Box';
import Divider from '@mui/material/Divider';
import Drawer from '@mui/material/Drawer';
import ListItemButton from '@mui/material/ListItemButton';
import { styled } from '@mui/material/styles';
import { Fragment } from 'react';
import { Link, NavLink } from 'react-router';
import { displayName } from '@/core/data/user/names';
import { useCloseOnBack } from '@/core/platform/back/useCloseOnBack';
import { ROUTES } from '@/core/routes';
import { settings } from '@/core/settings';
import { logoImage } from '@/core/widgets/media';
import { ADMIN_DRAWER_LINKS } from './adminDrawerLinks';

/**
 * NavLink sets aria-current on the link that matches the path, and the gold rule relies on it. The
 * hover colour appends 29 as a hex opacity, 41 of 255 or about 16 %, so themeGold has to be a
 * six-digit hex colour.
 */
const Entry = styled(ListItemButton)(({ theme: { palette } }) => ({
  padding: '7px 24px',
  fontWeight: 700,
  '&&': { color: 'inherit', textDecoration: 'none' },
  '&:hover': { backgroundColor: `${palette.themeGold}29` },
  '&&[aria-current]': {
    '--focus-ring': palette.black,
    backgroundColor: palette.themeGold,
    color: palette.black,
  },
})) as typeof ListItemButton;

/**
 * The app stays open in its own tab, and the new page gets neither window.opener nor a referrer.
 */
const NEW_TAB = { target: '_blank', rel: 'noopener noreferrer' };

interface Props {
  username?: string;
  open: boolean;
  onClose(): void;
}

/** Black and yellow in every theme, so that staff see at a glance where they are. */
export function AdminDrawer({ username, open, onClose }: Props) {
  // The drawer stays mounted while closed, so the hook is told the present state, unlike in
  // PopUpMenu.
  useCloseOnBack(open, onClose);

  return (
    <Drawer
      open={open}
      onClose={onClose}
      slotProps={{
        paper: {
          'aria-label': 'Menu',
          sx: {
            '--focus-ring': 'currentColor',
            width: 260,
            pt: 'env(safe-area-inset-top)',
            bgcolor: 'common.black',
            color: 'themeGold',
          },
        },
      }}
    >
      <Box component="nav" aria-label="Administration" onClick={onClose} sx={{ pb: 2 }}>
        <Box
          component={Link}
          to={ROUTES.HOME}
          sx={{ display: 'grid', placeItems: 'center', p: 2, bgcolor: 'themeGold' }}
        >
          <Box component="img" src={logoImage} alt="logo in drawer" sx={{ height: 48, maxWidth: '100%' }} />
        </Box>
        <Box sx={{ px: 3, pt: 2, pb: 1, color: 'white', overflowWrap: 'anywhere' }}>
          Hi, {displayName(username)}
        </Box>
        {ADMIN_DRAWER_LINKS.map((links) => (
          <Fragment key={links[0]?.route}>
            {links.map(({ label, route }) => (
              <Entry key={route} component={NavLink} to={route}>
                {label}
              </Entry>
            ))}
            <Divider sx={{ my: 1 }} />
          </Fragment>
        ))}
        <Entry href={settings.links.terms} {...NEW_TAB}>
          Terms
        </Entry>
        <Entry href={settings.links.privacy} {...NEW_TAB}>
          Privacy
        </Entry>
      </Box>
    </Drawer>
  );
}
