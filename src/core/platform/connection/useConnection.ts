import { useStore } from 'zustand';
import type { StoreApi } from 'zustand/vanilla';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { whenIdle } from '../whenIdle';
import { cloudAnswer } from './cloudAnswer';
import { connectionQuality } from './connectionQuality';
import { loadPatiently } from './loadPatiently';
import { type Connection, trackConnection } from './trackConnection';

const JUST_WOKEN_MS = 5000;

/** Each gateway's one watch, for all screens. Tests set one of their own, since this one would outlive their page. */
export const connectionWatches = new WeakMap<FirebaseGateway, StoreApi<Connection>>();

/** The connection to the cloud. Its watch starts with the first screen that asks, and stays. */
export function useConnection(): Connection {
  const gateway = useGateway();
  const watch = connectionWatches.get(gateway) ?? watchConnection(gateway);
  connectionWatches.set(gateway, watch);
  return useStore(watch);
}

function watchConnection(gateway: FirebaseGateway) {
  const { store, report, fail } = trackConnection(databaseWaker());
  for (const change of ['online', 'offline']) {
    window.addEventListener(change, () => store.setState({ speed: connectionQuality() }));
  }

  function withoutPresence(error: unknown) {
    console.warn('Could not watch the connection', error);
    fail();
  }

  let hasChannel = false;
  let isAsking = false;
  /** A channel that never comes up may be blocked, or have a wrong address. Until it does, any answer has to do. */
  async function askInstead() {
    if (hasChannel || isAsking) return;
    isAsking = true;
    report(false);
    await cloudAnswer(gateway);
    isAsking = false;
    if (!hasChannel) report(true);
  }
  store.subscribe(({ state }) => void (state === 'lost' && askInstead()));
  window.addEventListener('offline', askInstead);

  function reportPresence(connected: boolean) {
    hasChannel ||= connected;
    report(connected);
  }

  const loadPresence = () => import('@/core/data/gateway/presence');
  // The presence client is large, and the first screen does not need it.
  whenIdle()
    .then(loadPresence)
    .catch((error) => {
      withoutPresence(error);
      return loadPatiently(loadPresence);
    })
    .then(({ watchPresence }) => watchPresence(gateway, reportPresence, withoutPresence))
    .catch(withoutPresence);
  return store;
}

/**
 * After a gap the database client waits up to a minute before it tries again, unless the browser says "online".
 * The browser says nothing when the gap lay beyond the device; then we say it. Saying it twice would cut off
 * the writes that the first time set going. Switching the client's network off and on would fail the reads under way.
 */
function databaseWaker() {
  let wokenAt = Number.NEGATIVE_INFINITY;
  window.addEventListener('online', () => {
    wokenAt = performance.now();
  });
  return () => {
    if (performance.now() - wokenAt > JUST_WOKEN_MS) window.dispatchEvent(new Event('online'));
  };
}
