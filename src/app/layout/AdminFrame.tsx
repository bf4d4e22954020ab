/*
 * Stacks the admin navigation above the page's main area, which grows to fill the window when the
 * page is short, and pads both clear of a phone's notch.
 */
import Box from '@mui/material/Box';
import type { ReactNode } from 'react';
import { AdminNavigation } from '../navigation/admin/AdminNavigation';

/** Stands around every admin page. */
export function AdminFrame({ children }: { children: ReactNode }) {
  return (
    <Box
      sx={{
        display: 'flex',
        flexDirection: 'column',
        minHeight: '100dvh',
        padding: 'env(safe-area-inset-top) 0 env(safe-area-inset-bottom)',
        bgcolor: 'backPrimary',
      }}
    >
      <AdminNavigation />
      <Box component="main" sx={{ flex: 1, minWidth: 0 }}>
        {children}
      </Box>
    </Box>
  );
}
