/*
 * Shows the funnel's counts and percentages for groups of surveyed people, either as a running
 * line for one group or as a card for each tab. Two tables decide which counters appear, in which
 * order and under which label. Both views pass each entry to the same small component, which asks
 * figureOf for the numbers. Nothing is fetched or stored here: the caller supplies the groups.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { Fragment } from 'react';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { type Counter, countRoles, figureOf } from './funnel';
import type { SurveyedPerson } from './surveyUsers';

/**
 * Pairs rather than an object, so that the order on screen is spelled out. The counter is also the
 * React key, so it may stand only once in a table.
 */
type Labels = [Counter, string][];
/**
 * Read-only, as the same group is counted again for each figure and must not change in between.
 */
type Group = readonly SurveyedPerson[];

/**
 * For the line above a single tab. It has the reminders, which the cards leave out, and lacks the
 * retention by day.
 */
const LINE: Labels = [
  ['activeUsers', 'Active (last month)'],
  ['successUsers', 'Success Rate'],
  ['topActiveChatters', 'chatters (>=3 chats)'],
  ['interestedUsers', 'chatting (2 chats)'],
  ['activeNotifications', 'reminders'],
  ['returningUsers', 'returning'],
  ['tryingUsers', 'finished chat'],
  ['startedChat', 'started chat'],
  ['finishedOnboarding', 'finished onboarding'],
  ['profiledUsers', 'profiledUsers users'],
  ['deactivatedUsers', 'deactivated users'],
];

/**
 * For the cards. The wording differs in places from the line's, so a label that should change in
 * both views has to be changed in both tables.
 */
const LIST: Labels = [
  ['activeUsers', 'Active (last month)'],
  ['day30Retention', 'Day 30'],
  ['day7Retention', 'Day 7'],
  ['day1Retention', 'Day 1'],
  ['topActiveChatters', 'chatters (>=3 chats)'],
  ['interestedUsers', 'chatting (2 chats)'],
  ['returningUsers', 'returning (>1 open)'],
  ['tryingUsers', '(finished 1 chat)'],
  ['startedChat', 'Started a Chat'],
  ['finishedOnboarding', 'Finished onboarding'],
  ['deactivatedUsers', 'deactivated users'],
  ['profiledUsers', 'profiledUsers users'],
];

/** The figures of the tab that is shown. */
export function FunnelLine({ group }: { group: Group }) {
  // The separator comes before every figure but the first. Each figure is kept on one line, so the
  // text wraps only between figures. The roles are printed as JSON, whatever roles the group has.
  return (
    <Box sx={{ padding: 1.5, backgroundColor: 'backPaper', color: 'paperText' }}>
      <Typography variant="body2" sx={{ '& > span': { whiteSpace: 'nowrap' } }}>
        {LINE.map(([counter, label], position) => (
          <Fragment key={counter}>
            {position > 0 && ' - '}
            <Figure {...{ group, counter, label }} />
          </Fragment>
        ))}
      </Typography>
      <Typography variant="body2" color="textSecondary" sx={{ marginTop: 0.5 }}>
        {`Roles:  ${JSON.stringify(countRoles(group))}`}
      </Typography>
    </Box>
  );
}

/** The figures of every tab. */
export function FunnelLists({ groups }: { groups: ReadonlyMap<string, Group> }) {
  // The map's order is the order of the cards, and its keys are their titles. The last line of a
  // card is the plain size of the group, without a percentage.
  return (
    // Nothing in it takes the focus, and the keys must be able to scroll it.
    <Box
      tabIndex={0}
      role="group"
      aria-label="Stats"
      sx={{ display: 'grid', gridTemplateColumns: 'repeat(auto-fill, minmax(250px, 1fr))', columnGap: 2 }}
    >
      {[...groups].map(([tab, group]) => (
        <SettingsCard key={tab} title={tab} isCompact>
          <Typography component="ul" variant="body2" sx={{ padding: 0, listStyle: 'none', lineHeight: 1.8 }}>
            {LIST.map(([counter, label]) => (
              <li key={counter}>
                <Figure {...{ group, counter, label }} />
              </li>
            ))}
            <li>
              <b>{group.length}</b> total signups{' '}
            </li>
          </Typography>
        </SettingsCard>
      ))}
    </Box>
  );
}

function Figure({ group, counter, label }: { group: Group; counter: Counter; label: string }) {
  // Counted anew at each drawing, so the figures follow the group without any state of their own.
  const { count, percentage } = figureOf(group, counter);
  // The outer element must stay a span that is a direct child of the line's text: the rule against
  // wrapping in FunnelLine is bound to exactly that.
  return (
    <span>
      <b>{count}</b> ({percentage}%) {label}
    </span>
  );
}
