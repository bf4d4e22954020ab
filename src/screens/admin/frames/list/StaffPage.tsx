import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';

interface Props {
  title: string;
  /** Controls beside the title. */
  tools?: ReactNode;
  message?: string;
  children: ReactNode;
}

/** What every staff page begins with: its title, its tools and the message line. */
export function StaffPage({ title, tools, message, children }: Props) {
  return (
    <Box sx={{ padding: { xs: 1, sm: 2 }, color: 'pageText' }}>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: '8px 16px', margin: 1 }}>
        <Typography variant="h4" component="h1">
          {title}
        </Typography>
        {tools}
        <Typography role="status" sx={{ color: 'errorText', fontWeight: 700 }}>
          {message}
        </Typography>
      </Box>
      {children}
    </Box>
  );
}

export function StaffLoading({ text = 'many, many, data' }: { text?: string }) {
  return <LoadingProgress type="LoadingPageAnimated" loadingText={text} allowRefresh />;
}

/** Stands where a table has no rows. */
export function NoRows({ children }: { children: ReactNode }) {
  return (
    <Typography color="textSecondary" sx={{ padding: 4, textAlign: 'center' }}>
      {children}
    </Typography>
  );
}
