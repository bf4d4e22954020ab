import { useTheme } from '@mui/material/styles';
import { useBrand } from '@/core/data/brand/useBrand';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { authPageStyles } from './authPageStyles';

export type Backdrop = 'root' | 'rootWelcome';

/** What lies behind a newcomer's pages. An edition with a ground colour lets the body's gradient show. */
export function useGround(backdrop: Backdrop = 'root') {
  const { [backdrop]: root, rootAnimated } = authPageStyles(useTheme());
  const hasOwnGround = useBrand().programColorBack?.includes('#');
  if (useIsMobile()) return { sx: rootAnimated };
  return hasOwnGround ? { sx: rootAnimated, className: 'on-backdrop' } : { sx: root };
}
