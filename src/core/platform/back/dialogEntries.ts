import { openDialogs } from './openDialogs';

/** The depth at which "back" closed a dialog, for as long as that dialog's entry lies ahead. */
let depthAfterClosing: number | undefined;

/** How many entries for dialogs lie on top of the page's own history entry, the current one included. */
export function dialogDepth(): number {
  return window.history.state?.dialogDepth ?? 0;
}

/**
 * Sees to it that each open dialog has a history entry of the same address for "back" to take.
 *
 * The entry of a dialog that closed by itself is not taken back: going back is asynchronous and would undo a
 * navigation that follows the closing. The next dialog uses it again, and "back" steps over it.
 */
export function addDialogEntries(): void {
  for (let depth = dialogDepth() + 1; depth <= openDialogs.getState().length; depth++) {
    window.history.pushState({ ...window.history.state, dialogDepth: depth }, '');
    depthAfterClosing = undefined;
  }
}

export function noteStepBack(closedDialog: boolean): void {
  depthAfterClosing = closedDialog ? dialogDepth() : undefined;
}

/** The browser reports a step forward exactly like a step back. */
export const isStepForward = (): boolean => dialogDepth() > (depthAfterClosing ?? Infinity);
