import { ROUTES } from '@/core/routes';
import { ProgramChoice } from './choices/ProgramChoice';
import { OnboardingStepper } from './OnboardingStepper';
import { useOnboarding } from './useOnboarding';

/** The short onboarding: a program in place of a future self. */
export function OnboardQuickPage() {
  const onboarding = useOnboarding('onboardQuick', ROUTES.PROGRAM);
  return (
    <OnboardingStepper
      onboarding={onboarding}
      choices={() => ({ chooseGroup: <ProgramChoice onDone={onboarding.next} /> })}
    />
  );
}
