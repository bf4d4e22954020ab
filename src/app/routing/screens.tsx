import Box from '@mui/material/Box';
import type { ComponentType } from 'react';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';

export type Screen = ComponentType & { preload?(): unknown };

// Code mostly arrives at once; an indicator that only flickers would make the app feel slower.
const AFTER_A_MOMENT = {
  pt: 8,
  animation: 'appear 0.2s 0.4s both',
  '@keyframes appear': { from: { opacity: 0 } },
};

const LOADING = (
  <Box sx={AFTER_A_MOMENT}>
    <LoadingProgress allowRefresh />
  </Box>
);

/** A screen whose code is fetched when its route is first visited. */
export const screen = <Module, Name extends keyof Module>(load: () => Promise<Module>, name: Name) =>
  lazyComponent(load, name, LOADING);
