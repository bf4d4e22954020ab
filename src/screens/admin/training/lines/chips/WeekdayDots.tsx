/*
 * Shows the week as seven round dots, lit on the days that the list allows.
 */
import Box from '@mui/material/Box';
import { type FilterList, weekOf } from './filterLists';

const dots = {
  display: 'inline-flex',
  gap: '2px',
  verticalAlign: 'middle',
  '& > span': {
    width: 19,
    borderRadius: '50%',
    fontSize: 12,
    lineHeight: '19px',
    textAlign: 'center',
    color: 'mutedText',
    backgroundColor: 'action.hover',
  },
  '& > [data-active=true]': { color: 'black', fontWeight: 700, backgroundColor: 'themeTeal' },
};

/** The `day` of a line. */
export function WeekdayDots({ list }: { list: FilterList }) {
  return (
    <Box component="span" sx={dots}>
      {weekOf(list).map(({ day, isActive }) => {
        // Initials repeat, T for Tuesday and Thursday and S for Saturday and Sunday, so the
        // tooltip and label spell out the day and whether it is on.
        const name = `${isActive ? 'On' : 'Not on'} ${day}`;
        return (
          <span key={day} role="img" title={name} aria-label={name} data-active={isActive}>
            {day[0]}
          </span>
        );
      })}
    </Box>
  );
}
