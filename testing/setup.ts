import { beforeEach } from 'vitest';
import { MemoryStorage } from '@/core/platform/MemoryStorage';
import { NodeXMLHttpRequest } from './NodeXMLHttpRequest';

Object.assign(globalThis, { XMLHttpRequest: NodeXMLHttpRequest });

// Newer versions of Node.js have storages of their own, which would hide those of the page under test.
const { jsdom } = globalThis as { jsdom?: { window: Window } };
for (const name of ['localStorage', 'sessionStorage'] as const) {
  const value = jsdom?.window[name] ?? new MemoryStorage();
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
}

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});
