// The query of the intent statistics through the app's gateway and its cache, with nothing drawn.
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { signInWithEmailAndPassword } from 'firebase/auth';
import { createGateway } from '@/core/data/gateway/createGateway';
import { awaitAll, get } from '@/core/data/gateway/database';
import { firebaseConfig } from '@/core/settings';
import { countedMessages } from '@/screens/admin/training/stats/countedMessages';

const gateway = createGateway(firebaseConfig, { localCloud: location.origin });
const { uid, email, password } = DEMO_PEOPLE.staff;
await signInWithEmailAndPassword(gateway.auth, email, password);
// The app, too, has its connection by the time a page is opened.
await get(gateway.user(uid));

Object.assign(window, {
  readMessages: () => new Promise((resolve, reject) => awaitAll(countedMessages(gateway), resolve, reject)),
});
