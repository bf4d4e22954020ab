/** Which destinations stand in which bar or menu, for whom. Lists in a list are set apart by dividers. */

import { isCoach } from '@/core/data/session/roles';
import { countsAsFilled, isAddress } from '@/core/data/storedText';
import { featureUnlock } from '@/core/data/user/featureUnlock';
import { isInTeam } from '@/core/data/user/teamsOf';
import { ROUTES } from '@/core/routes';
import { AppGlyphIcon } from '@/core/widgets/pictures/AppGlyphIcon';
import { unreadOf } from '@/features/support/unread';
import { DESTINATIONS, type Destination } from './destinations';
import type { Viewer } from './Viewer';

/**
 * The unread count is worked out by offer() for one viewer, so an entry is a snapshot, unlike the
 * shared Destination it is copied from.
 */
export interface MenuEntry extends Destination {
  unread: number;
  /** Carries a dot that invites a visit. */
  hinted?: boolean;
}

/**
 * A false stands for a destination that a condition has ruled out, so lists can be written with &&
 * and offer() drops the gaps.
 */
type Candidate = (Destination & Pick<MenuEntry, 'hinted'>) | false;

const { home, program, chat, goals, modules, discuss, insights, support, settings, tutorial, signOut } =
  DESTINATIONS;
const { users, creator, app, admin, contents, userChats, userFeedback, userTasks } = DESTINATIONS;
const ADMIN_PAGES = [contents, userChats, userFeedback, userTasks];
const CHATS_BEFORE_INSIGHTS = 4;

/**
 * Every menu passes through here. A destination without shownTo is open to everybody, and only a
 * strict false from shownTo hides one.
 */
function offer(viewer: Viewer, ...groups: Candidate[][]): MenuEntry[][] {
  const toEntry = (candidate: Candidate): MenuEntry[] => {
    if (!candidate || candidate.shownTo?.(viewer) === false) return [];
    const unread = candidate.counter ? unreadOf(viewer.user, { type: candidate.counter }).length : 0;
    return [{ ...candidate, unread }];
  };
  // A group that has lost all its entries goes as well, or a divider would stand beside nothing.
  return groups.map((group) => group.flatMap(toEntry)).filter((group) => group.length > 0);
}

/**
 * Gives undefined also for a name that countsAsFilled refuses, so callers need a single check.
 */
const avatarName = ({ brand: { programAvatarName } }: Viewer) =>
  countsAsFilled(programAvatarName) ? programAvatarName : undefined;

export function topBar(viewer: Viewer): MenuEntry[][] {
  const { user, onCoachHost, onLocalhost } = viewer;
  // The changed action goes into a copy, because DESTINATIONS is shared by all calls.
  const adminEntry: Destination = onCoachHost || onLocalhost ? admin : { ...admin, action: 'coachWebApp' };
  const chatEntry = avatarName(viewer) ? chat : { ...chat, icon: AppGlyphIcon };
  // Coaches get support up here beside users; for others it follows the tutorial in the last
  // group, so it does not stand twice. On the coach host the app entry is false and its group
  // disappears.
  const work = isCoach(user)
    ? [[users, support], [creator], [!onCoachHost && app]]
    : [[chatEntry, goals, modules, discuss, insights]];

  return offer(viewer, [home, adminEntry], ...work, [
    tutorial,
    !isCoach(user) && support,
    { ...settings, hinted: isInTeam(user) },
    signOut,
  ]);
}

/** The user's side of the app, for a coach. */
export function appMenu(viewer: Viewer): MenuEntry[][] {
  const icon = isAddress(viewer.brand.programLogo) ? chat.icon : AppGlyphIcon;
  return offer(viewer, [program, { ...chat, label: 'AI Chat', icon }, modules, insights, discuss, goals]);
}

export const staffMenu = (viewer: Viewer): MenuEntry[][] => offer(viewer, [support, discuss], ADMIN_PAGES);

export function bottomBar(viewer: Viewer): MenuEntry[] {
  const name = avatarName(viewer);
  const label = name && name.length <= 6 ? name : 'Coach';
  return offer(viewer, [home, modules, { ...chat, label }, goals]).flat();
}

/** The menu at the end of the bottom bar. It offers coaches "Users": below 1200 px no other menu leads to their panel. */
export function moreMenu(viewer: Viewer): MenuEntry[][] {
  const { user } = viewer;
  // A missing chat count passes as Infinity; only a known count of 4 or fewer holds Insights back
  // once the modules are unlocked.
  const hasInsights =
    featureUnlock(user, 'modules').valid && (user.dialogueCounter ?? Infinity) > CHATS_BEFORE_INSIGHTS;
  const hasDiscuss = featureUnlock(user, 'social').valid;
  return offer(
    viewer,
    [tutorial, settings, hasInsights && insights, support, hasDiscuss && discuss],
    [users],
    ADMIN_PAGES,
  );
}

/**
 * The home entry is also current at the landing path, where the home screen is drawn too.
 */
export const isCurrent = ({ route }: Destination, path: string): boolean =>
  route === path || (route === ROUTES.HOME && path === ROUTES.LANDING);
