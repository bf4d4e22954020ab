import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import type { SentimentSummary } from '@/core/data/records/insight';

export interface MindsetProps {
  title: string;
  sentiments: SentimentSummary;
  /** Called for a tap anywhere. */
  onHelp?(): void;
}

/** A titled part of a card. The title takes the keyboard, so that a screen reader still reads the figures as text. */
export function MindsetFrame({
  title,
  onHelp,
  children,
}: Omit<MindsetProps, 'sentiments'> & { children: ReactNode }) {
  return (
    <Box
      component="section"
      aria-label={title}
      onClick={onHelp}
      sx={{ ...FRAME, cursor: onHelp && 'pointer' }}
    >
      <Typography component="h3" sx={{ fontWeight: 700 }}>
        {onHelp ? <ButtonBase sx={{ font: 'inherit', borderRadius: 1 }}>{title}</ButtonBase> : title}
      </Typography>
      {children}
    </Box>
  );
}

const FRAME = { display: 'grid', justifyItems: 'center', alignContent: 'start', gap: 1, flex: '1 1 220px' };
