import { createStore } from 'zustand/vanilla';
import { type ConnectionSpeed, connectionQuality } from './connectionQuality';

const LOST_AFTER_MS = 5000;
const LOST_AFTER_FAILURE_MS = 3000;

export interface Connection {
  /** "lost" only after some seconds without the cloud, so that a short gap bothers nobody. */
  state: 'connecting' | 'connected' | 'lost';
  everConnected: boolean;
  /** Grows each time the connection comes up, after a short gap too: the moment to repeat a failed load. */
  connections: number;
  speed: ConnectionSpeed;
}

/** Turns the raw reports of the presence channel into what screens show. `onReturn` hears the end of each gap. */
export function trackConnection(onReturn: () => void) {
  const store = createStore<Connection>(() => ({
    state: 'connecting',
    everConnected: false,
    connections: 0,
    speed: connectionQuality(),
  }));
  let lossTimer: ReturnType<typeof setTimeout> | undefined;

  function down(patienceMs: number) {
    lossTimer ??= setTimeout(() => store.setState({ state: 'lost', speed: 'low' }), patienceMs);
  }

  function up() {
    const { state, connections } = store.getState();
    clearTimeout(lossTimer);
    lossTimer = undefined;
    if (state !== 'connecting') onReturn();
    store.setState({
      state: 'connected',
      everConnected: true,
      connections: connections + 1,
      speed: connectionQuality(),
    });
  }

  return {
    store,
    report: (connected: boolean) => (connected ? up() : down(LOST_AFTER_MS)),
    fail: () => down(LOST_AFTER_FAILURE_MS),
  };
}
