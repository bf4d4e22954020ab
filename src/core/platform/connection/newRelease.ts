import { createStore } from 'zustand/vanilla';
import { fetchPage } from './fetchPage';

const PATIENCE_MS = 20_000;
/** Session storage: the release for which this tab has loaded anew, so that a stale page does not do so for ever. */
const TAKEN_KEY = 'takenRelease';

/** True once the host has another release than the one that runs here, whose further code is gone for good. */
export const isReplaced = createStore(() => false);

/** The build names the entry after all the code that it leads to. */
const releaseOf = (page: Document) => page.querySelector('script[type=module][src]')?.getAttribute('src');

/** For when code did not arrive. A lost connection looks the same, so only another page of the app tells. */
export async function lookForRelease(): Promise<void> {
  const response = isReplaced.getState() ? undefined : await fetchPage(PATIENCE_MS);
  if (!response?.ok) return;
  const release = releaseOf(new DOMParser().parseFromString(await response.text(), 'text/html'));
  if (!release || release === releaseOf(document) || release === sessionStorage.getItem(TAKEN_KEY)) return;
  sessionStorage.setItem(TAKEN_KEY, release);
  isReplaced.setState(true, true);
}
