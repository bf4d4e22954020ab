import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { deleteField, update } from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import type { SessionUser } from '@/core/data/records/user';
import {
  keepAnonymousPassword,
  loadAnonymousPassword,
  readAnonymousPassword,
} from '@/core/platform/anonymousPassword';

/** A refused write brings the field back, and must not set off the next try. */
const tried = new Set<string>();

/**
 * Old records hold the password of an anonymous tester, where coaches can read it. It belongs on the device,
 * and leaves the record only once the device has kept it.
 */
export function moveAnonymousPassword(
  gateway: FirebaseGateway,
  { uid, anonymousPassword }: SessionUser,
): void {
  if (!anonymousPassword || tried.has(uid)) return;
  tried.add(uid);
  const move = async () => {
    await loadAnonymousPassword(uid);
    const isKept = await keepAnonymousPassword(uid, readAnonymousPassword(uid) ?? anonymousPassword);
    if (isKept) await update(gateway.user(uid), { anonymousPassword: deleteField() });
  };
  inBackground(gateway, move(), 'moveAnonymousPassword');
}
