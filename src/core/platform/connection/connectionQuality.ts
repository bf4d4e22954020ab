export type ConnectionSpeed = 'online' | 'low' | 'unknown';

const LOW_BELOW_MBIT = 2;

/** Only some browsers have `connection`, and its measure has changed its name over the years. */
interface Network {
  onLine?: boolean;
  connection?: { downlink?: number; downlinkMax?: number; bandwidth?: number };
}

/** What the browser thinks of its network. */
export function connectionQuality(network: Network | undefined = globalThis.navigator): ConnectionSpeed {
  if (network?.onLine === undefined) return 'unknown';
  if (!network.onLine) return 'low';
  const { downlink, downlinkMax, bandwidth } = network.connection ?? {};
  const mbit = [downlink, downlinkMax, bandwidth].find((measure) => measure !== undefined && measure >= 0);
  return mbit !== undefined && mbit < LOW_BELOW_MBIT ? 'low' : 'online';
}
