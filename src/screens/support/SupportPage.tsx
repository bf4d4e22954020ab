/*
 * Draws the support page as tabs, one for each inbox of the session user. The role decides where
 * the teams come from, but both ways deliver the same kind of live list to `Inboxes`. That waits
 * for the list, has `inboxesOf` turn it into inboxes and wraps each in a pane. The unread counts
 * are taken from the session user, not from the conversations.
 */
import Typography from '@mui/material/Typography';
import dayjs from 'dayjs';
import { useState } from 'react';
import { query, where } from '@/core/data/gateway/database';
import { portionsOf } from '@/core/data/gateway/fitList';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Live } from '@/core/data/live/useLive';
import { useQuery } from '@/core/data/live/useQuery';
import type { GroupRecord } from '@/core/data/records/group';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { teamsOf } from '@/core/data/user/teamsOf';
import { useIsDesktop } from '@/core/platform/screen/useScreen';
import { useNow } from '@/core/platform/useNow';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { UnreadCount } from '@/core/widgets/status/UnreadCount';
import { type Pane, TabbedScreen } from '@/features/frames/TabbedScreen';
import { SERVICE } from '@/features/support/conversations/sides';
import { useOwnedTeams } from '@/features/support/teams/useOwnedTeams';
import { spokenName, unreadOf } from '@/features/support/unread';
import { hasCoachRole, type Inbox, inboxesOf, LATEST } from './inboxes';
import { SupportInbox } from './SupportInbox';

/**
 * Team codes have no entry here and serve as their own label.
 */
const LABELS: Record<string, string> = { [LATEST]: 'Latest Messages', [SERVICE]: 'Support Request' };

/** "Support": an inbox for the latest conversations, one for each team, and one for the service. */
export const SupportPage = () => (hasCoachRole(useSessionUser()) ? <OfCoach /> : <OfMember />);

/**
 * The two sources of teams call different hooks, so each has a component of its own. Choosing
 * between them inside one component would change the order of hooks when the role changes.
 */
const OfCoach = () => <Inboxes teams={useOwnedTeams()} />;

function OfMember() {
  const gateway = useGateway();
  // The codes are split into portions because an `in` filter takes a limited number of values.
  // Each portion becomes one query, and `useQuery` takes them together.
  const portions = portionsOf(teamsOf(useSessionUser()));
  return (
    <Inboxes teams={useQuery(portions.map((codes) => query(gateway.groups(), where('code', 'in', codes))))} />
  );
}

function Inboxes({ teams }: { teams: Live<GroupRecord[]> }) {
  const user = useSessionUser();
  const isDesktop = useIsDesktop();
  const [chosen, setChosen] = useState<string>();

  if (teams.status === 'failed') return <LoadFailure what="Your teams" onRetry={teams.retry} />;
  if (teams.status === 'loading') {
    return <LoadingProgress type="LoadingPageAnimated" loadingText="loading coach support" />;
  }

  const { inboxes, first } = inboxesOf(user, teams.data);
  // The choice counts only while its tab exists. If '#B' was chosen and the person then leaves
  // that team, the page falls back to `first`, as it does before any choice.
  const current = inboxes.find(({ groupId }) => groupId === chosen)?.groupId ?? first;

  function paneOf(inbox: Inbox): Pane {
    const { groupId } = inbox;
    const label = LABELS[groupId] ?? groupId;
    // "Latest" counts unread support entries whatever their group, the other tabs those of their
    // own key, so one entry can count in two tabs.
    const unread = unreadOf(user, groupId === LATEST ? { type: 'SUPPORT' } : { groupId }).length;
    return {
      value: groupId,
      title: 'Support',
      name: spokenName({ label, unread }),
      label: <UnreadCount count={unread}>{label}</UnreadCount>,
      content: <SupportInbox inbox={inbox} />,
    };
  }

  // On a desktop the title names the tab, as in 'Support - #A' or 'Support - Latest Messages'. The
  // service tab and small screens keep the plain 'Support'.
  return (
    <TabbedScreen
      Icon={PAGE_ICONS.Support}
      title={isDesktop && current !== SERVICE ? `Support - ${LABELS[current] ?? current}` : 'Support'}
      side={{ title: 'Support', hint: 'Your conversations' }}
      header={!isDesktop && <Today />}
      tabsLabel="My Groups"
      panes={inboxes.map(paneOf)}
      value={current}
      onChange={setChosen}
    />
  );
}

function Today() {
  return (
    <Typography color="textSecondary" sx={{ mb: 1 }}>
      {dayjs(useNow()).format('dddd, MMMM D')}
    </Typography>
  );
}
