import Typography from '@mui/material/Typography';

/** By their labels. A fact that is false is left out. */
export type Facts = Record<string, string | number | string[] | undefined | false>;

export function FactLines({ facts }: { facts: Facts }) {
  return Object.entries(facts).map(
    ([label, value]) =>
      value !== false && (
        <Typography key={label} variant="body2" sx={{ paddingBlock: 0.25 }}>
          {label} {Array.isArray(value) ? value.join(', ') : <b>{value}</b>}
        </Typography>
      ),
  );
}
