import { useState } from 'react';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import type { CatalogueProps } from './CatalogueDialogs';

const CatalogueDialogs = lazyComponent(() => import('./CatalogueDialogs'), 'CatalogueDialogs');

/**
 * Where a person picks a program and a main module. It writes the plan itself, and steps between its two dialogs by
 * itself: a host only holds `open`. Costs nothing until it is first opened.
 */
export function ProgramCatalogue(props: CatalogueProps) {
  const [wasOpened, setWasOpened] = useState(false);
  if (props.open && !wasOpened) setWasOpened(true);
  return wasOpened && <CatalogueDialogs {...props} />;
}
