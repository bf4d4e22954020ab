/*
 * Opens one person's record for staff, with three panels: the editable fields, the goals and
 * chats, and the admin actions. RecordCards supplies the stored record, readPerson joins it with
 * the uid into a person, and the panels are drawn from that. The two admin deeds live above the
 * panels and are passed down, so their outcome can still be shown when the record is gone. The
 * editable fields go through PersonCards, together with the person they belong to.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Person, UserRecord } from '@/core/data/records/user';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { chatsOf } from '@/core/data/user/counters';
import { readPerson } from '@/core/data/user/readPerson';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import type { CardTable } from '@/features/editors/EditorCards';
import { REBUILD_REMINDERS } from '@/features/profile/notifications/saveReminders';
import { useModuleOptions, useProgramOptions } from '@/screens/admin/frames/catalogueOptions';
import { RecordCards } from '@/screens/admin/frames/record/RecordCards';
import type { EditorProps } from '@/screens/admin/frames/record/RecordDialog';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import { DialogButtons } from '../DialogButtons';
import { FactLines } from '../FactLines';
import { timeText } from '../facts';
import { ClientGoalsPanel, SessionTimeline } from '../hosted';
import { GOALS_CARD, PersonCards, REBUILD_CARD } from '../PersonCards';
import { StaffPanel } from '../StaffPanel';
import { AdminActions } from './AdminActions';

/**
 * One list for both the mail and the mobile frequency. Changing either also applies
 * REBUILD_REMINDERS, so the reminders follow the new setting.
 */
const FREQUENCIES = ['never', 'daily', 'casually', 'weekly', 'inactive'];
/**
 * Two cards carry this same title: one edits currentLeadershipQuality, the other
 * todaysLeadershipQuality.
 */
const MODULE_TITLE = 'Current Skill/Quality/Dev Are:';

/** One person's record, field by field, with the person's goals and chats. */
export function UserDetailDialog({ id, ...dialog }: EditorProps) {
  // The key makes React start afresh for another person. Without it, the status line of one
  // person's deletion or password mail would still stand there under the next one.
  return (
    <SideDialog {...dialog} title="Modify Content">
      <Details key={id} uid={id} />
    </SideDialog>
  );
}

/**
 * Holds what must be kept while the record changes, and leaves the drawing of the record to the
 * panels.
 */
function Details({ uid }: { uid: string }) {
  // They outlast their panel, which a deletion takes away.
  const passwordMail = useDeed();
  // A deed of its own, so that a running password mail does not mark the deletion as busy, and
  // both results can stand side by side.
  const deletion = useDeed();

  // A function, as the person is known only once the record has been read, and it runs again with
  // each new state of the record. The chats are looked up by the uid, while the goals and the
  // actions work from the person.
  const panels = (user: Person) => (
    <Box key="panels">
      <StaffPanel label={`User ${uid}`} hint="See info and available actions">
        <GeneralInformation user={user} />
      </StaffPanel>
      <StaffPanel label="Alerts and Chats">
        <DialogButtons labels={['Prompts']} title="Vision and Topics">
          <ClientGoalsPanel user={user} />
        </DialogButtons>
        <DialogButtons labels={['Chats']} title="AI Chats">
          <SessionTimeline userId={uid} user={user} />
        </DialogButtons>
      </StaffPanel>
      <StaffPanel label={`User ${uid}`} hint="Admins">
        <AdminActions user={user} passwordMail={passwordMail} deletion={deletion} />
      </StaffPanel>
    </Box>
  );

  // The status lines stand outside the cards on purpose: a deletion takes the record and its
  // panels away, and its result must still be readable. The panels are passed as a single card, so
  // RecordCards has one entry to draw.
  return (
    <>
      <RecordCards
        heading="Content"
        reference={useGateway().user(uid)}
        cards={(stored) => [panels(readPerson(uid, stored))]}
      />
      {passwordMail.statusLine}
      {deletion.statusLine}
    </>
  );
}

/**
 * A component rather than a part of the function above, since it calls hooks and is drawn inside a
 * panel. Fact lines and editors are mixed in one table, and their order there is the order on
 * screen. The address is only shown as a note below the username and is not among the edited
 * fields.
 */
function GeneralInformation({ user }: { user: Person }) {
  // These are the programs of the staff member who is signed in, not of the person shown. They are
  // the choices for the person's programs, and a staff member without any gets an empty list.
  const { programs: editions = [] } = useSessionUser();
  // The choices for the current category, which come from the catalogue and not from the staff
  // member's own programs.
  const programs = useProgramOptions();
  // Shared by both module cards, so the current module and today's are chosen from the same list.
  const modules = useModuleOptions('byTitle');

  // biome-ignore format: one line a card
  const cards: CardTable<UserRecord> = [
    <Typography key="heading" variant="h6" component="h3">General Information</Typography>,
    <FactLines key="who" facts={{ 'Number of dialogues:': chatsOf(user), 'User ID:': user.uid, 'Timezone:': user.timezone }} />,
    // Only its owner can change the address of a sign-in, and mails go nowhere else.
    { editor: 'text', title: 'Username, email', params: ['username'], infoText: [`Email: ${user.email || 'none'}`] },
    <FactLines key="start" facts={{ Code: user.code, 'Onboarding Feedback:': user.onboardingResponses, 'Last Reminder Sent:': timeText(user.lastEmailNotificationSentAt) }} />,
    REBUILD_CARD,
    GOALS_CARD,
    { editor: 'select', title: 'Email & Mobile (no never, inactive) notification frequency:', params: ['emailNotifications', 'mobileNotifications'], selectOptions: FREQUENCIES, updateExtraChange: REBUILD_REMINDERS },
    { editor: 'array', title: 'Programs:', params: ['programs'], selectOptions: editions },
    { editor: 'select', title: 'Current Category:', params: ['currentCategory'], selectOptions: programs },
    { editor: 'select', title: MODULE_TITLE, params: ['currentLeadershipQuality'], selectOptions: modules },
    { editor: 'select', title: MODULE_TITLE, params: ['todaysLeadershipQuality'], selectOptions: modules },
    { editor: 'text', title: 'User Batch', params: ['userBatch'] },
    { editor: 'array', title: 'Roles:', params: ['roles'], selectOptions: ['COACHEE', 'REMOTECOACH'], fixedEntries: ['ADMIN', 'TEAM'] },
    { editor: 'list', title: 'Coaching groups', params: ['groups'] },
    { editor: 'list', title: 'Content Bookmarked', params: ['contentBookmarked'] },
    <FactLines key="dialogue" facts={{ 'Current Dialogue:': user.currentDialogue }} />,
    { editor: 'boolean', title: 'Onboarding Done, Demo Mode', params: ['onBoardingDone', 'demoMode'], setUpdate: true },
  ];
  // The person goes along with the cards, because the table itself names only fields and not whose
  // they are.
  return <PersonCards user={user} cards={cards} />;
}
