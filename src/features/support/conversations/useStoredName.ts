import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import type { UserRecord } from '@/core/data/records/user';
import { isAdmin } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { displayName } from '@/core/data/user/names';
import { readPerson } from '@/core/data/user/readPerson';
import { storedName } from '../teams/clientName';

/**
 * What the reader may see of a name that a conversation has stored for its user. `known` is that person's record,
 * where the screen has it.
 */
export function useStoredName(userId: string, known?: UserRecord) {
  const gateway = useGateway();
  const reader = useSessionUser();
  const seesAll = reader.uid === userId || isAdmin(reader);
  const { data } = useDocument(seesAll || known ? undefined : gateway.user(userId));
  const client = known ?? (data && readPerson(userId, data));
  return (username: string | undefined) => (seesAll ? displayName(username) : storedName(username, client));
}
