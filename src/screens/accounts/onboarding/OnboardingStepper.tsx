import { Fragment, type ReactNode } from 'react';
import type { OnboardingPageRecord, PageFeature } from '@/core/data/records/onboardingPage';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { NO_NAME } from '@/core/data/user/names';
import { type Forward, StepperBar } from '@/features/tutorials/pages/StepperBar';
import { NextStepChoice } from './choices/NextStepChoice';
import { BotPages } from './stepper/BotPages';
import { PageAnswer } from './stepper/PageAnswer';
import { StepperFrame } from './stepper/StepperFrame';
import type { Onboarding } from './useOnboarding';

const FEATURE_ORDER: PageFeature[] = ['chooseGroup', 'chooseSelf', 'quality', 'chat'];

interface Props {
  onboarding: Onboarding;
  /** With a future self chosen, no page needs an answer any more. */
  hasFutureSelf?: boolean;
  /** In place of the pages, while there are none. */
  empty?: ReactNode;
  /** What a page shows for each feature. Where a choice has nothing to build on, a button leads back. */
  choices(page: OnboardingPageRecord): Partial<Record<PageFeature, ReactNode>>;
}

/** The screen of both onboardings. */
export function OnboardingStepper({ onboarding, hasFutureSelf, empty, choices }: Props) {
  const { pages, stepper, end, next, back, canGoBack } = onboarding;
  const { username } = useSessionUser();

  function forward(): Forward | undefined {
    if (!stepper.isTyped(stepper.step)) {
      return { label: 'Skip', onClick: !stepper.isLast || hasFutureSelf ? stepper.skip : undefined };
    }
    return stepper.isPassed || hasFutureSelf ? { label: 'Next', onClick: () => next() } : undefined;
  }

  function answers(page: OnboardingPageRecord) {
    if (!page.features?.length) return <PageAnswer onClick={() => next('Okay')}>Okay</PageAnswer>;
    if (page.buttonLandingPage) return null;
    const blocks = { chat: <NextStepChoice page={page} end={end} />, ...choices(page) };
    return FEATURE_ORDER.filter((feature) => page.features?.includes(feature)).map((feature) => (
      <Fragment key={feature}>{blocks[feature] ?? <PageAnswer onClick={back}>Choose</PageAnswer>}</Fragment>
    ));
  }

  return (
    <StepperFrame
      pages={pages}
      step={stepper.step}
      name={username || NO_NAME}
      logoLeadsTo={end}
      end={end}
      empty={empty}
    >
      <StepperBar
        steps={pages.data.length}
        step={stepper.step}
        onBack={canGoBack ? back : undefined}
        hideIdleBack
        forward={forward()}
      />
      <BotPages pages={pages.data} stepper={stepper}>
        {answers}
      </BotPages>
    </StepperFrame>
  );
}
