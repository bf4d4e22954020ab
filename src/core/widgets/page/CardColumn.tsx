import Box from '@mui/material/Box';
import type { Theme } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { useIsDesktop } from '@/core/platform/screen/useScreen';

interface Props {
  /** Stays in sight to the left of the cards, on wide screens only. */
  side: ReactNode;
  /** Reaches the edges of a phone. */
  header?: ReactNode;
  /** As wide as a dialog, for settings. */
  narrow?: boolean;
  children: ReactNode;
}

const STACK = { display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', alignContent: 'start', gap: 2 };
const WIDE = {
  display: 'grid',
  gridTemplateColumns: '1fr 3fr',
  gap: 3,
  maxWidth: 1280,
  ml: 'auto',
  pl: 3,
  pt: 1,
};
const asDialog = ({ maxWidthDialog }: Theme) => ({ width: '100%', maxWidth: maxWidthDialog, mx: 'auto' });

/** The page of a screen that is a column of cards. */
export function CardColumn({ side, header, narrow, children }: Props) {
  const isDesktop = useIsDesktop();

  return (
    <Box sx={isDesktop ? WIDE : { maxWidth: 760, mx: 'auto' }}>
      {isDesktop && <Box sx={{ ...STACK, position: 'sticky', top: 88, alignSelf: 'start' }}>{side}</Box>}
      <Box sx={[{ ...STACK, pb: 4 }, Boolean(narrow) && asDialog]}>
        {header}
        <Box sx={{ ...STACK, px: isDesktop ? 0 : 1.5 }}>{children}</Box>
      </Box>
    </Box>
  );
}
