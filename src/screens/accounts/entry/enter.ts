import { currentAccount } from '@/core/data/gateway/accounts';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { UserRecord } from '@/core/data/records/user';
import type { Session } from '@/core/data/session/createSession';
import { setupDevice } from '@/core/platform/device';
import { silenceOtherDevices } from '@/core/platform/push/silenceOtherDevices';
import { ROUTES } from '@/core/routes';
import { entryProgress } from './entryProgress';
import { problemOf, Withdrawal } from './problemOf';
import { type LoginType, type Navigate, routeAfterSignIn } from './routeAfterSignIn';
import { Refusal } from './storeRecord';

/** Where somebody comes in. */
export interface Entrance {
  gateway: FirebaseGateway;
  session: Session;
  navigate: Navigate;
  loginType: LoginType;
}

interface Way {
  activity: string;
  /** Signs in and sees to the record. The `record` that it gives decides where the person goes. */
  steps(): Promise<{ uid: string; record?: UserRecord }>;
  /** The form shows a failed sign-in by itself, so the dialog closes. */
  formShowsProblem?: boolean;
}

/** What all ways in share: one at a time, the progress dialog, the device, the route, and a word on every failure. */
export async function enter({ gateway, session, navigate, loginType }: Entrance, way: Way): Promise<void> {
  if (entryProgress.getState().activity) return entryProgress.setState({ isDialogOpen: true });
  entryProgress.setState({ activity: way.activity, isDialogOpen: true }, true);
  const uidBefore = currentAccount(gateway)?.uid;

  await session.signingIn(async () => {
    try {
      const { uid, record } = await way.steps();
      setupDevice(gateway, uid);
      void silenceOtherDevices(gateway, uid);
      await routeAfterSignIn(navigate, loginType, record);
      entryProgress.setState({ isDialogOpen: false }, true);
    } catch (error) {
      if (error instanceof Refusal) {
        entryProgress.setState({ isDialogOpen: false, refusal: error.message }, true);
        await navigate(ROUTES.SIGN_IN, { replace: true });
      } else if (error instanceof Withdrawal) {
        entryProgress.setState({ isDialogOpen: false }, true);
      } else {
        // Once the account has changed, the form is about to go, and cannot show anything.
        const formStays = currentAccount(gateway)?.uid === uidBefore;
        const isDialogOpen = !(way.formShowsProblem && formStays);
        entryProgress.setState({ isDialogOpen, problem: problemOf(error) }, true);
      }
    }
  });
}
