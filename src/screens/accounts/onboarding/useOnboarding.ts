import { useEffect, useEffectEvent } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { increment, update } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import type { OnboardingCategory } from '@/core/data/records/onboardingPage';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { chatsOf } from '@/core/data/user/counters';
import { setupPush } from '@/core/platform/push/setupPush';
import { detectTimezone } from '@/core/platform/timezone';
import { useScreenView } from '@/core/platform/useScreenView';
import type { RoutePath } from '@/core/routes';
import { noteChoice } from '@/features/diary/noteChoice';
import { interestNote } from './choices/diaryNotes';
import { usePages } from './stepper/usePages';
import { useStepper } from './stepper/useStepper';

export type Onboarding = ReturnType<typeof useOnboarding>;

/** The way through an onboarding's pages, and out to `end`. The route's state `allowBack` opens the way back out. */
export function useOnboarding(category: OnboardingCategory, end: RoutePath) {
  const gateway = useGateway();
  const user = useSessionUser();
  const navigate = useNavigate();
  const allowsBack = Boolean(useLocation().state?.allowBack);
  const pages = usePages(category);
  const stepper = useStepper(pages.data.length);
  useOpening();

  function next(answer?: string) {
    if (stepper.isLast) return void navigate(end);
    stepper.goTo(stepper.step + 1);
    if (answer) noteChoice(gateway, user, interestNote(`I want to start with ${answer}`));
  }

  function back() {
    if (stepper.step > 0) stepper.goTo(stepper.step - 1);
    else if (allowsBack) navigate(-1);
  }

  return { pages, stepper, end, next, back, canGoBack: stepper.step > 0 || allowsBack };
}

/** Opening the onboarding is enough not to be sent to it again. */
function useOpening() {
  const gateway = useGateway();
  const user = useSessionUser();
  const catalogue = useCatalogue();

  useScreenView('PageOnboarding');
  const open = useEffectEvent(() => {
    const seen = update(gateway.user(user.uid), {
      onboardingRequired: false,
      engagementCounter: increment(1),
    });
    inBackground(gateway, seen, 'Onboarding');
    // Lists that are there already came from the cache, and a plan should not be made from old ones.
    if (catalogue.status === 'ready') void catalogue.refresh();
    setupPush(gateway, user, chatsOf(user) >= 1);
    detectTimezone(gateway, user);
  });
  useEffect(() => open(), []);
}
