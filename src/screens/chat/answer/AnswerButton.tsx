import Button from '@mui/material/Button';
import type { ReactNode } from 'react';
import { oncePerTap } from '@/core/widgets/oncePerTap';

interface Props {
  onTap(): unknown;
  icon?: ReactNode;
  /** Without a border, for what steers the chat rather than answers. */
  quiet?: boolean;
  title?: string;
  disabled?: boolean;
  children: ReactNode;
}

export function AnswerButton({ onTap, icon, quiet, children, ...rest }: Props) {
  return (
    <Button
      variant="outlined"
      color={quiet ? undefined : 'secondary'}
      endIcon={icon}
      onClick={oncePerTap(onTap)}
      {...rest}
      // Three of them fit into one line of a small phone.
      sx={quiet ? { paddingInline: { xs: 1, sm: 2 } } : undefined}
    >
      {children}
    </Button>
  );
}
