/*
 * Shows the first three of a board and, where the person stands lower, one more row with the own
 * place. `boardsOf` names the board, a single query reads its top entries, and `ranking` merges
 * them with the person's own points. Those points come from the session and not from the board, so
 * they count even if the own entry is old or was not read.
 */
import TrophyIcon from '@mui/icons-material/EmojiEventsRounded';
import OwnIcon from '@mui/icons-material/PersonPinCircleRounded';
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { limit, orderBy, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useRowsOnce } from '@/core/data/live/useQueryOnce';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { experienceOf } from '@/core/data/user/counters';
import { boardsOf } from '@/core/data/user/rankingEntries';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { ranking } from './ranking';

const MOST_ENTRIES = 50;
/** In a program one competes only with those who can be caught up with. */
const WITHIN_REACH = 500;
/**
 * The index in the podium picks the entry, so the order must stay first to third.
 */
const PLACES = [
  { label: '1st', color: 'themeGold' },
  { label: '2nd', color: 'themeSilver' },
  { label: '3rd', color: 'themeBronze' },
];
const ROW = { display: 'flex', alignItems: 'center', gap: 1.5 };

/** The best of the person's competition or program, as they stand when it is opened. */
export function GroupRanking() {
  // The hook runs at each render, but `useState` keeps only its first result. Points gained while
  // this is open change neither the query nor the row "Me".
  const [user] = useState(useSessionUser());
  const points = experienceOf(user);
  const { program, competition } = boardsOf(user);
  // A competition takes precedence over a program and has no upper bound. In a program, a person
  // with 1200 points sees nobody above 1700.
  const board = competition
    ? [where('board', '==', competition)]
    : [where('board', '==', program), where('points', '<=', points + WITHIN_REACH)];
  // The falling order is needed twice: it makes the limit keep the highest entries, and `ranking`
  // relies on it.
  const { data, status } = useRowsOnce(
    query(useGateway().rankings(), ...board, orderBy('points', 'desc'), limit(MOST_ENTRIES)),
  );
  if (status === 'loading') return <LoadingProgress />;
  // Without this, `ranking` would put the person first on an empty board.
  if (data.length === 0) return null;
  const { podium, ownPlace } = ranking(data, { uid: user.uid, points });

  return (
    <>
      <Typography sx={{ fontWeight: 700 }}>Top Engagers in Group:</Typography>
      <Box component="ol" aria-label="Ranking" sx={{ display: 'grid', gap: 0.5, margin: 0, padding: 0 }}>
        {podium.map((entry, index) => (
          <Typography component="li" key={entry.userId} sx={ROW}>
            <TrophyIcon fontSize="large" sx={{ color: PLACES[index]?.color }} />
            <span>
              <b>{PLACES[index]?.label}</b>: {entry.name} - <b>{entry.points}</b> points
            </span>
          </Typography>
        ))}
        {ownPlace && (
          <Typography component="li" sx={ROW}>
            <OwnIcon fontSize="large" sx={{ color: 'errorText' }} />
            <span>
              <b>{ownPlace}. </b>:<b> Me </b>- <b>{points}</b> points
            </span>
          </Typography>
        )}
      </Box>
    </>
  );
}
