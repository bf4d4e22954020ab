import { lazyDialog } from '@/core/widgets/lazyDialog';

/**
 * Where a person picks a program and a main module. It writes the plan itself, and steps between its two dialogs by
 * itself: a host only holds `open`.
 */
export const ProgramCatalogue = lazyDialog(() => import('./CatalogueDialogs'), 'CatalogueDialogs');
