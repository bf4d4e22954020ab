/*
 * Picks by catalogue status between a failure notice with a retry, the children, and a loading
 * display.
 */
import type { ReactNode } from 'react';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';

/** Holds a screen back until the programs and modules are known. */
export function WithCatalogue({ loadingText, children }: { loadingText: string; children: ReactNode }) {
  const { status, refresh } = useCatalogue();
  if (status === 'failed') return <LoadFailure what="Your modules" onRetry={refresh} />;
  if (status === 'ready') return children;
  // Any status besides "failed" and "ready" ends up here, so a new one would show as loading.
  return <LoadingProgress type="LoadingPageAnimated" loadingText={loadingText} />;
}
