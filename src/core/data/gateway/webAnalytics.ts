import { getAnalytics, isSupported, logEvent } from 'firebase/analytics';

/** Load this file by `import()`, and only where a measurement id is configured. */
export async function sendWebAnalytics(name: string, parameters: Record<string, string>): Promise<void> {
  if (await isSupported()) logEvent(getAnalytics(), name, parameters);
}
