import type { SvgIconComponent } from '@mui/icons-material';
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';

interface Props {
  Icon: SvgIconComponent;
  title: string;
  /** At the right end: the help button. */
  children: ReactNode;
}

/** The first line of a `HeaderCard`. */
export function HeaderTitle({ Icon, title, children }: Props) {
  return (
    <Box sx={{ display: 'flex', alignItems: 'center', gap: 1.5, py: 1 }}>
      <Icon fontSize="large" sx={{ color: 'supportText' }} />
      <Typography variant="h1" color="info" sx={{ flex: 1 }}>
        {title}
      </Typography>
      {children}
    </Box>
  );
}
