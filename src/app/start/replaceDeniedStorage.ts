import { MemoryStorage } from './MemoryStorage';

// In a frame on somebody else's site, a browser that blocks third-party cookies throws at the mere mention of a
// storage. This runs on import, since other modules read the storages while they load.
for (const name of ['localStorage', 'sessionStorage'] as const) {
  try {
    window[name].getItem('');
  } catch {
    Object.defineProperty(window, name, { value: new MemoryStorage() });
  }
}
