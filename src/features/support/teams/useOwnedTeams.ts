import { useEffect, useMemo, useState } from 'react';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { arrayUnion, query, update, type WithId, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Live } from '@/core/data/live/useLive';
import { useQuery } from '@/core/data/live/useQuery';
import type { GroupRecord } from '@/core/data/records/group';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { EXTEND } from '@/core/data/user/teamsOf';

/** A team that is given up leaves `ownedGroups` a moment before it leaves the query, and must not be put back. */
const SETTLING_MS = 200;

/** The rules admit one new code a write. */
const completeOwnedGroups = (gateway: FirebaseGateway, uid: string, codes: string[]) =>
  Promise.all(codes.map((code) => update(gateway.user(uid), { ownedGroups: arrayUnion(code) })));

/**
 * The teams that the signed-in person owns, inactive ones too, by code and live. They are "ready" only once the
 * server holds each of them in `ownedGroups`: until then it would refuse their members and conversations.
 */
export function useOwnedTeams(): Live<WithId<GroupRecord>[]> {
  const gateway = useGateway();
  const { uid, ownedGroups } = useSessionUser();
  const found = useQuery(query(gateway.groups(), where('owner', 'array-contains', uid)));
  const teams = useMemo(() => found.data.filter(({ code }) => code !== EXTEND), [found.data]);

  // As a text, so that an equal list is no change. No id holds a "/".
  const missing = teams.flatMap(({ id }) => (ownedGroups?.includes(id) ? [] : id)).join('/');
  const [isCompleting, setCompleting] = useState(false);
  const [refused, setRefused] = useState('');

  useEffect(() => {
    if (!missing || missing === refused || isCompleting) return;
    const timer = setTimeout(() => {
      setCompleting(true);
      completeOwnedGroups(gateway, uid, missing.split('/'))
        .catch((error) => {
          console.error(error);
          setRefused(missing);
        })
        .finally(() => setCompleting(false));
    }, SETTLING_MS);
    return () => clearTimeout(timer);
  }, [gateway, uid, missing, refused, isCompleting]);

  if (missing && missing === refused) return { data: [], status: 'failed', retry: () => setRefused('') };
  if (missing || isCompleting) return { ...found, data: [], status: 'loading' };
  return { ...found, data: teams };
}
