import { isBrowser } from './flavour';

/** Runs a step that needs something of the device. Where that is missing, only the console hears of it. */
export async function attempt(what: string, step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (error) {
    console.warn(`Could not ${what}`, error);
  }
}

/** The same for a step that exists only on a phone. It imports its plugin itself, so browsers never load one. */
export async function attemptOnPhone(what: string, step: () => unknown): Promise<void> {
  if (!isBrowser()) await attempt(what, step);
}
