import type { SvgIconComponent } from '@mui/icons-material';
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';

interface Props {
  Icon: SvgIconComponent;
  title: string;
  /** What the screen is for. */
  hint: string;
  children?: ReactNode;
}

/** Names the screen, to the left of its cards. */
export function SideCard({ Icon, title, hint, children }: Props) {
  return (
    <Card sx={{ display: 'grid', gap: 2, padding: 2.5 }}>
      <Box sx={BADGE}>
        <Icon />
      </Box>
      <div>
        <Typography variant="h5" component="p">
          {title}
        </Typography>
        <Typography color="textSecondary">{hint}</Typography>
      </div>
      {children}
    </Card>
  );
}

const BADGE = {
  display: 'grid',
  placeItems: 'center',
  width: 48,
  height: 48,
  borderRadius: '50%',
  backgroundColor: 'secondary.light',
  color: 'onSecondaryLight',
};
