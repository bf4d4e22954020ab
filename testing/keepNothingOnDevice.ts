import { onTestFinished, vi } from 'vitest';
import { heldInMemory } from '@/core/platform/heldInMemory';

/** For this test the local storage is what it is in a browser that blocks it. */
export function keepNothingOnDevice() {
  vi.stubGlobal('localStorage', heldInMemory);
  onTestFinished(() => {
    heldInMemory.clear();
    vi.unstubAllGlobals();
  });
}
