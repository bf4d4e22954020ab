import { useState } from 'react';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { FutureSelfRecord } from '@/core/data/records/catalogue';
import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { ROUTES } from '@/core/routes';
import { noteChoice } from '@/features/diary/noteChoice';
import { ProgramCatalogue } from '@/features/plan/catalogue/ProgramCatalogue';
import { writePlan } from '@/features/plan/model/writePlan';
import { futureSelfNote } from './choices/diaryNotes';
import { FutureSelfChoice } from './choices/FutureSelfChoice';
import { GroupChoice, offersGroups } from './choices/GroupChoice';
import { ModuleChoice } from './choices/ModuleChoice';
import { NothingToChoose } from './choices/NothingToChoose';
import { catalogueOutcome, futureSelfOutcome, type Outcome, type Selection } from './choices/planChoices';
import { useFutureSelves } from './choices/useFutureSelves';
import { OnboardingStepper } from './OnboardingStepper';
import { useOnboarding } from './useOnboarding';

/** The full onboarding: a group, a future self of that group, and the modules that lead there. */
export function OnboardingPage() {
  const gateway = useGateway();
  const user = useSessionUser();
  const catalogue = useCatalogue();
  const onboarding = useOnboarding('futureSelf', ROUTES.HOME);
  const options = useFutureSelves();
  const [group, setGroup] = useState<string>();
  const [self, setSelf] = useState<FutureSelfRecord>();
  const [selection, setSelection] = useState<Selection>({ offered: [], chosen: [] });
  const [showsCatalogue, setShowsCatalogue] = useState(false);

  function apply({ change, ...selected }: Outcome) {
    setSelection(selected);
    void writePlan(gateway, user, change);
  }

  function chooseGroup(value?: string) {
    setGroup(value);
    onboarding.next(value);
  }

  function chooseSelf(option: FutureSelfRecord) {
    setSelf(option);
    apply(futureSelfOutcome(option, user, catalogue));
    noteChoice(gateway, user, futureSelfNote(option));
    onboarding.next();
  }

  const choices = (page: OnboardingPageRecord) => ({
    chooseGroup: <GroupChoice page={page} onChoose={chooseGroup} />,
    chooseSelf: (
      <FutureSelfChoice
        options={options}
        hasGroups={offersGroups(onboarding.pages.data)}
        group={group}
        onChoose={chooseSelf}
        onBack={onboarding.back}
      />
    ),
    quality: self && (
      <ModuleChoice
        self={self}
        {...selection}
        onChange={(chosen) => setSelection({ ...selection, chosen })}
        onOpenCatalogue={() => setShowsCatalogue(true)}
        onReady={() => onboarding.next('I am ready')}
      />
    ),
  });

  return (
    <>
      <OnboardingStepper
        onboarding={onboarding}
        hasFutureSelf={self !== undefined}
        // A newcomer, who did not ask for a choice, is just led on.
        empty={onboarding.canGoBack && <NothingToChoose />}
        choices={choices}
      />
      <ProgramCatalogue
        open={showsCatalogue}
        onClose={() => setShowsCatalogue(false)}
        closesAtOnce
        submitNewPath={(program, module) =>
          apply(catalogueOutcome(program, module, selection.offered, catalogue))
        }
      />
    </>
  );
}
