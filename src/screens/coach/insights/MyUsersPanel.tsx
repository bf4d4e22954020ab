/*
 * Draws a coach's clients in three columns: the teams on the left, and beside them either a team's
 * statistics or one person's card with chat and diary. A reducer holds what is selected, and
 * chips, breadcrumbs, search and team list change it through the same dispatch. Teams, person and
 * breadcrumbs are worked out from that selection and the live clients on each render, so a team or
 * client that disappears drops out without any clean-up. Two corrections to the selection are
 * dispatched during rendering itself.
 */
import Box from '@mui/material/Box';
import Breadcrumbs from '@mui/material/Breadcrumbs';
import Link from '@mui/material/Link';
import { useMemo, useReducer, useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import type { Live } from '@/core/data/live/useLive';
import type { Person } from '@/core/data/records/user';
import { isAdmin } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { readPerson } from '@/core/data/user/readPerson';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { Contained } from '@/core/widgets/status/Contained';
import { Loaded } from '@/core/widgets/status/Loaded';
import { SessionTimeline } from '@/features/goals/sessions/SessionTimeline';
import { SupportChatBox } from '@/features/support/conversations/SupportChatBox';
import { clientName } from '@/features/support/teams/clientName';
import { organisationTeams, preselection } from '../clients/clientLists';
import { useClientDialogs } from '../clients/useClientDialogs';
import { useClients } from '../clients/useClients';
import { COLUMN, ROW } from '../layout';
import { type CoachTeams, chosenOrganisation, codesOf } from '../teams/coachTeams';
import { ChoiceChip, OrganisationChips } from '../teams/OrganisationChips';
import { NoTeamYet } from '../teams/panelTexts';
import { Help, Strong, Warning } from '../texts';
import { ClientCard } from './ClientCard';
import type { Responses } from './ReviewableContents';
import { type Selection, select } from './selection';
import { TeamList } from './TeamList';
import { UserSearch } from './UserSearch';

const TeamCard = lazyComponent(() => import('./TeamCard'), 'TeamCard');

const MYSELF = 'Myself';
/**
 * The columns share the width 5 : 10 : 6, so 1050 px without the gaps become 250, 500 and 300. The
 * zero minimum lets a column get narrower than its content instead of pushing the grid wider. A
 * team card spans the last two columns.
 */
const COLUMNS = {
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 5fr) minmax(0, 10fr) minmax(0, 6fr)',
  alignItems: 'start',
  gap: 2,
};

/** The tab "User Insights": an organisation's teams, and beside them the card of one client or one team. */
export function MyUsersPanel({ teams }: { teams: CoachTeams }) {
  const coach = useSessionUser();
  const [selection, choose] = useReducer(select, { organisation: '' });
  const { isMyself, statistics } = selection;
  // One map for as long as the panel is mounted, changed in place by the response field. Writing
  // to it redraws nothing, so the field keeps a state of its own beside it.
  const [responses] = useState<Responses>(() => new Map());

  // At first, and when the chosen organisation has gone, the first one takes its place.
  const organisation =
    selection.organisation === undefined ? undefined : chosenOrganisation(teams, selection.organisation);
  const clients = useClients(organisation);
  // Kept while the organisation stays the same object. A new list on each render would also defeat
  // the memo below and hand TeamList a new map each time.
  const codes = useMemo(() => codesOf(organisation?.teams), [organisation]);
  const byTeam = useMemo(() => organisationTeams(clients.data, codes, coach), [clients.data, codes, coach]);

  // Dispatching while rendering makes React render again before the children are drawn, so no
  // outdated organisation is seen. The comparison of names ends the loop: once the reducer has
  // stored the name, the branch is not taken again.
  if (organisation && organisation.name !== selection.organisation) {
    choose({ type: 'organisation', name: organisation.name });
  } else if (selection.awaitsClients && clients.status === 'ready') {
    // The preselection needs the clients, so it waits until they are ready. It comes second
    // because clients of an organisation that is just being replaced must not decide it.
    choose({ type: 'preselected', ...preselection(clients.data, codes, coach) });
  }

  // The dialogs get the same live person as the card, not a copy from the moment of the click.
  const shown = useShownPerson(selection, clients);
  const [user] = shown.data;
  const { open, dialog } = useClientDialogs(shown);
  // Myself wins over an organisation. A person found by search may be shown with no place at all,
  // which is why the columns below ask for a place or a user.
  const place = isMyself ? MYSELF : organisation?.name;
  const team = selection.team && byTeam.has(selection.team) ? selection.team : undefined;
  // Undefined when no statistics are selected and also when their team has gone from the map. The
  // layout then falls through to the person's card or the hint.
  const teamMembers = statistics && byTeam.get(statistics.code);

  // With organisation North, team A1 and a client selected, the trail reads My Users > North > A1
  // > the client's name. The name is left out while team statistics are shown, and having no
  // action it is plain text.
  const crumbs: Crumb[] = [
    ['My Users', () => choose({ type: 'nothing' })],
    [place, () => choose({ type: 'team', code: undefined })],
    [team, () => choose({ type: 'team', code: team })],
    [user && !teamMembers ? clientName(user) : undefined],
  ];

  // Both keys below force a fresh start. TeamCard reads its statistics once per mount, so a new
  // `opening` makes it read again, and the key on the chat column keeps the state of one client's
  // chat from carrying over to the next.
  return (
    <>
      <Box sx={{ ...ROW, justifyContent: 'space-between' }}>
        <Trail crumbs={crumbs} />
        {isAdmin(coach) && <UserSearch onFound={(uid) => choose({ type: 'searched', uid })} />}
      </Box>
      <Strong>
        {place ? 'Organization: ' : 'Select an organization:'}
        <Box component="span" sx={{ color: 'errorText' }}>
          {place}
        </Box>
      </Strong>
      <OrganisationChips
        organisations={teams.organisations}
        chosen={organisation}
        onChoose={(name) => choose({ type: 'organisation', name })}
      >
        <ChoiceChip
          label={MYSELF}
          isChosen={Boolean(isMyself)}
          onClick={() => choose({ type: 'myself', uid: coach.uid })}
        />
      </OrganisationChips>
      {teams.teams.length === 0 && <NoTeamYet />}
      {(place || user) && (
        <Box sx={COLUMNS}>
          <Box sx={COLUMN}>
            <Strong>Choose Teams & Users:</Strong>
            <Loaded inline live={clients} what="The teams" loading="Loading teams!">
              <TeamList teams={byTeam} selection={selection} choose={choose} />
              {organisation && byTeam.size === 0 && (
                <Help>
                  No users assigned to any team in: <b>{place}</b>! Please assign users to your teams.
                </Help>
              )}
            </Loaded>
          </Box>
          {place && teamMembers ? (
            <Box sx={{ gridColumn: 'span 2' }}>
              <TeamCard
                key={statistics.opening}
                organisation={place}
                code={statistics.code}
                members={teamMembers}
              />
            </Box>
          ) : user ? (
            <>
              <ClientCard user={user} responses={responses} onOpen={open} />
              <Box key={user.uid} sx={COLUMN}>
                <Contained>
                  <SupportChatBox user={user} groupId={selection.openedFrom ?? ''} isCoach />
                </Contained>
                <Strong>User Chat Diary:</Strong>
                <Contained>
                  <SessionTimeline userId={user.uid} user={user} isCoach />
                </Contained>
              </Box>
            </>
          ) : (
            clients.status === 'ready' && (
              <Loaded inline live={shown} what="The user">
                <Warning>Click on a member name on the 'Teams / Users' list on the left side!</Warning>
              </Loaded>
            )
          )}
        </Box>
      )}
      {dialog}
    </>
  );
}

/** The live record of the selected person, as a list of one. A client who has left is nobody, and no failure. */
function useShownPerson({ uid, isSearched }: Selection, clients: Live<Person[]>): Live<Person[]> {
  const gateway = useGateway();
  const coach = useSessionUser();
  // Hooks must run on each render, so the call stays and gets undefined unless a searched person
  // is selected.
  const searched = useDocument(isSearched && uid ? gateway.user(uid) : undefined);

  // Checked first, so a coach who finds themselves by search also gets the session's record. It is
  // ready whatever the state of the client list.
  if (uid === coach.uid) return { ...clients, status: 'ready', data: [coach] };
  // A searched person need not be among the organisation's clients, so status and data come from
  // their own document. A missing document gives an empty list.
  if (isSearched && uid) return { ...searched, data: searched.data ? [readPerson(uid, searched.data)] : [] };
  return { ...clients, data: clients.data.filter((client) => client.uid === uid) };
}

/**
 * An entry with no label is left out of the trail, and one with no action is drawn as text instead
 * of a link.
 */
type Crumb = [label: string | undefined, go?: () => void];

function Trail({ crumbs }: { crumbs: Crumb[] }) {
  // Skipped entries still count in the index, so a level keeps its key when another appears or
  // vanishes.
  return (
    <Breadcrumbs aria-label="Breadcrumb" separator=">" sx={{ minWidth: 0 }}>
      {crumbs.map(
        ([label, go], depth) =>
          label && (
            // biome-ignore lint/suspicious/noArrayIndexKey: a crumb is its depth
            <span key={depth}>
              {go ? (
                <Link component="button" onClick={go} sx={{ color: 'accentText', font: 'inherit' }}>
                  {label}
                </Link>
              ) : (
                label
              )}
            </span>
          ),
      )}
    </Breadcrumbs>
  );
}
