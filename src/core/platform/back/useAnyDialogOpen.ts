/*
 * Tells a component whether a dialog is open, and rerenders it only when that answer changes.
 */
import { useStore } from 'zustand';
import { openDialogs } from './openDialogs';

export function useAnyDialogOpen(): boolean {
  return useStore(openDialogs, (open) => open.length > 0);
}
