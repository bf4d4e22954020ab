import { attempt } from '../attempt';

// Name and scope are those that the push client looks for.
const SCRIPT = '/firebase-messaging-sw.js';
const SCOPE = '/firebase-cloud-messaging-push-scope';

const register = () => navigator.serviceWorker.register(SCRIPT, { scope: SCOPE });

/** Registers the worker that shows push messages. For the browser flavour. */
export async function messagingRegister(): Promise<void> {
  if ('serviceWorker' in navigator) await attempt('register the push worker', register);
}

/** Removes every worker. For the phone flavour, where the shell shows push messages. */
export async function unregister(): Promise<void> {
  if (!('serviceWorker' in navigator)) return;
  await attempt('remove the service workers', async () => {
    for (const registration of await navigator.serviceWorker.getRegistrations())
      await registration.unregister();
  });
}

/** Ends the subscription under which the push service knows this browser. */
export async function unsubscribe(): Promise<void> {
  const registration = await navigator.serviceWorker.getRegistration(SCOPE);
  const subscription = await registration?.pushManager.getSubscription();
  await subscription?.unsubscribe();
}

/** Has the worker show a message as if the push service had brought it. */
export const showPushMessage = (message: unknown): Promise<void> =>
  attempt('show a notification', async () => {
    const { active, waiting, installing } = await register();
    (active ?? waiting ?? installing)?.postMessage(message);
  });
