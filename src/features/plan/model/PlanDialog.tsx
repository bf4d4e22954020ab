import { type ComponentProps, useState } from 'react';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { TutorialsDialog } from '@/features/tutorials/TutorialsDialog';

/** A side dialog whose help icon opens the tutorial on the coaching plan. */
export function PlanDialog(props: Omit<ComponentProps<typeof SideDialog>, 'onHelp'>) {
  const [helpOpen, setHelpOpen] = useState(false);
  return (
    <>
      <SideDialog {...props} onHelp={() => setHelpOpen(true)} />
      <TutorialsDialog open={helpOpen} badgeFamily="path" onClose={() => setHelpOpen(false)} />
    </>
  );
}
