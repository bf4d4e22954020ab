import Typography from '@mui/material/Typography';

export const PanelHeading = () => (
  <Typography variant="h5" component="h2">
    Coaching Organizations, Teams and Users
  </Typography>
);

export const NoTeamYet = () => (
  <Typography sx={{ paddingBlock: 2, fontWeight: 700 }}>Please create your first Team!</Typography>
);
