/*
 * Lets a coach read and change the reminders, vision and goals of one client. The record comes in
 * as `user` and is handed to one `EditedRecord`, inside which the editor cards of both halves
 * work. The reminder half picks its frequency card by the channels the client has, and adds a form
 * for a single scheduled notification. The goal half leaves the list of goals to `SubGoals`, which
 * reads and writes records of its own.
 */
import ScheduleIcon from '@mui/icons-material/AddAlarm';
import VisionIcon from '@mui/icons-material/Explore';
import GoalsIcon from '@mui/icons-material/Flag';
import RemindersIcon from '@mui/icons-material/Notifications';
import Box from '@mui/material/Box';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Person, UserRecord } from '@/core/data/records/user';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { EditedRecord } from '@/features/editors/EditedRecord';
import { type EditorCard, EditorCards } from '@/features/editors/EditorCards';
import { optionsOf } from '@/features/editors/options';
import { ReminderForm } from '@/features/goals/reminder/ReminderForm';
import { REBUILD_REMINDERS } from '@/features/profile/notifications/saveReminders';
import { dateOrBlank } from '../clients/activity';
import { ClientHeading } from '../clients/ClientHeading';
import { COLUMN } from '../layout';
import { VISION_CARD } from '../plan/planCards';
import { BOTH_CHANNELS, DAYS_CARD, TIMES_CARD } from '../reminderCards';
import { Section } from '../Section';
import { Fact, Strong, Warning } from '../texts';
import { SubGoals } from './SubGoals';

interface Props {
  /** The client's record. The host follows it. */
  user: Person;
  /** Without it both halves show. */
  variant?: 'reminders' | 'followups';
}

/** A client's reminders, vision and goals, as a coach sets them. The host gives the frame. */
export function ClientGoalsPanel({ user, variant }: Props) {
  const { mobileDevice, mobileDeviceToken: token } = user;
  // A token that is there but empty differs from one that was never set. No token gives 'n/a', an
  // empty one 'deinstalled', and a filled one shows the setting for mobile reminders.
  const hasPhone = token !== undefined;

  // The editor cards are given only their definitions, so they must stay inside `EditedRecord`,
  // which has the client's record and the place to write it. Each half is hidden by the name of
  // the other, which is why both show without a variant.
  return (
    <EditedRecord<UserRecord> content={user} dbUpdateLink={useGateway().user(user.uid)}>
      <Box key={user.uid} sx={COLUMN}>
        <ClientHeading user={user}>
          <Fact label="Email reminders:">{user.emailNotifications}</Fact>
          <Fact label="Device:">{mobileDevice || (hasPhone ? 'Mobile' : 'Browser')}</Fact>
          <Fact label="Mobile reminders:">
            {token ? user.mobileNotifications : hasPhone ? 'deinstalled' : 'n/a'}
          </Fact>
          <Fact label="Last Engagement:">{dateOrBlank(user.lastEngagement)}</Fact>
          <Fact label="XP:">
            <b>{user.engagementCounter ?? 0}</b>
          </Fact>
        </ClientHeading>
        {variant !== 'followups' && <Reminders user={user} />}
        {variant !== 'reminders' && (
          <>
            <Section
              Icon={VisionIcon}
              title="Vision / North Star Goal:"
              hint="Velmo will ask about the 'Personal or Professional Vision' once in a while."
            >
              <EditorCards<UserRecord> cards={[VISION_CARD]} />
            </Section>
            <Section
              Icon={GoalsIcon}
              title="Sub-Goals & Call-To-Actions:"
              hint="Add, modify and change goals for the user."
            >
              <SubGoals user={user} />
            </Section>
          </>
        )}
      </Box>
    </EditedRecord>
  );
}

function Reminders({ user }: { user: Person }) {
  // The sender is the signed-in user, so the coach, while `user` is the client who receives the
  // reminder.
  const { username } = useSessionUser();
  // Spread into copies of the shared day and time cards, so that they carry the same extra change
  // as the frequency card and the shared definitions stay as they are.
  const rebuilding = { updateExtraChange: REBUILD_REMINDERS };

  return (
    <>
      <Section
        Icon={RemindersIcon}
        title="Reminder Settings"
        hint={`Last notification: ${dateOrBlank(user.lastEmailNotificationSentAt) || '-'}`}
      >
        <Strong>Adjust regular reminder settings</Strong>
        {user.emailNotifications === 'never' && <Warning>User has unsubscribed from emails!</Warning>}
        <EditorCards<UserRecord>
          cards={[frequencyCard(user), { ...DAYS_CARD, ...rebuilding }, { ...TIMES_CARD, ...rebuilding }]}
        />
      </Section>
      <Section Icon={ScheduleIcon} title="Create Scheduled Notification">
        <ReminderForm userId={user.uid} user={user} senderName={username} preMessage={user.ctaText} />
      </Section>
    </>
  );
}

/**
 * There is no 'never' among these, so a coach can pause a client with 'inactive' but cannot
 * unsubscribe one from here.
 */
const FREQUENCIES = optionsOf({
  daily: '2 per day',
  casually: '4 per week',
  weekly: '2 per week (random)',
  fixed: '2 per week (fixed)',
  inactive: 'inactive',
});

/** Only the channels on which the client can be reached. A coach never undoes an unsubscription. */
function frequencyCard({ emailNotifications, mobileDeviceToken }: UserRecord): EditorCard<UserRecord> {
  // Starts with both channels; the cases below narrow the fields and their labels together, since
  // `params` and `labels` belong to each other by position.
  const card = { ...BOTH_CHANNELS, selectOptions: FREQUENCIES, updateExtraChange: REBUILD_REMINDERS };
  // Has to come before the test for a phone. A client with a token and 'never' would otherwise get
  // the card for both channels, and saving it would write over the unsubscription.
  if (emailNotifications === 'never') {
    return {
      ...card,
      title: 'Mobile notification frequency:',
      params: ['mobileNotifications'],
      labels: ['Mobile reminders'],
    };
  }
  if (mobileDeviceToken) return { ...card, title: 'Email & Mobile notification frequency:' };

  // Without a usable phone, which includes an empty token, the mobile field is taken out of the
  // extra change too, so that saving the card carries only the rest of it.
  const { mobileNotificationsInitiated, ...rebuildMails } = REBUILD_REMINDERS;
  return {
    ...card,
    title: 'Email notification frequency:',
    params: ['emailNotifications'],
    labels: ['Email reminders'],
    updateExtraChange: rebuildMails,
  };
}
