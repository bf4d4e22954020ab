/*
 * Wraps content in a foldable Panel whose label is a bold title with a lighter hint below. The
 * body lays out its children in one column and restyles panels and buttons placed directly in it,
 * so that callers need no styles of their own for them.
 */
import type { SvgIconComponent } from '@mui/icons-material';
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { Panel } from '@/core/widgets/settings/Panel';

interface Props {
  Icon: SvgIconComponent;
  /** In place of the icon. */
  picture?: ReactNode;
  title: string;
  hint?: string;
  startsOpen?: boolean;
  /**
   * Called on opening and on folding alike, without saying which of the two it was.
   */
  onToggle?(): void;
  children: ReactNode;
}

/**
 * The zero minimum lets the column get narrower than its content, so a wide child does not push
 * the panel apart. Direct child sections lose margin and shadow and get a thin border; direct
 * child buttons keep their natural width instead of stretching.
 */
const BODY = {
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: 1.5,
  padding: 2,
  paddingTop: 0,
  '& > section': { margin: 0, border: 1, borderColor: 'hairline', boxShadow: 'none' },
  '& > button': { justifySelf: 'start' },
};

/** A folding part of a coach's screen or dialog. */
export function Section({ Icon, picture, title, hint, startsOpen, onToggle, children }: Props) {
  // The title is a block of its own, so the space after it is not seen; it keeps title and hint
  // apart where the label is read as plain text.
  const label = (
    <span>
      <Typography component="span" sx={{ display: 'block', fontWeight: 700 }}>
        {title}
      </Typography>{' '}
      <Typography component="span" variant="body2" color="textSecondary">
        {hint}
      </Typography>
    </span>
  );

  return (
    <div>
      <Panel
        icon={picture || <Icon sx={{ color: 'accentText' }} />}
        label={label}
        startsOpen={startsOpen}
        onExpand={onToggle}
        onFold={onToggle}
      >
        <Box sx={BODY}>{children}</Box>
      </Panel>
    </div>
  );
}
