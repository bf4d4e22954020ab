import type { FirebaseGateway } from './createGateway';

/** False where a coach acts for a client. */
export const isSignedInAs = ({ auth }: FirebaseGateway, uid: string): boolean =>
  auth.currentUser?.uid === uid;
