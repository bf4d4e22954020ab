import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';

const OpenTutorials = lazyDialog(() => import('./OpenTutorials'), 'OpenTutorials');

interface Props {
  open: boolean;
  /** The topic to start on, such as "teams" or "chat". */
  badgeFamily?: string;
  onClose(): void;
}

/** "Tutorials & App Guide". Costs nothing while it is closed, so any screen may hold one. */
export function TutorialsDialog({ open, badgeFamily, onClose }: Props) {
  return open && <OpenTutorials open badgeFamily={badgeFamily} onClose={onClose} />;
}
