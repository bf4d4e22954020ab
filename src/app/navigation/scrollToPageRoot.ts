import { scrollBehavior } from '@/core/platform/screen/motion';

/** The layout places an element of this id above the screen. */
export const PAGE_ROOT = 'pageroot';

export function scrollToPageRoot(): void {
  document.getElementById(PAGE_ROOT)?.scrollIntoView({ behavior: scrollBehavior() });
}
