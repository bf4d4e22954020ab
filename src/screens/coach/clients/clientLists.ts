import type { Person } from '@/core/data/records/user';
import { hasRole, isCoach } from '@/core/data/session/roles';
import { teamsOf } from '@/core/data/user/teamsOf';
import { isAnonymous } from '@/features/support/teams/clientName';
import { engagedAt } from './activity';

export type ClientsByTeam = Map<string, Person[]>;

/**
 * The clients under each of their teams, in the order in which they first name them. An organisation's admin sees
 * them under all their teams, others only under those of `codes`.
 */
export function clientsByTeam(clients: Person[], codes: string[], coach: Person): ClientsByTeam {
  const teams: ClientsByTeam = new Map();
  for (const client of clients) {
    for (const code of new Set(teamsOf(client))) {
      if (!codes.includes(code) && !hasRole(coach, 'COACHADMIN')) continue;
      const key = code || 'Undefined';
      const members = teams.get(key) ?? [];
      members.push(client);
      teams.set(key, members);
    }
  }
  return teams;
}

function sortedBy(clients: Person[], keyOf: (name: string) => string) {
  return clients.toSorted((first, second) => {
    const [a, b] = [keyOf(first.username ?? ''), keyOf(second.username ?? '')];
    return Number(a > b) - Number(a < b);
  });
}

/** The same within the organisation alone, each team by name, capitals first. */
export function organisationTeams(clients: Person[], codes: string[], coach: Person): ClientsByTeam {
  const own = [...clientsByTeam(clients, codes, coach)].filter(([code]) => codes.includes(code));
  return new Map(own.map(([code, members]) => [code, sortedBy(members, (name) => name)]));
}

/** Whom the panel opens with: the client who was active last, else the coach. */
export function preselection(clients: Person[], codes: string[], coach: Person) {
  const chosen = clients
    .filter(({ lastEngagement }) => lastEngagement)
    .reduce((best, client) => (best === coach || engagedAt(client) > engagedAt(best) ? client : best), coach);
  return { uid: chosen.uid, team: teamsOf(chosen).findLast((code) => codes.includes(code)) };
}

/** The members other than the coach, by the heading of their table. */
export function membersByKind(clients: Person[], coach: Person) {
  const others = clients.filter(({ uid }) => uid !== coach.uid);
  const sorted = sortedBy(others, (name) => name.toLowerCase());
  return {
    coaches: sorted.filter(isCoach),
    users: sorted.filter((member) => !isCoach(member) && !isAnonymous(member)),
    anonymous: sorted.filter(isAnonymous),
  };
}
