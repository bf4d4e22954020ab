import Box from '@mui/material/Box';
import { type ReactNode, useEffect, useRef } from 'react';
import { useLocation } from 'react-router';
import { isBrowser } from '@/core/platform/flavour';
import { SCROLLER_ID } from '@/core/platform/screen/scroller';
import { useIsDesktop } from '@/core/platform/screen/useScreen';
import { SupportBrandDrawer } from '@/features/support/brand/SupportBrandDrawer';
import { DesktopNavigation } from '../navigation/DesktopNavigation';
import { MobileNavigation } from '../navigation/MobileNavigation';
import { PAGE_ROOT } from '../navigation/scrollToPageRoot';

const SCROLLER = {
  height: '100dvh',
  overflowY: 'auto',
  // What takes the focus, or is scrolled to, comes to rest clear of the bars.
  scrollPadding: 'calc(90px + env(safe-area-inset-top)) 0 calc(90px + env(safe-area-inset-bottom))',
};
const LIKE_AN_APP = { scrollbarWidth: 'none', userSelect: 'none' };
const BELOW_TOP_BAR = { pt: '80px', pb: 5 };
const ABOVE_BOTTOM_BAR = { pb: 'calc(80px + env(safe-area-inset-bottom))' };
const TEN_OF_TWELVE = { width: `${1000 / 12}%` };

interface Props {
  sideColumn: boolean;
  /** Shown in place of the screen, which stays mounted, with its typed text and its scroll position. */
  cover?: ReactNode;
  children: ReactNode;
}

export function Frame({ sideColumn, cover, children }: Props) {
  const isDesktop = useIsDesktop();
  const hasSideColumn = isDesktop && sideColumn;
  const { scroller, main } = useFreshStart();

  return (
    <Box id={SCROLLER_ID} ref={scroller} sx={[SCROLLER, !isBrowser() && LIKE_AN_APP]}>
      {isDesktop && <DesktopNavigation />}
      <div id={PAGE_ROOT} />
      <div inert={Boolean(cover)} style={{ visibility: cover ? 'hidden' : undefined }}>
        <Box
          component="main"
          ref={main}
          tabIndex={-1}
          sx={[isDesktop ? BELOW_TOP_BAR : ABOVE_BOTTOM_BAR, hasSideColumn && TEN_OF_TWELVE]}
        >
          {children}
        </Box>
        {hasSideColumn && <SupportBrandDrawer />}
      </div>
      {cover}
      {!isDesktop && <MobileNavigation />}
    </Box>
  );
}

/** A new screen starts at its top, and takes the focus if nothing has it, so that the keys scroll it. */
function useFreshStart() {
  const scroller = useRef<HTMLElement>(null);
  const main = useRef<HTMLElement>(null);
  const { pathname } = useLocation();
  const shownPath = useRef<string>(undefined);

  useEffect(() => {
    if (shownPath.current === pathname) return;
    shownPath.current = pathname;
    scroller.current?.scrollTo(0, 0);
    if (document.activeElement === document.body) main.current?.focus({ preventScroll: true });
  }, [pathname]);

  return { scroller, main };
}
