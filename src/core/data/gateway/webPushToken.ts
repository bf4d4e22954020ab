import { getMessaging, getToken } from 'firebase/messaging';
import type { FirebaseGateway } from './createGateway';

/** This browser's address at the push service. Load this file by `import()`, once notifications are allowed. */
export const webPushToken = ({ app }: FirebaseGateway): Promise<string> => getToken(getMessaging(app));
