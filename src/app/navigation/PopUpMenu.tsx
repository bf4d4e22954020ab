/*
 * Shows groups of entries in a menu hung on the given element. It has no closed state: a parent
 * mounts it to open it and must unmount it when onClose is called. Choosing an entry closes the
 * menu first, then starts the tutorial, scrolls or navigates.
 */
import Badge from '@mui/material/Badge';
import Divider from '@mui/material/Divider';
import ListItemIcon from '@mui/material/ListItemIcon';
import Menu from '@mui/material/Menu';
import MenuItem from '@mui/material/MenuItem';
import { useLocation, useNavigate } from 'react-router';
import { useCloseOnBack } from '@/core/platform/back/useCloseOnBack';
import { spokenName } from '@/features/support/unread';
import { isCurrent, type MenuEntry } from './menus';
import { scrollToPageRoot } from './scrollToPageRoot';

interface Props {
  groups: MenuEntry[][];
  anchor: HTMLElement;
  /** For a bar at the bottom of the window. */
  opensUpwards?: boolean;
  onClose(): void;
  /**
   * Without this handler a tutorial entry only closes the menu.
   */
  onTutorial?(): void;
}

/**
 * Hover is named beside the resting state, so the gold stays under the pointer.
 */
const CURRENT = { '&&, &&:hover': { bgcolor: 'themeGold', color: 'black' } };

export function PopUpMenu({ groups, anchor, opensUpwards, onClose, onTutorial }: Props) {
  const { pathname } = useLocation();
  const navigate = useNavigate();
  // The menu exists only while it is open, so the first argument can be a constant.
  useCloseOnBack(true, onClose);

  // The current page is tested before the route, so choosing it again scrolls and adds no second
  // step to the history.
  function choose(entry: MenuEntry) {
    onClose();
    if (entry.action === 'tutorial') onTutorial?.();
    else if (isCurrent(entry, pathname)) scrollToPageRoot();
    else if (entry.route) navigate(entry.route);
  }

  const item = (entry: MenuEntry) => (
    <MenuItem
      key={entry.label}
      aria-label={spokenName(entry)}
      onClick={() => choose(entry)}
      {...(isCurrent(entry, pathname) && { 'aria-current': 'page', sx: CURRENT })}
    >
      {entry.label}{' '}
      <ListItemIcon sx={{ order: -1 }}>
        <Badge color="error" badgeContent={entry.unread || undefined}>
          <entry.icon />
        </Badge>
      </ListItemIcon>
    </MenuItem>
  );

  // When opening upwards, the menu's bottom right corner meets the top right corner of the anchor.
  // The margin changes sign with the direction, so that it moves the paper away from the anchor
  // both ways.
  return (
    <Menu
      open
      anchorEl={anchor}
      onClose={onClose}
      anchorOrigin={{ vertical: opensUpwards ? 'top' : 'bottom', horizontal: 'right' }}
      transformOrigin={{ vertical: opensUpwards ? 'bottom' : 'top', horizontal: 'right' }}
      slotProps={{ paper: { sx: { minWidth: 200, mt: opensUpwards ? -1.5 : 1.5 } } }}
    >
      {groups.flatMap((group, index) => [
        index > 0 && <Divider key={`before ${group[0]?.label}`} />,
        ...group.map(item),
      ])}
    </Menu>
  );
}
