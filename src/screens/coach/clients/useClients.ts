/*
 * Turns the team codes of an organisation into live queries on the users, then drops deleted
 * accounts and reads each remaining row as a person.
 */
import { useMemo } from 'react';
import { query, where } from '@/core/data/gateway/database';
import { portionsOf } from '@/core/data/gateway/fitList';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Live } from '@/core/data/live/useLive';
import { useQuery } from '@/core/data/live/useQuery';
import type { Person } from '@/core/data/records/user';
import { isDeleted } from '@/core/data/user/names';
import { readPerson } from '@/core/data/user/readPerson';
import { codesOf, type Organisation } from '../teams/coachTeams';

/** The members of an organisation's teams, live. */
export function useClients(organisation: Organisation | undefined): Live<Person[]> {
  const gateway = useGateway();
  // `array-contains-any` takes a limited number of values, so the codes are split into portions
  // with a query for each.
  const found = useQuery(
    portionsOf(codesOf(organisation?.teams)).map((codes) =>
      query(gateway.users(), where('groups', 'array-contains-any', codes)),
    ),
    { waitsForServer: true },
  );
  // Tied to `found.data` alone: a render without new rows hands on the same array, and hooks that
  // depend on it do not run again.
  const data = useMemo(
    () => found.data.filter((row) => !isDeleted(row)).map((row) => readPerson(row.id, row)),
    [found.data],
  );
  return { ...found, data };
}
