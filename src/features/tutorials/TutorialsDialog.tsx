import { lazyComponent } from '@/core/widgets/lazyComponent';

const OpenTutorials = lazyComponent(() => import('./OpenTutorials'), 'OpenTutorials');

interface Props {
  open: boolean;
  /** The topic to start on, such as "teams" or "chat". */
  badgeFamily?: string;
  onClose(): void;
}

/** "Tutorials & App Guide". Costs nothing while it is closed, so any screen may hold one. */
export function TutorialsDialog({ open, badgeFamily, onClose }: Props) {
  return open && <OpenTutorials badgeFamily={badgeFamily} onClose={onClose} />;
}
