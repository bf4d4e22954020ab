import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { Link } from 'react-router';
import { ROUTES } from '@/core/routes';
import { sproutImage } from '@/core/widgets/media';

/** The page of a route whose screen is still to come. Some routes have no menu, so it leads home. */
export function PlainPage({ name, children }: { name: string; children?: ReactNode }) {
  return (
    <Box sx={{ maxWidth: 680, mx: 'auto', px: 2, pt: 5 }}>
      <Card sx={({ styles }) => ({ ...styles.loadingCenterPadding, py: 5 })}>
        <img src={sproutImage} alt="" width={96} height={96} />
        <Typography variant="h4" component="h1">
          {name}
        </Typography>
        <Typography color="textSecondary">This screen is still growing.</Typography>
        {children ?? (
          <Button component={Link} to={ROUTES.HOME}>
            Back to the start
          </Button>
        )}
      </Card>
    </Box>
  );
}
