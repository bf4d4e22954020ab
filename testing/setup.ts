import { beforeEach } from 'vitest';
import { MemoryStorage } from '@/core/platform/MemoryStorage';
import { NodeXMLHttpRequest } from './NodeXMLHttpRequest';

Object.assign(globalThis, { XMLHttpRequest: NodeXMLHttpRequest });
if (typeof window === 'undefined') {
  for (const name of ['localStorage', 'sessionStorage']) {
    Object.defineProperty(globalThis, name, {
      value: new MemoryStorage(),
      configurable: true,
      writable: true,
    });
  }
}

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});
