import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { SideDialog } from '@/core/widgets/SideDialog';
import { TopicButtons } from './TopicButtons';

interface Props {
  open: boolean;
  /** Closed without a change. */
  onClose(): void;
  /** Closed after a change. `module` is given only when the main module is another than at the opening. */
  onSubmit?(changed: boolean, module?: ModuleEntry): void;
}

/** "Topics and Goals": steers the plan from inside a conversation. For the buttons alone see `TopicButtons`. */
export function TopicsGoalsDialog({ open, onClose, onSubmit = onClose }: Props) {
  return (
    <SideDialog open={open} onClose={onClose} title="Topics and Goals">
      <TopicButtons onSubmit={(changed, module) => (changed ? onSubmit(true, module) : onClose())} />
    </SideDialog>
  );
}
