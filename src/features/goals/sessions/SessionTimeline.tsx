/*
 * Loads a person's latest chats with the agent and lists them by day, with a scale of faces on
 * top. The query result goes through `sessionDays`, which groups the chats and works out the
 * averages, and each day becomes a `SessionRow`. Clicking a mood there calls `show` with its
 * dialogue, which opens the chat history over the timeline.
 */
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { limit, orderBy, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import type { Sharing } from '@/core/data/user/sharesChats';
import { now } from '@/core/platform/clock';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { type Bands, Face } from '../Face';
import { SessionRow } from './SessionRow';
import { type Dialogue, sessionDays } from './sessionDays';

/**
 * Loaded by a dynamic import. The text repeats the name of the export and has to change with it.
 */
const ChatHistoryDialog = lazyDialog(() => import('./ChatHistoryDialog'), 'ChatHistoryDialog');

interface Props {
  /** Whose chats: the signed-in person, a client, or anybody for staff. */
  userId: string;
  user: Sharing;
  /** A coach looks at a client. */
  isCoach?: boolean;
}

/**
 * Counts chats and not days: with two chats a day, sixty reach back thirty days.
 */
const CHATS_READ = 60;
const HEADING = { overflowWrap: 'break-word', fontWeight: 700 };
/**
 * Mirrored like the rows below: both halves start at 1 in the middle and rise to 5 at the outer
 * edges. The places serve only as React keys, since the moods 4 and 5 occur twice.
 */
const SCALE = [
  ['far left', 5],
  ['left', 4],
  ['middle', 1],
  ['right', 4],
  ['far right', 5],
] as const;
const SCALE_BANDS: Bands = [
  [5, 5, 'themeNotice'],
  [4, 4, 'themeNotice'],
  [1, 1, 'themeNotice'],
];

/** The moods of a person's chats over half a year, mornings to the left and evenings to the right. */
export function SessionTimeline({ userId, user, isCoach }: Props) {
  // The descending order is more than a matter of display. `sessionDays` takes the first match as
  // a day's newest chat and reverses the days to build its averages, so another order would change
  // both.
  const { data, status, retry } = useQuery(
    query(
      useGateway().dialogues(),
      where('userId', '==', userId),
      where('coachId', '==', 'agent'),
      orderBy('createdAt', 'desc'),
      limit(CHATS_READ),
    ),
  );
  const { subject: opened, show, dialog } = useOpened<Dialogue>();
  const days = sessionDays(data, now());

  // The dialog is drawn only while the opened chat belongs to `userId`. Should the timeline be
  // given another person, a chat opened before does not show up under the new `user` and their
  // sharing choice.
  return (
    <Card
      component="section"
      aria-label="Moods"
      sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 1, padding: 2 }}
    >
      <Box sx={{ display: 'grid', gridTemplateColumns: '1fr 1fr', textAlign: 'center' }}>
        <Typography sx={HEADING}>Morning Energy</Typography>
        <Typography sx={HEADING}>Evening Satisfaction</Typography>
      </Box>
      <Box sx={{ display: 'flex', justifyContent: 'space-between' }}>
        {SCALE.map(([place, mood]) => (
          <Face key={place} value={mood} bands={SCALE_BANDS} size={28} onDisc />
        ))}
      </Box>
      {status === 'failed' && <LoadFailure what="The moods" onRetry={retry} />}
      {status === 'loading' && <LoadingProgress />}
      {status === 'ready' && days.length === 0 && (
        <Typography color="textSecondary" align="center">
          No chats in the last six months.
        </Typography>
      )}
      {days.map((day) => (
        <SessionRow key={day.day.getTime()} {...day} onOpen={show} />
      ))}
      {opened?.userId === userId && (
        <ChatHistoryDialog {...dialog} dialogue={opened} user={user} isCoach={isCoach} />
      )}
    </Card>
  );
}
