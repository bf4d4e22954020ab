/** The few kinds of text that the coach's screens are written in. */
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';

/**
 * Shared by all texts here; `Fact` adds a label to it.
 */
interface Props {
  children: ReactNode;
}

/**
 * Looks like an h5 but is an h3 in the document's outline, one level below the h2 of
 * `PanelHeading`.
 */
export const Heading = ({ children }: Props) => (
  <Typography variant="h5" component="h3">
    {children}
  </Typography>
);

export const Strong = ({ children }: Props) => <Typography sx={{ fontWeight: 700 }}>{children}</Typography>;

export const Help = ({ children }: Props) => (
  <Typography variant="body2" color="textSecondary">
    {children}
  </Typography>
);

export const Warning = ({ children }: Props) => (
  <Typography sx={{ color: 'errorText' }}>{children}</Typography>
);

/**
 * The label inherits its size and differs in colour only. The non-breaking space keeps it on one
 * line with the first word after it.
 */
export const Fact = ({ label, children }: Props & { label: string }) => (
  <Typography variant="body2">
    <Typography component="span" variant="inherit" color="textSecondary">
      {label}
    </Typography>
    &nbsp;{children}
  </Typography>
);
