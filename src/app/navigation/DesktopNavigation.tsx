/*
 * Draws the desktop header: logo, title with the user's name, XP progress for those who are not
 * coaches, and groups of entries. The viewer decides which groups topBar builds, and the path
 * decides which entry is current. Entries without a route report their action to run, which
 * carries it out or stores the name of a menu with the element to hang it on. That stored value
 * mounts the pop-up menu, and closing the menu clears it.
 */
import Box from '@mui/material/Box';
import { useTheme } from '@mui/material/styles';
import { Fragment, useMemo, useState } from 'react';
import { Link, useLocation } from 'react-router';
import { isCoach } from '@/core/data/session/roles';
import { useSignOut } from '@/core/data/session/useSignOut';
import { displayName } from '@/core/data/user/names';
import { openExternal } from '@/core/platform/openExternal';
import { ROUTES } from '@/core/routes';
import { settings } from '@/core/settings';
import { placeholderImage } from '@/core/widgets/media';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { TutorialsDialog } from '@/features/tutorials/TutorialsDialog';
import { XPProgressBar } from '@/features/xp/XPProgressBar';
import { DesktopEntry } from './DesktopEntry';
import type { MenuAction } from './destinations';
import { LazyPopUpMenu } from './LazyPopUpMenu';
import { appMenu, isCurrent, staffMenu, topBar } from './menus';
import { useViewer } from './useViewer';
import type { Viewer } from './Viewer';

/**
 * Looked up by path. Elsewhere the result is undefined, which React draws as nothing, so the name
 * stands alone.
 */
const TITLES: Record<string, string> = {
  [ROUTES.COACH]: 'Users Panel - ',
  [ROUTES.COACH_CONTENT]: 'Creator Tool - ',
};
/**
 * The keys equal the two actions that open a menu, so run can store the action itself as the
 * menu's name.
 */
const MENUS = { appMenu, staffMenu };

export function DesktopNavigation() {
  const viewer = useViewer();
  const { pathname } = useLocation();
  const { styles } = useTheme();
  const signOut = useSignOut();
  const [menu, setMenu] = useState<{ name: keyof typeof MENUS; anchor: HTMLElement }>();
  const [tutorialOpen, setTutorialOpen] = useState(false);
  // DesktopEntry is memoised and compares its entry by identity, so the groups are kept until the
  // viewer changes and not rebuilt with each new path.
  const groups = useMemo(() => topBar(viewer), [viewer]);
  const coaches = isCoach(viewer.user);

  // This function is new on each render, so it goes only to entries with an action. Links get
  // undefined instead, and their memo holds. The last branch takes what the others leave, which
  // must be a key of MENUS.
  function run(action: MenuAction, anchor: HTMLElement) {
    if (action === 'tutorial') setTutorialOpen(true);
    else if (action === 'signOut') signOut();
    else if (action === 'coachWebApp') openCoachWebApp();
    else setMenu({ name: action, anchor });
  }

  return (
    <Box
      component="header"
      sx={[
        pathname === ROUTES.COACH_CONTENT ? styles.AppBarDesktopCoach : styles.AppBarDesktop,
        { inset: '0 0 auto', zIndex: 'appBar', height: 72, px: 2, boxShadow: 3 },
        { display: 'flex', alignItems: 'center', gap: 2 },
      ]}
    >
      <Logo viewer={viewer} />
      <Box
        sx={{
          flex: 1,
          fontSize: 18,
          fontWeight: 700,
          whiteSpace: 'nowrap',
          overflow: 'hidden',
          textOverflow: 'ellipsis',
        }}
      >
        {TITLES[pathname]}
        {displayName(viewer.user.username)}
      </Box>
      {!coaches && <XPProgressBar animateEveryPoint={false} />}
      <Box component="nav" aria-label="Main" sx={{ display: 'flex', alignItems: 'center', gap: 0.25 }}>
        {groups.map((group, index) => (
          <Fragment key={group[0]?.label}>
            {(index > 0 || !coaches) && <Box sx={{ height: 32, mx: 0.75, borderLeft: 1, opacity: 0.25 }} />}
            {group.map((entry) => (
              <DesktopEntry
                key={entry.label}
                entry={entry}
                current={isCurrent(entry, pathname)}
                onAction={entry.action && run}
              />
            ))}
          </Fragment>
        ))}
      </Box>
      {menu && (
        <LazyPopUpMenu
          groups={MENUS[menu.name](viewer)}
          anchor={menu.anchor}
          onClose={() => setMenu(undefined)}
        />
      )}
      <TutorialsDialog
        open={tutorialOpen}
        badgeFamily={coaches ? 'teams' : 'total'}
        onClose={() => setTutorialOpen(false)}
      />
    </Box>
  );
}

function Logo({ viewer: { brand, user } }: { viewer: Viewer }) {
  // The brand's logo goes before the user's, and an address of ten characters or fewer is passed
  // over, as is an undefined one. With no brand logo and a user address of 40 characters, the
  // user's is taken. If neither passes, src is undefined.
  const logo = [brand.programLogo, user.programLogo].find((address = '') => address.length > 10);
  return (
    <Link to={ROUTES.HOME}>
      <OutsidePicture
        src={logo}
        fallback={placeholderImage}
        alt="growth program"
        sx={({ palette, borderRadius }) => ({
          display: 'block',
          width: 48,
          height: 48,
          objectFit: 'contain',
          borderRadius: `${borderRadius}px`,
          backgroundColor: palette.darkMode ? palette.themeLightGrey : undefined,
        })}
      />
    </Link>
  );
}

function openCoachWebApp() {
  window.name = 'Orvana';
  // Without a configured coach host, the present host is used. The route follows the #, so the
  // browser keeps it as a fragment and does not send it to the server.
  openExternal(`https://${settings.coachHosts[0] ?? window.location.host}/#${ROUTES.ADMIN_FEEDBACKS}`);
}
