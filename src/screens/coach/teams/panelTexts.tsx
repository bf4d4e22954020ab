import Typography from '@mui/material/Typography';

export const PanelHeading = () => (
  <Typography variant="h5" component="h2">
    Coaching Organizations, Teams and Users
  </Typography>
);

/** Warns whoever takes a team from one of its owners. */
export const ownerLoss = (code: string) =>
  `This person loses ${code} with its members, and the right to edit its content.`;

export const NoTeamYet = () => (
  <Typography sx={{ paddingBlock: 2, fontWeight: 700 }}>Please create your first Team!</Typography>
);
