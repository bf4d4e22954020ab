import Breadcrumbs from '@mui/material/Breadcrumbs';
import Link from '@mui/material/Link';
import Typography from '@mui/material/Typography';

interface Props {
  /** What is open below "My Programs", outermost first. */
  steps: (string | undefined)[];
  /** Gets the place of the step that was pressed; "My Programs" is 0. */
  onBack(place: number): void;
}

export function PathLine({ steps, onBack }: Props) {
  const names = ['My Programs', ...steps.filter((step) => step !== undefined)];
  return (
    <Breadcrumbs aria-label="Path" separator=">" sx={{ overflowWrap: 'anywhere' }}>
      {names.map((name, place) =>
        names.length === 1 ? (
          <Typography key={name} variant="h5" component="h2" color="textPrimary">
            {name}
          </Typography>
        ) : (
          <Link
            // biome-ignore lint/suspicious/noArrayIndexKey: a step is known by its place
            key={place}
            component="button"
            variant="h5"
            underline={place === names.length - 1 ? 'none' : 'always'}
            onClick={() => onBack(place)}
            sx={{ color: place === names.length - 1 ? 'text.primary' : 'accentText', textAlign: 'start' }}
          >
            {name}
          </Link>
        ),
      )}
    </Breadcrumbs>
  );
}
