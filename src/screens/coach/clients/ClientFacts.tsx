/** What the wide and the phone's card both tell of a client. */
import Card from '@mui/material/Card';
import { alpha } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import type { UserRecord } from '@/core/data/records/user';
import { now } from '@/core/platform/clock';
import { formatDateTime } from '@/core/platform/dates';
import { DateTile } from '@/core/widgets/tiles/DateTile';
import { COLUMN, ROW } from '../layout';
import { Fact, Help } from '../texts';
import { activityOf, dateOrBlank, engagedAt } from './activity';
import { ACTIVITY_LOOKS, CoachMark } from './marks';

interface Props {
  user: UserRecord;
}

/** Its top is green for somebody who was active lately, else orange. */
export function StatusCard({ user, label, children }: Props & { label: string; children: ReactNode }) {
  // With 0 as the fewest chats, a count of 0 or more is never below it, so the card does not turn
  // red: somebody without a chat or an engagement is orange.
  const { color } = ACTIVITY_LOOKS[activityOf(user, now(), 0)];
  return (
    <Card
      component="article"
      aria-label={label}
      sx={({ palette }) => ({
        ...COLUMN,
        padding: 2,
        backgroundImage: `linear-gradient(${alpha(palette[color], 0.35)}, transparent 180px)`,
      })}
    >
      {children}
    </Card>
  );
}

/**
 * CoachMark draws nothing for a user who is no coach, which leaves the text alone in the banner.
 */
export const CoachBanner = ({ user, children }: Props & { children: string }) => (
  <Card sx={{ ...ROW, justifyContent: 'center', padding: 1, fontWeight: 700 }}>
    <CoachMark user={user} />
    {children}
  </Card>
);

export function LastEngagementTile({ user }: Props) {
  // Without this branch engagedAt would return 0 and the tile would show a day around the start of
  // 1970.
  if (!user.lastEngagement)
    return <Typography sx={{ width: 44, fontSize: 32, textAlign: 'center' }}>-</Typography>;
  const day = dayjs(engagedAt(user));
  return <DateTile valueMonth={day.format('MMM')} valueDay={day.format('D')} />;
}

/**
 * The comparison with true is strict because asClient does not check this field's kind: a stored
 * 'yes' must not pass for a permission. A missing dialogue count reads as 0, a missing date as a
 * blank.
 */
export const SessionFacts = ({ user }: Props) => (
  <div>
    <Fact label="Last Priming:">{dateOrBlank(user.primingSessionFinishedAt)}</Fact>
    <Fact label="Last Reflection:">{dateOrBlank(user.reflectionSessionFinishedAt)}</Fact>
    <Fact label="Last Engagement:">{user.lastEngagement && formatDateTime(user.lastEngagement)}</Fact>
    <Fact label="Last Reminder:">{dateOrBlank(user.lastEmailNotificationSentAt)}</Fact>
    {user.mobileDevicePushNotificationAllowed === true && (
      <Help>User allowed smart phone push notifications</Help>
    )}
    <Fact label="# of AI Dialogues:">{user.dialogueCounter ?? 0}</Fact>
  </div>
);

/**
 * The label serves as the key, so actionLabel must differ from the fixed second label. A missing
 * text leaves its label standing over an empty line.
 */
export const GoalFacts = ({ user, actionLabel }: Props & { actionLabel: string }) =>
  [
    [actionLabel, user.ctaText],
    ['Vision/North Star Goal:', user.achievementGoal],
  ].map(([label, text]) => (
    <div key={label}>
      <Help>{label}</Help>
      <Typography>{text}</Typography>
    </div>
  ));
