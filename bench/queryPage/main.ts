// The large queries of the training screens through the app's gateway and its cache, with nothing drawn.
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { signInWithEmailAndPassword } from 'firebase/auth';
import { createGateway } from '@/core/data/gateway/createGateway';
import { awaitAll, get, watchAll } from '@/core/data/gateway/database';
import { firebaseConfig } from '@/core/settings';
import { linesNaming } from '@/screens/admin/training/lines/lineQueries';
import { countedMessages } from '@/screens/admin/training/stats/countedMessages';

const gateway = createGateway(firebaseConfig, { localCloud: location.origin });
const { uid, email, password } = DEMO_PEOPLE.staff;
await signInWithEmailAndPassword(gateway.auth, email, password);
// The app, too, has its connection by the time a page is opened.
await get(gateway.user(uid));

Object.assign(window, {
  readLines: (module: string) =>
    new Promise((resolve, reject) =>
      watchAll(
        linesNaming(gateway, 'leadership', [module, 'default']),
        (rows) => rows.length > 0 && resolve(rows.length),
        reject,
      ),
    ),
  readMessages: () => new Promise((resolve, reject) => awaitAll(countedMessages(gateway), resolve, reject)),
});
