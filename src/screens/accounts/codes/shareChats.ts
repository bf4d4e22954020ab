import { createStore } from 'zustand/vanilla';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { update } from '@/core/data/gateway/database';

/** Whether the question about a person's teams waits for the next start. */
export const teamsQuestionPutOff = createStore(() => false);

/** Where the question about the teams is still open, nobody reads the chats before it is answered. So it comes back. */
export function shareChats(gateway: FirebaseGateway, uid: string, coachAccess: boolean): Promise<void> {
  teamsQuestionPutOff.setState(false, true);
  return update(gateway.user(uid), { coachAccess });
}
