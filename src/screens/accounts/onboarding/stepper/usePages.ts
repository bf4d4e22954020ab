/*
 * Turns a category into one database query and hands it to a one-time read; the steppers take
 * their page count from the length of the result's `data`.
 */
import { orderBy, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQueryOnce } from '@/core/data/live/useQueryOnce';
import type { OnboardingCategory } from '@/core/data/records/onboardingPage';

/** The active pages of a category, in their order. */
export function usePages(category: OnboardingCategory) {
  const pages = useGateway().onboardingContents();
  return useQueryOnce(
    query(pages, where('category', '==', category), where('active', '==', true), orderBy('page')),
  );
}
