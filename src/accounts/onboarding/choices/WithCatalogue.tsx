import type { ReactNode } from 'react';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { LoadingProgress } from '@/core/widgets/LoadingProgress';
import { LoadFailure } from '../stepper/LoadFailure';

/** Holds back a choice until the programs and modules are there from which its plan is made. */
export function WithCatalogue({ children }: { children: ReactNode }) {
  const { status, refresh } = useCatalogue();
  if (status === 'loading') return <LoadingProgress loadingText="loading" />;
  return status === 'failed' ? <LoadFailure what="The programs" onRetry={refresh} /> : children;
}
