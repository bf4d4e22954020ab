import Box from '@mui/material/Box';
import Breadcrumbs from '@mui/material/Breadcrumbs';
import Link from '@mui/material/Link';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';

interface Props {
  /** What is open below "My Programs", outermost first. */
  steps: (string | undefined)[];
  /** Gets the place of the step that was pressed; "My Programs" is 0. */
  onBack(place: number): void;
  /** Of the last step. */
  endColor?: string;
  /** Filters, at the end of the line or below it. */
  children?: ReactNode;
}

const line = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', columnGap: 1, rowGap: 1.5 };

/** The head of a screen that leads from the programs down to their items. */
export function PathLine({ steps, onBack, endColor = 'text.primary', children }: Props) {
  const names = ['My Programs', ...steps.filter((step) => step !== undefined)];
  const last = names.length - 1;
  return (
    <Box sx={{ ...line, rowGap: 2, minHeight: 40 }}>
      <Breadcrumbs aria-label="Path" separator=">">
        {names.map((name, place) =>
          last === 0 ? (
            <Typography key={name} variant="h5" component="h2" color="textPrimary">
              {name}
            </Typography>
          ) : (
            <Link
              // biome-ignore lint/suspicious/noArrayIndexKey: a step is known by its place
              key={place}
              component="button"
              variant="h5"
              underline={place === last ? 'none' : 'always'}
              onClick={() => onBack(place)}
              sx={{ color: place === last ? endColor : 'accentText', textAlign: 'start' }}
            >
              {name}
            </Link>
          ),
        )}
      </Breadcrumbs>
      {children && <Box sx={{ ...line, marginLeft: { sm: 'auto' } }}>{children}</Box>}
    </Box>
  );
}
