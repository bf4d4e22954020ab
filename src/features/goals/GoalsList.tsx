/*
 * Shows a person's newest goals in a card, with an icon that tells done from not done. The query
 * sorts and limits the records; hidden and textless ones are dropped only after that, and the rest
 * is cut to visualLimit. A failed read offers a retry instead.
 */
import DoneIcon from '@mui/icons-material/CheckCircleRounded';
import FlagIcon from '@mui/icons-material/OutlinedFlagRounded';
import Card from '@mui/material/Card';
import List from '@mui/material/List';
import ListItem from '@mui/material/ListItem';
import ListItemIcon from '@mui/material/ListItemIcon';
import ListItemText from '@mui/material/ListItemText';
import Typography from '@mui/material/Typography';
import { limit, orderBy, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';

interface Props {
  /** How many goals are read. Stashed ones are among them, so it is more than are shown. */
  historyLimit: number;
  /**
   * The most goals shown, counted after the hidden and textless ones are gone.
   */
  visualLimit: number;
}

/** The person's newest goals. Without any it draws nothing. */
export function GoalsList({ historyLimit, visualLimit }: Props) {
  const gateway = useGateway();
  const { uid } = useSessionUser();
  const { data, status, retry } = useQuery(
    query(
      gateway.journeyFollowUps(),
      where('userId', '==', uid),
      orderBy('createdAt', 'desc'),
      limit(historyLimit),
    ),
  );
  // With a historyLimit of 10 and 8 hidden goals among those read, 2 are left, even if visualLimit
  // is 3 and older goals exist.
  const goals = data.filter((goal) => !goal.hide && (goal.intention || goal.message)).slice(0, visualLimit);

  // Checked before the empty list, or a failed read without data would look like a person without
  // goals.
  if (status === 'failed') return <LoadFailure what="Your goals" onRetry={retry} />;
  // Loading has no placeholder: until there are goals, the card is absent.
  if (goals.length === 0) return null;
  return (
    <Card component="section" aria-label="Goals" sx={{ padding: 2 }}>
      <Typography variant="h5" component="h2">
        Goals
      </Typography>
      <List disablePadding>
        {goals.map((goal) => (
          <ListItem key={goal.id} disableGutters sx={{ paddingBlock: 0.5 }}>
            <ListItemIcon sx={{ minWidth: 36, color: goal.done ? 'successText' : 'accentText' }}>
              {goal.done ? <DoneIcon titleAccess="Done" /> : <FlagIcon />}
            </ListItemIcon>
            <ListItemText
              primary={goal.intention || goal.message}
              secondary={goal.question}
              sx={{ overflowWrap: 'anywhere' }}
            />
          </ListItem>
        ))}
      </List>
    </Card>
  );
}
