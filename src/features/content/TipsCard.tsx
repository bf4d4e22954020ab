import Card from '@mui/material/Card';
import type { ComponentProps } from 'react';
import { ContentTipsList } from './ContentTipsList';

/** A list of contents as one card among others. Without anything to show there is no card. */
export function TipsCard(props: ComponentProps<typeof ContentTipsList>) {
  return (
    <Card sx={{ padding: { xs: 2, sm: 2.5 }, '&:empty': { display: 'none' } }}>
      <ContentTipsList {...props} />
    </Card>
  );
}
