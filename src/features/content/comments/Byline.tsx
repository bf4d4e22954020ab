import PersonIcon from '@mui/icons-material/AccountCircleRounded';
import Typography from '@mui/material/Typography';

export function Byline({ name }: { name: string }) {
  return (
    <Typography
      component="span"
      variant="body2"
      color="textSecondary"
      sx={{ display: 'flex', flex: 1, alignItems: 'center', gap: 0.75, overflowWrap: 'break-word' }}
    >
      <PersonIcon fontSize="small" />
      <i>
        <b>{name}</b>&nbsp;commented
      </i>
    </Typography>
  );
}
