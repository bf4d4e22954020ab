import Alert from '@mui/material/Alert';

/** Stands above what `useLastSeen` keeps in view, and begins with what has happened to it. */
export const GoneNote = ({ children }: { children: string }) => (
  <Alert severity="warning" sx={{ position: 'sticky', top: 0, zIndex: 1, marginBottom: 2 }}>
    {children} You can still copy what you have written here.
  </Alert>
);
