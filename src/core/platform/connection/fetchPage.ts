/** The app's page as the host has it now; nothing where the host can't be reached. */
export const fetchPage = (patienceMs: number): Promise<Response | undefined> =>
  fetch(location.href, { cache: 'no-store', signal: AbortSignal.timeout(patienceMs) }).catch(() => undefined);
