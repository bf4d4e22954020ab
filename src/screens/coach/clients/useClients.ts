import { useMemo } from 'react';
import { query, type WithId, where } from '@/core/data/gateway/database';
import { portionsOf } from '@/core/data/gateway/fitList';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Live } from '@/core/data/live/useLive';
import { useQuery } from '@/core/data/live/useQuery';
import type { Person, UserRecord } from '@/core/data/records/user';
import { isDeleted } from '@/core/data/user/names';
import { readPerson } from '@/core/data/user/readPerson';
import { codesOf, type Organisation } from '../teams/coachTeams';

// A client who did not change keeps his identity, so that a long list draws one row again and not all.
const clients = new WeakMap<object, Person>();

function clientOf(row: WithId<UserRecord>) {
  const client = clients.get(row) ?? readPerson(row.id, row);
  clients.set(row, client);
  return client;
}

/** The members of an organisation's teams, live. */
export function useClients(organisation: Organisation | undefined): Live<Person[]> {
  const gateway = useGateway();
  const found = useQuery(
    portionsOf(codesOf(organisation?.teams)).map((codes) =>
      query(gateway.users(), where('groups', 'array-contains-any', codes)),
    ),
    { waitsForServer: true },
  );
  const data = useMemo(() => found.data.filter((row) => !isDeleted(row)).map(clientOf), [found.data]);
  return { ...found, data };
}
