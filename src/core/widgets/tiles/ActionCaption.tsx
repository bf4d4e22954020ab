import Box from '@mui/material/Box';
import type { CSSProperties } from 'react';

/** Says what a press on a tile does. It is no control itself: the whole tile is. */
export function ActionCaption({ children, sx }: { children: string; sx?: CSSProperties }) {
  return (
    <Box component="span" sx={{ ...PILL, ...sx }}>
      {children}
    </Box>
  );
}

// On a ground of its own it can be read on any tile.
const PILL = {
  padding: '2px 10px',
  border: 1,
  borderColor: 'hairline',
  borderRadius: '12px',
  backgroundColor: 'backPaper',
  color: 'accentText',
  fontSize: '0.75rem',
  lineHeight: 1.5,
  fontWeight: 700,
  whiteSpace: 'nowrap',
};
