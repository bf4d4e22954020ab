/*
 * Holds one table of the pages and actions that the navigation can offer, with the tests that
 * decide who sees them. An entry leads somewhere by its route, which becomes a link or a navigate
 * call, or by its action, which the component around it carries out. The tests only answer for a
 * given viewer and nothing is filtered here, so the code that builds a menu has to apply them.
 */
import AdminPanelSettings from '@mui/icons-material/AdminPanelSettingsOutlined';
import Article from '@mui/icons-material/ArticleOutlined';
import Explore from '@mui/icons-material/ExploreOutlined';
import Feedback from '@mui/icons-material/FeedbackOutlined';
import FlagOutlined from '@mui/icons-material/FlagOutlined';
import GridViewOutlined from '@mui/icons-material/GridViewOutlined';
import HelpOutline from '@mui/icons-material/HelpOutlineRounded';
import HomeOutlined from '@mui/icons-material/HomeOutlined';
import Logout from '@mui/icons-material/LogoutRounded';
import TaskAlt from '@mui/icons-material/TaskAltRounded';
import type { ComponentType } from 'react';
import type { InAppMessage } from '@/core/data/records/user';
import { hasRole, isAdmin, isCoach, isStaff, ROLES } from '@/core/data/session/roles';
import { ROUTES, type RoutePath } from '@/core/routes';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { AppGlyphIcon } from '@/core/widgets/pictures/AppGlyphIcon';
import type { Viewer } from './Viewer';

/**
 * DesktopEntry announces the two menu actions as opening a menu. DesktopNavigation takes an action
 * without a branch of its own for a menu name, so a new one needs a branch there.
 */
export type MenuAction = 'tutorial' | 'signOut' | 'appMenu' | 'staffMenu' | 'coachWebApp';

/**
 * Labels also serve as React keys in the desktop bar and the pop-up menu, so two entries of one
 * group must not share a label.
 */
export interface Destination {
  label: string;
  icon: ComponentType;
  /** The icon while this is not the current page, where it differs. */
  idleIcon?: ComponentType;
  /**
   * Each entry of the table has either a route or an action. DesktopEntry tests the route first,
   * so an entry with both would become a link there.
   */
  route?: RoutePath;
  action?: MenuAction;
  /** The kind of unread notices that it counts. */
  counter?: InAppMessage['type'];
  /** Without a test, everybody sees it. */
  shownTo?: (viewer: Viewer) => boolean;
}

/**
 * This test and the next look at the user alone, so they give the same answer inside and outside a
 * browser.
 */
const coaches = ({ user }: Viewer) => isCoach(user);
const staff = ({ user }: Viewer) => isStaff(user);
/**
 * The role is not enough: outside a browser this is false for admins too, and the entries that use
 * it fail their test.
 */
const admins = ({ user, inBrowser }: Viewer) => isAdmin(user) && inBrowser;
/**
 * All three conditions must hold, and a missing list of programs counts like an empty one. For a
 * coach admin in a browser, two programs give Boolean(2), which is true, and none give Boolean(0),
 * which is false. The conversion is needed because shownTo must return a boolean and not a number
 * or undefined.
 */
const creators = ({ user, inBrowser }: Viewer) =>
  hasRole(user, ROLES.COACHADMIN) && inBrowser && Boolean(user.adminPrograms?.length);

/** Everything that a bar or menu can offer. `menus.ts` says which stands where. */
export const DESTINATIONS = {
  home: { label: 'Home', route: ROUTES.HOME, icon: PAGE_ICONS.Home, idleIcon: HomeOutlined },
  program: { label: 'Program', route: ROUTES.PROGRAM, icon: Explore },
  chat: { label: 'AI Coach', route: ROUTES.ROUTINE, icon: PAGE_ICONS.Chat },
  goals: { label: 'Goals', route: ROUTES.JOURNAL, icon: PAGE_ICONS.Goals, idleIcon: FlagOutlined },
  modules: { label: 'Modules', route: ROUTES.CONTENT, icon: PAGE_ICONS.Modules, idleIcon: GridViewOutlined },
  discuss: { label: 'Discuss', route: ROUTES.MESSAGES, icon: PAGE_ICONS.Discuss, counter: 'MESSAGES' },
  insights: { label: 'Insights', route: ROUTES.STATS, icon: PAGE_ICONS.Insights },
  support: { label: 'Support', route: ROUTES.SUPPORT, icon: PAGE_ICONS.Support, counter: 'SUPPORT' },
  settings: { label: 'Settings', route: ROUTES.PROFILE, icon: PAGE_ICONS.Settings },
  tutorial: { label: 'Tutorial', action: 'tutorial', icon: HelpOutline },
  signOut: { label: 'Sign-out', action: 'signOut', icon: Logout },

  users: { label: 'Users', route: ROUTES.COACH, icon: PAGE_ICONS.Users, shownTo: coaches },
  creator: { label: 'Creator', route: ROUTES.COACH_CONTENT, icon: PAGE_ICONS.Creator, shownTo: creators },
  app: { label: 'App', action: 'appMenu', icon: AppGlyphIcon, shownTo: coaches },

  admin: { label: 'Admin', action: 'staffMenu', icon: AdminPanelSettings, shownTo: staff },
  contents: { label: 'Contents', route: ROUTES.ADMIN_CONTENTS, icon: Article, shownTo: admins },
  userChats: {
    label: 'User Chats',
    route: ROUTES.ADMIN_DIALOGUES,
    icon: AdminPanelSettings,
    shownTo: admins,
  },
  userFeedback: { label: 'User Feedback', route: ROUTES.ADMIN_FEEDBACKS, icon: Feedback, shownTo: admins },
  userTasks: { label: 'User Tasks', route: ROUTES.ADMIN_TASKS, icon: TaskAlt, shownTo: admins },
} satisfies Record<string, Destination>;
