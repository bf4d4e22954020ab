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

/** Where large text or a narrow screen leaves no room beside the title, what stands there moves below it. */
const ROW = {
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'flex-end',
  alignItems: 'center',
  gap: 1.5,
  py: 1,
};

// Its longest word stays whole, unless that is longer than the line.
const TITLE = { flex: 1, maxWidth: '100%', overflowWrap: 'break-word' };

/** The first line of a `HeaderCard`. */
export function HeaderTitle({ Icon, title, children }: Props) {
  return (
    <Box sx={ROW}>
      <Icon fontSize="large" sx={{ marginRight: 'auto', color: 'supportText' }} />
      <Typography variant="h1" color="info" sx={TITLE}>
        {title}
      </Typography>
      {children}
    </Box>
  );
}
