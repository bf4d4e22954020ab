/*
 * Loads the pop-up menu's module through a dynamic import.
 */
import { lazyComponent } from '@/core/widgets/lazyComponent';

export const LazyPopUpMenu = lazyComponent(() => import('./PopUpMenu'), 'PopUpMenu');
