/*
 * Exercises web push in the browser: one test hands messages straight to the service worker over
 * the DevTools protocol, the other lets a scheduled reminder come due for a signed-in person. Both
 * go through `notificationsAfter`, which wraps the worker's `showNotification`, runs the cause,
 * waits for the flag and only then lets the page read the list. Both wait for a condition first:
 * an activated worker, or a token stored with the user.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { inBerlin } from './support/calendar';
import { signIn, test } from './support/journey';
import { button, heading } from './support/screen';

test.use({ permissions: ['notifications'] });

const shownNotifications = (page: Page) =>
  page.evaluate(async () => {
    // The worker is registered under Firebase's own scope and not the page's, so it has to be
    // asked for by that scope.
    const registration = await navigator.serviceWorker.getRegistration(
      '/firebase-cloud-messaging-push-scope',
    );
    const notifications = (await registration?.getNotifications()) ?? [];
    // Notification objects would not survive the trip out of the page, so plain copies of the
    // compared fields are returned.
    return notifications.map(({ title, body, icon }) => ({ title, body, icon }));
  });

/**
 * The notifications on show once `cause` has had the worker show one. They can't be polled: asked for its list while
 * a notification is on its way, Chromium may strike that one from the list for good.
 */
async function notificationsAfter(page: Page, cause: () => Promise<unknown>) {
  const context = page.context();
  // The event tells only of workers that start from now on, so one that already runs is looked up
  // first.
  const worker = context.serviceWorkers()[0] ?? (await context.waitForEvent('serviceworker'));
  // The wrapper calls the prototype's method, so a second call in the same test replaces the first
  // wrapper instead of nesting in it, and resets the flag. The closing `undefined` keeps the new
  // function from being the value of the block.
  await worker.evaluate(`{
    self.hasShown = false;
    registration.showNotification = async (...given) => {
      await ServiceWorkerRegistration.prototype.showNotification.apply(registration, given);
      self.hasShown = true;
    };
    undefined;
  }`);
  await cause();
  await expect.poll(() => worker.evaluate('hasShown')).toBe(true);
  return shownNotifications(page);
}

test('the worker shows what the push service brings, and a standard text for anything unreadable', async ({
  page,
  context,
  cloud,
}) => {
  const devTools = await context.newCDPSession(page);
  // The listener must stand before `ServiceWorker.enable`, or an early report of an activated
  // version would be missed and the promise never settle.
  const activated = new Promise<string>((resolve) =>
    devTools.on('ServiceWorker.workerVersionUpdated', ({ versions }) => {
      const active = versions.find(({ status }) => status === 'activated');
      if (active) resolve(active.registrationId);
    }),
  );
  await devTools.send('ServiceWorker.enable');
  await page.goto('/#/signin');
  const registrationId = await activated;
  const push = (data: string) =>
    devTools.send('ServiceWorker.deliverPushMessage', { origin: cloud.address(), registrationId, data });

  const notification = { title: 'Clara', body: 'How did the talk go?' };
  expect(await notificationsAfter(page, () => push(JSON.stringify({ notification })))).toMatchObject([
    notification,
  ]);

  // An array in `toMatchObject` must also agree in length, so the expectation below fails if
  // Clara's notification were still listed beside the standard one.
  const standard = await notificationsAfter(page, () => push('not JSON'));
  expect(standard).toMatchObject([
    { title: 'Orvana', body: 'Continue your daily reflection and AI coaching' },
  ]);
  const [{ icon = '' } = {}] = standard;
  // The icon's address is fetched as well, because a wrong path could still be answered with a
  // page of HTML.
  expect((await page.request.get(icon)).headers()['content-type']).toBe('image/png');
});

test('a person who allows notifications gets a reminder when it is due, until the sign-out', async ({
  page,
  cloud,
}) => {
  const { uid } = DEMO_PEOPLE.user;
  await signIn(page, DEMO_PEOPLE.user);
  // The token must be stored before the reminder falls due, as a push needs one to go to. The
  // pattern asks for at least 21 characters in a row.
  await expect
    .poll(() => cloud.document(`users/${uid}`))
    .toMatchObject({
      mobilePWAPushNotificationAllowed: true,
      mobilePWAToken: expect.stringMatching(/.{21}/),
      mobileDeviceInfo: { platform: 'Browser', manufacturer: 'en-GB' },
    });

  const due = inBerlin('05T10:30');
  await cloud.put({
    [`users/${uid}/notificationsScheduled/reminder`]: {
      userId: uid,
      channel: 'mobile',
      status: 'open',
      scheduledAt: due,
      comment: 'Call Ben',
      context: 'About the offer',
    },
  });
  // Moving the cloud's clock to the very moment in `scheduledAt` is what makes the reminder due.
  expect(await notificationsAfter(page, () => cloud.setClock(due))).toMatchObject([
    { title: 'Your own reminder – Call Ben', body: 'About the offer' },
  ]);

  await page.goto('/#/profile');
  await button(page, 'Sign Out').click();
  await expect(heading(page, 'Welcome to Velmo')).toBeVisible();
  // This is read once and not polled, so the token has to be emptied by the time the welcome page
  // shows.
  expect(await cloud.document(`users/${uid}`)).toMatchObject({ mobilePWAToken: '' });
});
