import InfoIcon from '@mui/icons-material/InfoOutlined';
import Typography from '@mui/material/Typography';

export function Hint({ children }: { children: string }) {
  return (
    <Typography
      variant="body2"
      color="textSecondary"
      sx={{ display: 'flex', alignItems: 'center', gap: 0.5, marginBlock: 0.75 }}
    >
      <InfoIcon fontSize="inherit" />
      {children}
    </Typography>
  );
}
