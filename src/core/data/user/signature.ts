import { settings } from '@/core/settings';
import type { FirebaseGateway } from '../gateway/createGateway';
import { mailName, posesAsService } from './mailName';

/** How the one who is signed in signs what others get. Only the service signs with its name; empty for anybody else. */
export function signature({ auth }: FirebaseGateway, username: string | undefined): string {
  const name = mailName(username);
  return posesAsService(name) && auth.currentUser?.uid !== settings.supportAccountUid ? '' : name;
}
