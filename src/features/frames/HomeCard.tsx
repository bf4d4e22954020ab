import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { type ReactNode, useId } from 'react';
import { HelpButton } from '@/features/tutorials/HelpButton';

interface Props {
  title: string;
  /** The family of the tutorials that explain the card. */
  help?: string;
  /** A quiet line at the bottom. */
  footer?: string;
  children: ReactNode;
}

const HEAD = { display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: 16 };

/** The frame of a card of the day. */
export function HomeCard({ title, help, footer, children }: Props) {
  const titleId = useId();
  return (
    <Card
      component="section"
      aria-labelledby={titleId}
      sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 1.5, p: { xs: 2, sm: 2.5 } }}
    >
      <div style={HEAD}>
        <Typography id={titleId} variant="h5" component="h2">
          {title}
        </Typography>
        {help && <HelpButton family={help} about={title} />}
      </div>
      {children}
      {footer && (
        <Typography variant="body2" color="info" align="center">
          {footer}
        </Typography>
      )}
    </Card>
  );
}
