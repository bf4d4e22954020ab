import type { ReactNode } from 'react';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';

/** Holds back a choice until the programs and modules are there from which its plan is made. */
export function WithPrograms({ children }: { children: ReactNode }) {
  const { status, refresh } = useCatalogue();
  if (status === 'loading') return <LoadingProgress loadingText="loading" />;
  return status === 'failed' ? <LoadFailure what="The programs" onRetry={refresh} /> : children;
}
