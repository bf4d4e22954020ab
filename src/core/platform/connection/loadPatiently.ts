import { messageOf } from '@/core/data/errors/messageOf';
import { isBrowser } from '../flavour';
import { lookForRelease } from './newRelease';

const RETRY_AFTER_MS = 2000;
/** How browsers and the bundler say that code did not arrive, as opposed to code that threw. */
const NOT_FETCHED = /dynamically imported module|Importing a module script failed|Unable to preload/;

/** Runs a dynamic import, and keeps trying while its code can't be fetched. */
export async function loadPatiently<Module>(load: () => Promise<Module>): Promise<Module> {
  for (;;) {
    // Some browsers remember a failed import until the next reload, so don't try what is bound to fail.
    // A phone has all code on board.
    if (isBrowser() && !navigator.onLine) {
      await new Promise((resolve) => window.addEventListener('online', resolve, { once: true }));
    }
    try {
      return await load();
    } catch (error) {
      if (!NOT_FETCHED.test(messageOf(error))) throw error;
      await lookForRelease().catch((error) => console.warn('Could not look for a new release', error));
      await renewCode();
      await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER_MS));
    }
  }
}

/**
 * Browsers keep whatever comes from /static, a "404" too, and each further attempt would find that again. The error does
 * not tell what is missing, which may be code that this code needs; the bundler has a link in the page for each file.
 */
const renewCode = () =>
  Promise.allSettled(
    [...document.querySelectorAll<HTMLLinkElement>('link[rel=modulepreload]')].map(async ({ href }) => {
      const kept = await fetch(href, { cache: 'force-cache' });
      if (!kept.ok) await fetch(href, { cache: 'reload' });
    }),
  );
