/*
 * Stacks the panels of the account settings and decides which of them a person gets. The host
 * decides on notifications and on connecting other apps, the user's record on the news, and the
 * other panels are drawn for everybody. Some icons and labels already tell the state inside, such
 * as whether push is on or whether the person is in a team.
 */
import AppsIcon from '@mui/icons-material/DevicesOther';
import TeamIcon from '@mui/icons-material/GroupsOutlined';
import AboutIcon from '@mui/icons-material/InfoOutlined';
import AccountIcon from '@mui/icons-material/LockOutlined';
import NewsIcon from '@mui/icons-material/Newspaper';
import PushOnIcon from '@mui/icons-material/NotificationsActiveOutlined';
import PushOffIcon from '@mui/icons-material/NotificationsOffOutlined';
import CodeIcon from '@mui/icons-material/Tag';
import SettingsIcon from '@mui/icons-material/Tune';
import VisibilityIcon from '@mui/icons-material/Visibility';
import { useLocation } from 'react-router';
import { isTeamMember } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { sharesChats } from '@/core/data/user/sharesChats';
import { isInTeam } from '@/core/data/user/teamsOf';
import { isCoachHost } from '@/core/platform/isCoachHost';
import { isPushEnabled } from '@/core/platform/push/isPushEnabled';
import { InstallAppPanel } from '@/core/widgets/InstallAppPanel';
import { Panel } from '@/core/widgets/settings/Panel';
import { SafeHtml } from '@/core/widgets/text/SafeHtml';
import { NotificationSettingsForm } from '@/features/profile/notifications/NotificationSettingsForm';
import { CoachCodeSettings } from '../codes/CoachCodeSettings';
import { AlexaLinkCard } from '../linking/AlexaLinkCard';
import { AboutCard } from './AboutCard';
import { AccountSettingsPanel } from './account/AccountSettingsPanel';
import { DarkModeSwitch } from './DarkModeSwitch';

/**
 * Marks the two states a person should notice: app notifications that are off, and chats that the
 * coach can read.
 */
const RED = { color: 'errorText' };

export function ProfilePanels() {
  const user = useSessionUser();
  // Whoever navigates here with `showNotifications` in the router's state asks for the
  // notification panel. The state is null when nothing was passed, hence the `?.`. On the coach
  // hosts that panel is not drawn, so the wish has no effect there.
  const showNotifications = Boolean(useLocation().state?.showNotifications);

  return (
    <div>
      {!isCoachHost() && (
        <Panel
          label="Notification Preference"
          icon={
            isPushEnabled(user) ? (
              <PushOnIcon />
            ) : (
              <PushOffIcon titleAccess="App notifications are off" sx={RED} />
            )
          }
          isWanted={showNotifications}
        >
          <NotificationSettingsForm />
        </Panel>
      )}
      {user.news && (
        <Panel label="News & Updates" icon={<NewsIcon />}>
          <SafeHtml html={user.news} sx={{ padding: 2, paddingTop: 0 }} />
        </Panel>
      )}
      <Panel label={<CoachCodeLabel />} icon={<CodeIcon />}>
        <CoachCodeSettings />
      </Panel>
      {!isCoachHost() && (
        <Panel label="Connect Other Apps" icon={<AppsIcon />}>
          <InstallAppPanel />
          <AlexaLinkCard />
        </Panel>
      )}
      <Panel label="About, Terms & Privacy" icon={<AboutIcon />}>
        <AboutCard />
      </Panel>
      <Panel label="App Settings" icon={<SettingsIcon />}>
        <DarkModeSwitch />
      </Panel>
      <Panel label="Account, Data & Credentials" icon={<AccountIcon />}>
        <AccountSettingsPanel />
      </Panel>
    </div>
  );
}

/**
 * There are three cases. Somebody in no team and without the role of a team member reads just
 * "Coach-Code". The role alone gives the longer label without icons. Being in a team adds the team
 * icon, and the eye beside it if the chats are shared; the eye does not appear without a team,
 * even when `sharesChats` would be true.
 */
function CoachCodeLabel() {
  const user = useSessionUser();
  const hasTeam = isInTeam(user);
  if (!hasTeam && !isTeamMember(user)) return 'Coach-Code';
  return (
    <>
      Coach-Code & Assigned Teams
      {hasTeam && <TeamIcon titleAccess="You are in a team" sx={{ color: 'successText' }} />}
      {hasTeam && sharesChats(user) && (
        <VisibilityIcon titleAccess="Your coach can read your chats" sx={RED} />
      )}
    </>
  );
}
