/*
 * Turns a goal's flags and value into what is seen: label, icon, colour and degree of filling.
 * Several flags can be set at once, so the chip and the header each go through an order of their
 * own and take the first that is set. The large icon and the filling follow their own rules
 * instead.
 */
import type { SvgIconComponent } from '@mui/icons-material';
import FailedIcon from '@mui/icons-material/BlockRounded';
import UrgentIcon from '@mui/icons-material/BoltRounded';
import DoneIcon from '@mui/icons-material/EmojiEventsRounded';
import WaitingIcon from '@mui/icons-material/HourglassEmptyRounded';
import FollowedUpIcon from '@mui/icons-material/OutlinedFlagRounded';
import ImportantIcon from '@mui/icons-material/PriorityHighRounded';
import UnknownIcon from '@mui/icons-material/RadioButtonUncheckedRounded';
import OffTrackIcon from '@mui/icons-material/TrendingDownRounded';
import OnTrackIcon from '@mui/icons-material/TrendingUpRounded';
import type { Palette } from '@mui/material/styles';
import { type Goal, isPressing } from '../Goal';

export interface Look {
  label: string;
  Icon: SvgIconComponent;
  /** A colour of the palette. */
  color: keyof Palette & `theme${string}`;
}

/** In the order in which they win on the chip. */
export const STATUS_LOOKS = {
  done: { label: 'Done', Icon: DoneIcon, color: 'themeAlertGreen' },
  failed: { label: 'Failed', Icon: FailedIcon, color: 'themeGrey' },
  urgent: { label: 'Urgent', Icon: UrgentIcon, color: 'themeAlertRed' },
  important: { label: 'Important', Icon: ImportantIcon, color: 'themeAlertBlue' },
  onTrack: { label: 'On Track', Icon: OnTrackIcon, color: 'themeAlertGreen' },
  offTrack: { label: 'Off Track', Icon: OffTrackIcon, color: 'themeAlertOrange' },
} satisfies Record<string, Look>;

type Status = keyof typeof STATUS_LOOKS;

/**
 * String keys keep the order in which they are written, so moving an entry in `STATUS_LOOKS`
 * changes which status wins.
 */
const CHIP_ORDER = Object.keys(STATUS_LOOKS) as Status[];
/**
 * Differs from the chip on purpose of place: a goal both done and urgent has "Done" on its chip
 * but the urgent red along its top.
 */
const HEADER_ORDER: Status[] = ['failed', 'urgent', 'done', 'onTrack', 'important', 'offTrack'];

function firstLook(goal: Goal, order: Status[]): Look | undefined {
  const status = order.find((flag) => goal[flag]);
  return status && STATUS_LOOKS[status];
}

/**
 * Pressing flags count too: an urgent goal that was never tracked has a status.
 */
export const hasStatus = (goal: Goal): boolean => CHIP_ORDER.some((flag) => goal[flag]);

export const goalChip = (goal: Goal): Look =>
  firstLook(goal, CHIP_ORDER) ?? { label: '?', Icon: UnknownIcon, color: 'themeGrey' };

/** The colour along the top of a goal's card and dialogs. */
export function tintOf(goal: Goal, palette: Palette): string | undefined {
  // Without any flag there is no tint.
  const look = firstLook(goal, HEADER_ORDER);
  return look && palette[look.color];
}

/** The large icon: how the goal stands, if it has been followed up lately. */
export function progressOf(goal: Goal, isUpToDate: boolean): Look {
  // Replaces the usual colour while the goal waits, is off track or is merely followed up. Done
  // and on track keep theirs.
  const alarm = isPressing(goal) ? 'themeAlertRed' : undefined;
  if (goal.done) return { ...STATUS_LOOKS.done, color: 'themeGold' };
  // Comes before the tracking flags, so an old "on track" no longer shows once the goal is out of
  // date.
  if (!isUpToDate) return { label: 'Waiting', Icon: WaitingIcon, color: alarm ?? 'themeGrey' };
  if (goal.onTrack) return STATUS_LOOKS.onTrack;
  if (goal.offTrack) return { ...STATUS_LOOKS.offTrack, color: alarm ?? 'themeAlertOrange' };
  return { label: 'Followed up', Icon: FollowedUpIcon, color: alarm ?? 'themeAlertGreen' };
}

/** How much of a swipe card the program's colour leaves unfilled, in per cent. */
export function unfilledShare({ done, failed, value = 0, onTrack, offTrack }: Goal): number {
  if (done) return 0;
  if (failed) return 100;
  // A value of 60 leaves 40 unfilled. At 5 or below, at 95 or above, or with no value, the flags
  // decide.
  if (value > 5 && value < 95) return 100 - value;
  if (onTrack) return 50;
  return offTrack ? 80 : 30;
}
