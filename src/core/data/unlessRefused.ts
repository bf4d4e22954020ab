import { isDenied, isGone } from './errors/codeOf';
import { reasonOf } from './errors/reasonOf';
import { tellOfLoss } from './errors/tellOfLoss';
import type { FirebaseGateway } from './gateway/createGateway';
import { inBackground } from './inBackground';

export const NOT_SAVED = 'Your change could not be saved. Please try again.';

/**
 * For a write that shows as done at once, since without a connection it only waits. Should it be refused, it vanishes
 * again: so the person is told, also after the dialog has closed, and `undo` gives their words back.
 */
export function unlessRefused(
  gateway: FirebaseGateway,
  write: Promise<unknown>,
  source: string,
  { what = 'change', undo }: { what?: string; undo?: () => void } = {},
): void {
  write.catch((error) => {
    const advice = isDenied(error) || isGone(error) ? reasonOf(error) : 'Please try again.';
    void tellOfLoss(gateway, error, `Your ${what} could not be saved. ${advice}`);
    undo?.();
  });
  inBackground(gateway, write, source);
}
