import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';

/** A page's active buttons, each with its position, which is all that tells two of them apart. */
export const activeButtons = ({ buttons }: OnboardingPageRecord) =>
  [...(buttons || []).entries()].filter(([, button]) => button.active);
