import type { Plain } from '@cloud/core/Reader';
import type { OnboardingCategory, OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import type { ROUTES } from '@/core/routes';
import { daysAgo } from '../daysAgo';

export type Page = Plain<OnboardingPageRecord> & { buttonLandingPage?: keyof typeof ROUTES };

/** Numbers the pages of a category in the order given. Tutorials are ordered by a field of their own. */
export function pageSeries(category: OnboardingCategory, pages: Page[]): Page[] {
  return pages.map((page, index) => ({
    category,
    active: true,
    title: page.h2 ?? page.h1 ?? page.text,
    createdAt: daysAgo(120),
    [category === 'tutorial' ? 'engagementCounter' : 'page']: index + 1,
    ...page,
  }));
}
