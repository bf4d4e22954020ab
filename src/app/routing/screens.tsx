import Box from '@mui/material/Box';
import { type ComponentType, useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { isReplaced } from '@/core/platform/connection/newRelease';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { takeRelease } from './takeRelease';

export type Screen = ComponentType & { preload?(): unknown };

/** On a slow start the page has shown its logo for a while, which then stays until there is a screen. */
const SLOW_START_MS = 700;
const followsLogo = () => performance.now() > SLOW_START_MS && !document.querySelector('#root > *');

// Code mostly arrives at once; an indicator that only flickers would make the app feel slower.
const AFTER_A_MOMENT = {
  pt: 8,
  animation: 'appear 0.2s 0.4s both',
  '@keyframes appear': { from: { opacity: 0 } },
};

function CodeOnItsWay() {
  const gateway = useGateway();
  const isGone = useStore(isReplaced);
  useEffect(() => {
    if (isGone) inBackground(gateway, takeRelease(gateway), 'takeRelease');
  }, [gateway, isGone]);

  const [isFirst] = useState(followsLogo);
  if (isFirst)
    return <LoadingProgress type="LoadingPageAnimated" loadingText="I'm getting ready" allowRefresh />;
  return (
    <Box sx={AFTER_A_MOMENT}>
      <LoadingProgress allowRefresh />
    </Box>
  );
}

/** A screen whose code is fetched when its route is first visited. */
export const screen = <Module, Name extends keyof Module>(load: () => Promise<Module>, name: Name) =>
  lazyComponent(load, name, <CodeOnItsWay />);
