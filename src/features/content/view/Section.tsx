import DoneIcon from '@mui/icons-material/CheckCircleRounded';
import BegunIcon from '@mui/icons-material/CheckRounded';
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { ReactNode, Ref } from 'react';

interface Props {
  title: string;
  /** How far the person has got with it. */
  mark?: 'done' | 'begun' | false;
  ref?: Ref<HTMLElement>;
  children: ReactNode;
}

export const STACK = { display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)' };

export function Section({ title, mark, ref, children }: Props) {
  return (
    <Box ref={ref} component="section" aria-label={title} sx={{ ...STACK, gap: 1.5 }}>
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
        <Typography variant="h5" component="h4">
          {title}
        </Typography>
        {mark === 'done' && <DoneIcon titleAccess="Done" fontSize="small" sx={{ color: 'successText' }} />}
        {mark === 'begun' && <BegunIcon titleAccess="Begun" fontSize="small" sx={{ color: 'mutedText' }} />}
      </Box>
      {children}
    </Box>
  );
}
