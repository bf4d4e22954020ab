import Typography from '@mui/material/Typography';
import type { Person } from '@/core/data/records/user';
import { displayName } from '@/core/data/user/names';

export const PanelHeading = () => (
  <Typography variant="h5" component="h2">
    Coaching Organizations, Teams and Users
  </Typography>
);

/** Warns whoever takes a team from one of its owners. */
export const ownerLoss = (code: string) =>
  `This person loses ${code} with its members, and the right to edit its content.`;

/** Who can edit a brand once an owner has left. Whoever leaves keeps that right, but can't hand it on any more. */
export function editorsLeft(code: string, leaver: Person, coaches: Person[]): string {
  const mayEdit = ({ adminPrograms }: Person) => adminPrograms?.includes(code);
  const others = coaches.filter(mayEdit).map(({ username }) => displayName(username));
  const editors = [...(mayEdit(leaver) ? ['you'] : []), ...others].join(' and ');
  const left = `The right to edit its brand and programs stays with ${editors || 'nobody here'}.`;
  return others.length > 0
    ? left
    : `${left} To hand it on, first open the new owner's account settings, and choose ${code} under "User Roles". Only creators have that choice: our support can make a coach one.`;
}

export const NoTeamYet = () => (
  <Typography sx={{ paddingBlock: 2, fontWeight: 700 }}>Please create your first Team!</Typography>
);
