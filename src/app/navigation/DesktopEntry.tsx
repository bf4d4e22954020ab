import Badge from '@mui/material/Badge';
import ButtonBase from '@mui/material/ButtonBase';
import { styled } from '@mui/material/styles';
import { type MouseEvent, memo } from 'react';
import { Link } from 'react-router';
import { reloadWhenReachable } from '@/core/platform/connection/reloadWhenReachable';
import { spokenName } from '@/features/support/unread';
import type { MenuAction } from './destinations';
import type { MenuEntry } from './menus';

const Entry = styled(ButtonBase)(({ theme: { palette, borderRadius } }) => ({
  // The label comes before the icon's counter, as it does in the spoken name.
  flexDirection: 'column-reverse',
  flexShrink: 0,
  gap: 3,
  minWidth: 66,
  height: 56,
  paddingInline: 6,
  borderRadius,
  fontSize: 12,
  fontWeight: 600,
  transition: 'background-color 0.15s',
  '&&': { color: 'inherit', textDecoration: 'none' },
  // A brand's button colour may be close to that of its bar.
  '& .MuiBadge-dot': { boxShadow: `0 0 0 1.5px ${palette.barText}` },
  '&:hover': { backgroundColor: `${palette.barText}1F` },
  '&&[aria-current]': {
    '--focus-ring': palette.black,
    backgroundColor: palette.themeGold,
    color: palette.black,
  },
})) as typeof ButtonBase;

interface Props {
  entry: MenuEntry;
  current: boolean;
  /** For an entry without a route. */
  onAction?(action: MenuAction, anchor: HTMLElement): void;
}

function reload(event: MouseEvent) {
  event.preventDefault();
  void reloadWhenReachable();
}

/** Memoised, so that a change of page draws two links anew and not the whole bar. */
export const DesktopEntry = memo(function DesktopEntry({ entry, current, onAction }: Props) {
  const { label, icon: Icon, route, action, unread, hinted } = entry;
  const face = current ? (
    <Icon />
  ) : (
    <>
      {label}{' '}
      <Badge {...(hinted ? { variant: 'dot' } : { color: 'error', badgeContent: unread || undefined })}>
        <Icon />
      </Badge>
    </>
  );

  if (route) {
    return (
      <Entry
        component={Link}
        to={route}
        aria-label={spokenName(entry)}
        {...(current && { 'aria-current': 'page', onClick: reload })}
      >
        {face}
      </Entry>
    );
  }
  return (
    <Entry
      aria-haspopup={action === 'appMenu' || action === 'staffMenu' ? 'menu' : undefined}
      onClick={(event) => action && onAction?.(action, event.currentTarget)}
    >
      {face}
    </Entry>
  );
});
