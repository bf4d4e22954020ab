import Card from '@mui/material/Card';
import type { ReactNode } from 'react';
import { useIsDesktop } from '@/core/platform/screen/useScreen';

/** The banded card at the top of a screen. On a phone it hangs from the upper edge. */
export function HeaderCard({ children }: { children: ReactNode }) {
  const isDesktop = useIsDesktop();
  return (
    <Card
      component="header"
      elevation={isDesktop ? 1 : 0}
      sx={({ styles, borderRadius }) =>
        isDesktop ? { ...styles.CardDesktopTop, borderRadius: `${borderRadius}px` } : styles.CardTop
      }
    >
      {children}
    </Card>
  );
}
