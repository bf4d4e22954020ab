import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';

export const NOT_AVAILABLE = '[n/a]';

interface Props {
  label?: string;
  infoText?: string;
  /** Stands for a missing value. */
  emptyStage?: string;
  children?: ReactNode;
}

/** One field on a card. A long value takes a line of its own. */
export function ValueRow({ label, infoText, emptyStage = NOT_AVAILABLE, children }: Props) {
  const isMissing = children === undefined || children === false || children === '';
  return (
    <Box
      sx={{
        display: 'flex',
        flexWrap: 'wrap',
        justifyContent: 'space-between',
        columnGap: 2,
        paddingBlock: 0.5,
      }}
    >
      {label && <Typography variant="body2">{label}</Typography>}
      <Typography
        component="div"
        variant="body2"
        sx={{
          minWidth: 0,
          whiteSpace: 'pre-line',
          ...(isMissing ? { color: 'mutedText' } : { color: 'accentText', fontWeight: 700 }),
        }}
      >
        {isMissing ? emptyStage : children}
      </Typography>
      {infoText && (
        <Typography variant="caption" color="textSecondary" sx={{ width: '100%' }}>
          {infoText}
        </Typography>
      )}
    </Box>
  );
}

export function Bullets({ entries }: { entries: ReactNode[] }) {
  return (
    <Box component="ul" sx={{ margin: 0, paddingLeft: 2.5 }}>
      {entries.map((entry, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: entries may repeat, and hold no state
        <li key={position}>{entry}</li>
      ))}
    </Box>
  );
}

/** Stands for a value that is too large to be shown on its card. */
export function ItemCount({ count }: { count: number }) {
  return <ValueRow emptyStage="n/a">{count > 0 && `${count} Items available`}</ValueRow>;
}
