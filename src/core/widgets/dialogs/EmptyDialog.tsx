import { LoadingProgress } from '../status/LoadingProgress';
import { SideDialog } from './SideDialog';

/** Stands in for a dialog whose code is on its way. */
export const EmptyDialog = ({ open, onClose }: { open: boolean; onClose(): void }) => (
  <SideDialog open={open} onClose={onClose} title="One moment …">
    <LoadingProgress allowRefresh />
  </SideDialog>
);
