/*
 * Draws the bottom bar for phones: the entries that bottomBar picks for the viewer, then a button
 * that opens a menu with further ones. Pressing that button stores its element as the anchor,
 * which mounts the pop-up menu, and closing the menu clears it. The tutorial dialog is held here
 * and not in the menu, because the menu is unmounted as soon as an entry is chosen.
 */
import MoreHoriz from '@mui/icons-material/MoreHorizRounded';
import Person from '@mui/icons-material/PersonOutlineRounded';
import Badge from '@mui/material/Badge';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import { styled, useTheme } from '@mui/material/styles';
import { memo, useMemo, useState } from 'react';
import { Link, useLocation } from 'react-router';
import { ROUTES } from '@/core/routes';
import { readableColor } from '@/core/widgets/readableColor';
import { spokenName } from '@/features/support/unread';
import { TutorialsDialog } from '@/features/tutorials/TutorialsDialog';
import { LazyPopUpMenu } from './LazyPopUpMenu';
import { bottomBar, isCurrent, type MenuEntry, moreMenu } from './menus';
import { scrollToPageRoot } from './scrollToPageRoot';
import { useViewer } from './useViewer';

/**
 * Typed as plain strings so that includes accepts whatever path the location holds.
 */
const PAGES_OF_THE_MENU: string[] = [ROUTES.STATS, ROUTES.PROFILE, ROUTES.MESSAGES, ROUTES.SUPPORT];

const Entry = styled(ButtonBase)(({ theme: { palette, borderRadius } }) => ({
  flexDirection: 'column',
  gap: 2,
  // With large text a long label takes room from the short ones.
  flex: '1 0 0',
  minWidth: 'max-content',
  maxWidth: 96,
  height: 54,
  borderRadius,
  fontSize: 12,
  lineHeight: 1.2,
  fontWeight: 600,
  '& svg': { width: 24, height: 24 },
  '&&': { color: 'inherit', textDecoration: 'none' },
  '&&[aria-current]': { color: readableColor(palette.themeGold, palette.backTertiary) },
})) as typeof ButtonBase;

/**
 * Builds on Entry but keeps its own width, and the negative margin lifts it above its neighbours,
 * which are 10 pixels lower in height. Its colour must stand under the doubled selector, because
 * Entry sets a colour there and a plain rule would lose to it.
 */
const CentreButton = styled(Entry)(({ theme: { palette } }) => ({
  '--focus-ring': palette.themeDarkBlue,
  flex: 'none',
  gap: 0,
  minWidth: 64,
  height: 64,
  marginTop: -12,
  paddingInline: '0.25em',
  borderRadius: 32,
  backgroundColor: palette.themeNaviGrey,
  boxShadow: `0 0 0 4px ${palette.backTertiary}`,
  '&&': { color: palette.themeDarkBlue, textDecoration: 'none' },
})) as typeof ButtonBase;

export function MobileNavigation() {
  const viewer = useViewer();
  const { pathname } = useLocation();
  const { styles } = useTheme();
  // MobileEntry is memoised on its entry, so the list has to stay the same object from page to
  // page.
  const entries = useMemo(() => bottomBar(viewer), [viewer]);
  const [anchor, setAnchor] = useState<HTMLElement>();
  const [tutorialOpen, setTutorialOpen] = useState(false);

  const isOnMenuPage = PAGES_OF_THE_MENU.includes(pathname);
  // The button counts new messages only on the pages listed above. With three of them it reads
  // "More" with a 3 there, and "Me" without a number on any other path. A missing list counts as
  // 0, and the badge turns 0 into undefined.
  const more = isOnMenuPage
    ? { label: 'More', Icon: MoreHoriz, unread: viewer.user.newMessages?.length ?? 0 }
    : { label: 'Me', Icon: Person, unread: 0 };

  return (
    <Box component="nav" aria-label="Main" sx={[styles.AppBarMobile, { zIndex: 'appBar' }]}>
      <Box
        sx={{
          display: 'flex',
          justifyContent: 'space-around',
          maxWidth: 640,
          height: 56,
          mx: 'auto',
          pt: 0.5,
        }}
      >
        {entries.map((entry) => (
          <MobileEntry key={entry.route} entry={entry} current={isCurrent(entry, pathname)} />
        ))}
        <Entry
          aria-label={spokenName(more)}
          aria-haspopup="menu"
          onClick={(event) => setAnchor(event.currentTarget)}
          sx={{ flexDirection: 'column-reverse' }}
        >
          {more.label}{' '}
          <Badge color="error" badgeContent={more.unread || undefined}>
            <more.Icon />
          </Badge>
        </Entry>
      </Box>
      {anchor && (
        <LazyPopUpMenu
          groups={moreMenu(viewer)}
          anchor={anchor}
          opensUpwards
          onClose={() => setAnchor(undefined)}
          onTutorial={() => setTutorialOpen(true)}
        />
      )}
      <TutorialsDialog open={tutorialOpen} onClose={() => setTutorialOpen(false)} />
    </Box>
  );
}

/** Of a step from screen to screen, only the entries that it leaves and reaches take notice. */
const MobileEntry = memo(function MobileEntry({ entry, current }: { entry: MenuEntry; current: boolean }) {
  // The idle icon falls back to the main one, so icon has to be taken out before it. Route is
  // optional in the type, hence the default.
  const { label, icon: Icon, idleIcon: IdleIcon = Icon, route = ROUTES.HOME } = entry;
  // The current entry is a button and not a link: pressing it calls scrollToPageRoot and leaves
  // the path alone. This return comes before the choice of CentreButton, so the routine entry has
  // the raised round shape only while another page is open.
  if (current) {
    return (
      <Entry aria-current="page" onClick={scrollToPageRoot}>
        <Icon />
        {label}
      </Entry>
    );
  }
  const Button = route === ROUTES.ROUTINE ? CentreButton : Entry;
  return (
    <Button component={Link} to={route}>
      <IdleIcon />
      {label}
    </Button>
  );
});
