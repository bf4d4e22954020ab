/** The small signs beside a client's name. */
import CoachIcon from '@mui/icons-material/AccountCircle';
import ActiveIcon from '@mui/icons-material/CheckCircle';
import NotStartedIcon from '@mui/icons-material/RemoveCircle';
import QuietIcon from '@mui/icons-material/WatchLater';
import Tooltip from '@mui/material/Tooltip';
import type { UserRecord } from '@/core/data/records/user';
import { isCoach } from '@/core/data/session/roles';
import { now } from '@/core/platform/clock';
import { placeholderImage } from '@/core/widgets/media';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { type Activity, activityOf } from './activity';

/**
 * StatusCard looks up its gradient in the theme's palette with these colour names, so each must be
 * a key there. A new Activity needs an entry here too, or destructuring its look fails.
 */
export const ACTIVITY_LOOKS = {
  green: { Icon: ActiveIcon, color: 'themeAlertGreen', name: 'Active' },
  orange: { Icon: QuietIcon, color: 'themeAlertOrange', name: 'Not active lately' },
  red: { Icon: NotStartedIcon, color: 'themeAlertRed', name: 'Not started' },
} as const;

/** In lists one chat counts as a start. */
export function ActivityIcon({
  user,
  activity = activityOf(user, now(), 1),
}: {
  user: UserRecord;
  /**
   * If given, it is drawn as it is and the user is not consulted. A caller with another threshold
   * for red can pass its own result.
   */
  activity?: Activity;
}) {
  const { Icon, color, name } = ACTIVITY_LOOKS[activity];
  // Material UI hides an icon from screen readers unless it has a title, so aria-hidden is
  // switched off for the label to be read.
  return <Icon role="img" aria-hidden={false} aria-label={name} sx={{ color, verticalAlign: 'middle' }} />;
}

export const CoachMark = ({ user }: { user: UserRecord }) =>
  isCoach(user) && (
    <Tooltip title="Coach/Consultant Account">
      <CoachIcon
        role="img"
        aria-hidden={false}
        fontSize="small"
        sx={{ color: 'info.main', verticalAlign: 'middle' }}
      />
    </Tooltip>
  );

/**
 * Without flex 'none' a narrow row could squeeze the circle into an oval.
 */
export const ClientAvatar = ({ user, size }: { user: UserRecord; size: number }) => (
  <OutsidePicture
    src={user.programLogo}
    fallback={placeholderImage}
    alt=""
    sx={{ flex: 'none', width: size, height: size, borderRadius: '50%', objectFit: 'cover' }}
  />
);
