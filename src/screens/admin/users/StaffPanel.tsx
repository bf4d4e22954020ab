import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import { Panel } from '@/core/widgets/settings/Panel';
import { Contained } from '@/core/widgets/status/Contained';

interface Props {
  label: string;
  /** A second line below the label. */
  hint?: string;
  children: ReactNode;
}

/** A panel whose content is there only while it is expanded: folded, it reads nothing. */
export function StaffPanel({ label, hint, children }: Props) {
  const [isExpanded, setExpanded] = useState(false);
  return (
    <Panel
      onExpand={() => setExpanded(true)}
      onFold={() => setExpanded(false)}
      label={
        <Typography component="span">
          <b>{label}</b>{' '}
          <Typography component="span" variant="body2" color="textSecondary" sx={{ display: 'block' }}>
            {hint}
          </Typography>
        </Typography>
      }
    >
      <Box sx={{ padding: '0 16px 16px' }}>{isExpanded && <Contained>{children}</Contained>}</Box>
    </Panel>
  );
}
