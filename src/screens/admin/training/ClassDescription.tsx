import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';

/** Says between tabs and table what the chosen sentiment class means. Without a text nothing shows. */
export function ClassDescription({ text, children }: { text: string | undefined; children?: ReactNode }) {
  if (typeof text !== 'string') return null;
  return (
    <Box
      sx={{
        display: 'flex',
        flexWrap: 'wrap',
        alignItems: 'center',
        gap: 1,
        padding: 1.5,
        bgcolor: 'backPaper',
      }}
    >
      <Typography sx={{ flex: '1 1 300px', color: 'successText' }}>{text}</Typography>
      {children}
    </Box>
  );
}
