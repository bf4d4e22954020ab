/*
 * Shows one team's summed statistics, its ranking and its map of topics. The statistics are read
 * once, for the members present at mounting, and added up into a single record. The ranking and
 * the member count come from the `members` prop and so follow later changes. To read the
 * statistics again, the card has to be mounted anew, which its parent does by changing the key.
 */
import Card from '@mui/material/Card';
import Table from '@mui/material/Table';
import TableBody from '@mui/material/TableBody';
import TableCell from '@mui/material/TableCell';
import TableHead from '@mui/material/TableHead';
import TableRow from '@mui/material/TableRow';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { get } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useLive } from '@/core/data/live/useLive';
import type { InsightRecord } from '@/core/data/records/insight';
import type { Person } from '@/core/data/records/user';
import { Contained } from '@/core/widgets/status/Contained';
import { Loaded } from '@/core/widgets/status/Loaded';
import { TeamProgressOverview } from '@/features/plan/engagement/EngagementProgressOverview';
import { clientName } from '@/features/support/teams/clientName';
import { TopicBubbleChart } from '@/features/xp/charts/TopicBubbleChart';
import { dateOrBlank } from '../clients/activity';
import { ActivityIcon } from '../clients/marks';
import { COLUMN, STRIPED } from '../layout';
import { Heading, Help } from '../texts';
import { sumInsights } from './sumInsights';

interface Props {
  organisation: string;
  code: string;
  members: Person[];
}

/** A team's statistics as they were when the card was opened, and its ranking. */
export function TeamCard({ organisation, code, members }: Props) {
  const total = useTeamInsight(members);
  const { engagements } = total.data;

  // The ranking and both charts appear only when the summed total is above zero. A total that is
  // zero or missing gives the help text instead.
  return (
    <Card component="article" aria-label={`Team ${code}`} sx={{ ...COLUMN, gap: 2, padding: 2 }}>
      <div>
        <Heading>
          {organisation} &gt; Team {code}
        </Heading>
        <Help>{members.length} team members</Help>
      </div>
      <Loaded inline live={total} what="The team's statistics">
        {engagements?.total ? (
          <>
            <Contained>
              <TeamProgressOverview insight={total.data} members={members.length} />
            </Contained>
            <Heading>Team Ranking</Heading>
            <Ranking members={members} />
            <Heading>eXperience Points (XP)</Heading>
            <Typography align="center" color="textSecondary">
              Engagement Map • Topics and XP gained
            </Typography>
            <Contained>
              <TopicBubbleChart engagements={engagements} />
            </Contained>
          </>
        ) : (
          <Help>Nobody in this team has experience points yet.</Help>
        )}
      </Loaded>
    </Card>
  );
}

/** One read for each member, and no listeners: a team may have hundreds. */
function useTeamInsight(members: Person[]) {
  const gateway = useGateway();
  // The state keeps the first list and ignores later ones. Without it each live change to a client
  // would pass a new array and could set off a read for every member again.
  const [atOpening] = useState(members);

  return useLive<Person[], InsightRecord>(atOpening, {
    none: {},
    isEmpty: () => true,
    isSame: Object.is,
    // Reads the insights of all members at once and reports a single sum. Promise.all rejects as
    // soon as one read does, so a single failure fails the whole statistics and no partial sum is
    // shown.
    follow(people, next, fail) {
      // Reads under way cannot be called off. This flag, cleared by the returned function, drops a
      // result or an error that arrives after following has ended.
      let isWanted = true;
      Promise.all(people.map(({ uid }) => get(gateway.insight(uid)))).then(
        (records) => isWanted && next(sumInsights(records), true),
        (error) => isWanted && fail(error),
      );
      return () => {
        isWanted = false;
      };
    },
  });
}

function Ranking({ members }: { members: Person[] }) {
  // Sorts a copy, since `members` belongs to the parent and sorting in place would reorder the
  // parent's list too. A missing counter counts as 0, so counters of 5, none and 9 come out as 9,
  // 5, none. Equal counters keep the order they had in `members`.
  const ranked = members.toSorted((a, b) => (b.engagementCounter ?? 0) - (a.engagementCounter ?? 0));

  // The rank is the position in the sorted list, so two members with 7 points each are No. 1 and
  // No. 2, not joint first. A missing date shows as a dash and missing counters as 0.
  return (
    <Table size="small" aria-label="Team Ranking">
      <TableHead>
        <TableRow>
          <TableCell>Rank</TableCell>
          <TableCell>Name</TableCell>
          <TableCell colSpan={2}>Engagement / Experience Points</TableCell>
        </TableRow>
      </TableHead>
      <TableBody sx={STRIPED}>
        {ranked.map((member, index) => (
          <TableRow key={member.uid}>
            <TableCell>No. {index + 1}</TableCell>
            <TableCell>{clientName(member)}</TableCell>
            <TableCell>
              XP: {member.engagementCounter ?? 0}, Last: {dateOrBlank(member.lastEngagement) || '-'}, AI Chats{' '}
              {member.dialogueCounter ?? 0}
            </TableCell>
            <TableCell align="right">
              <ActivityIcon user={member} />
            </TableCell>
          </TableRow>
        ))}
      </TableBody>
    </Table>
  );
}
