import Card from '@mui/material/Card';
import type { ReactNode } from 'react';
import { useScreen } from '../platform/useScreen';

/** The banded card at the top of a screen. On a phone it hangs from the upper edge. */
export function HeaderCard({ children }: { children: ReactNode }) {
  const isWide = useScreen().screen === 'desktop';
  return (
    <Card
      component="header"
      elevation={isWide ? 1 : 0}
      sx={({ styles, borderRadius }) =>
        isWide ? { ...styles.CardDesktopTop, borderRadius: `${borderRadius}px` } : styles.CardTop
      }
    >
      {children}
    </Card>
  );
}
