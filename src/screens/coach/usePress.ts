import { showNotice } from '@/core/data/notice';
import { useSave } from '@/core/data/useSave';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { NOT_SAVED } from '@/features/goals/actions/orTell';

interface Outcome {
  onStored?(): void;
  failedText?: string;
}

/**
 * Makes click handlers of deeds, of which one runs at a time. A failure is a notice: these writes show at once, and
 * may have taken their own button away.
 */
export function usePress() {
  const { save } = useSave();

  return (deed: () => Promise<unknown>, { onStored, failedText = NOT_SAVED }: Outcome = {}) =>
    oncePerTap(() =>
      save(() =>
        deed().then(onStored, (error) => {
          console.error(error);
          showNotice(failedText);
        }),
      ),
    );
}
