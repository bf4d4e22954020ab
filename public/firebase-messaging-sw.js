// Shows push messages, whether the app is open or not. It needs nothing but itself: no scripts, no configuration.
// The page shows none of its own: on Android it may not.

function show(message) {
  const { title, body, image } = message?.notification ?? {};
  return self.registration.showNotification(title || 'Orvana', {
    tag: 'orvana',
    body: body || 'Continue your daily reflection and AI coaching',
    icon: image || '/icon-192.png',
  });
}

// Browsers end the subscription of a worker that shows nothing, so an unreadable message gets the standard text.
function read(data) {
  try {
    return data.json();
  } catch {
    return undefined;
  }
}

async function openApp() {
  const [open] = await self.clients.matchAll({ type: 'window', includeUncontrolled: true });
  return open ? open.focus() : self.clients.openWindow('/');
}

self.addEventListener('install', () => self.skipWaiting());

self.addEventListener('push', (event) => event.waitUntil(show(read(event.data))));

// The local cloud has no push service: its messages come to the page, which hands them on.
self.addEventListener('message', (event) => event.waitUntil(show(event.data)));

self.addEventListener('notificationclick', (event) => {
  event.notification.close();
  event.waitUntil(openApp());
});
