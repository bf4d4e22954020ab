/*
 * Introduces a questionnaire with its titles, the person's earlier results, a start button and its
 * descriptive HTML. A query by person and questionnaire supplies the earlier runs, and clicking
 * one hands it to `onEarlierRun`. Whether `onStart` is given decides the rest: with it the button
 * appears whatever the query is doing, and without it the results are the point of the page, so
 * their loading and absence are reported too.
 */
import ChevronRightIcon from '@mui/icons-material/ChevronRight';
import Button from '@mui/material/Button';
import Card from '@mui/material/Card';
import List from '@mui/material/List';
import ListItem from '@mui/material/ListItem';
import ListItemButton from '@mui/material/ListItemButton';
import ListItemText from '@mui/material/ListItemText';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { formatDateTime } from '@/core/platform/dates';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { SafeHtml } from '@/core/widgets/text/SafeHtml';
import type { Result } from '../run/Run';
import { earlierRunsQuery, type Questionnaire } from '../run/runRecords';

interface Props {
  /**
   * The person whose results are listed, who is the client when a coach is looking.
   */
  uid: string;
  questionnaire: Questionnaire;
  /** The partner service has yet to open the person's account. */
  isPreparing: boolean;
  /** Missing for a coach. */
  onStart?(): void;
  /**
   * Gets the whole run as the query delivered it, not just its id.
   */
  onEarlierRun(result: Result): void;
}

export function IntroPage({ uid, questionnaire, isPreparing, onStart, onEarlierRun }: Props) {
  // The length of `runs` is read whatever the status, which relies on the query giving a list, if
  // an empty one, from the start.
  const { data: runs, status, retry } = useQuery(earlierRunsQuery(useGateway(), uid, questionnaire.id));
  // Until earlier runs arrive this reads "Start Assessment", and it changes to "Start New
  // Assessment" once there is at least one.
  const startLabel = runs.length > 0 ? 'Start New Assessment' : 'Start Assessment';

  // The list and the failure notice don't exclude each other: if the query fails with runs at
  // hand, they stay and the retry appears below them. The notice about missing results waits for
  // the status "ready", or it would show while the query is still loading.
  return (
    <Stack spacing={2.5} sx={{ textAlign: 'center' }}>
      <div>
        <Typography color="textSecondary">Self-Assessment</Typography>
        <Typography variant="h4" component="h3" sx={{ marginBlock: 0.5 }}>
          {questionnaire.title}
        </Typography>
        <Typography sx={{ color: 'supportText', fontWeight: 700 }}>{questionnaire.subtitle}</Typography>
      </div>

      {runs.length > 0 && (
        <Card>
          <List aria-label="Earlier results" disablePadding>
            {runs.map((run) => (
              <ListItem key={run.id} disablePadding>
                <ListItemButton onClick={oncePerTap(() => onEarlierRun(run))}>
                  <ListItemText>
                    <b>Results:</b> {formatDateTime(run.createdAt, true)}
                  </ListItemText>
                  <ChevronRightIcon />
                </ListItemButton>
              </ListItem>
            ))}
          </List>
        </Card>
      )}
      {status === 'failed' && <LoadFailure inline what="The earlier results" onRetry={retry} />}
      {!onStart && status === 'loading' && <LoadingProgress />}
      {!onStart && status === 'ready' && runs.length === 0 && (
        <Typography color="textSecondary">There are no results yet.</Typography>
      )}

      {onStart && (
        <div>
          <Button variant="contained" disabled={isPreparing} onClick={oncePerTap(onStart)}>
            {isPreparing ? '...preparing assessment' : startLabel}
          </Button>
        </div>
      )}
      <SafeHtml html={questionnaire.text} sx={{ textAlign: 'left' }} />
    </Stack>
  );
}
