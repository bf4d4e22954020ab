import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Paper from '@mui/material/Paper';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { observe } from 'react-intersection-observer';
import { scrollBehavior } from '@/core/platform/screen/motion';
import { HelpButton } from '@/features/tutorials/HelpButton';

interface Props {
  title: string;
  /** The family of tutorials behind the help button. */
  help?: string;
  children?: ReactNode;
}

/** Put at the end of a phone's header: once that has scrolled away, a slim bar stands in for it and leads back. */
export function CompactBar({ title, help, children }: Props) {
  const foot = useRef<HTMLDivElement>(null);
  const [inView, setInView] = useState(true);
  // Not `useInView`, which draws once more to report what is in view from the start.
  useEffect(() => (foot.current ? observe(foot.current, setInView) : undefined), []);
  const backToHeader = () => foot.current?.parentElement?.scrollIntoView({ behavior: scrollBehavior() });

  return (
    <div ref={foot} style={{ height: 1 }}>
      {!inView && (
        <Paper sx={({ styles }) => ({ ...styles.CardTopCompactMobileNavi, maxWidth: 'none' })}>
          <Box sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
            <ButtonBase onClick={backToHeader} sx={{ flex: 1, ml: help ? 4 : 0, py: 0.5, typography: 'h6' }}>
              {title}
            </ButtonBase>
            {help && <HelpButton family={help} about="App Guide" />}
          </Box>
          {children}
        </Paper>
      )}
    </div>
  );
}
