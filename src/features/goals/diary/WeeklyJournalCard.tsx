import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import CardActionArea from '@mui/material/CardActionArea';
import Typography from '@mui/material/Typography';
import { shorten } from '@/core/widgets/text/shorten';
import { DayTile } from '../DayTile';
import { MoodBars, moodPicture, useWeeklyMoods } from './DayMoods';
import { type JournalDay, journalDays, type Moods, moodsOf, type Week } from './journalDays';
import { QuestionChip } from './QuestionChip';

interface Props {
  week: Week;
  showLastDayOnly?: boolean;
  onOpenDay(week: string, dayName: string): void;
}

/** One week of the journal: a card for each day, with its key thought and its moods. */
export function WeeklyJournalCard({ week, showLastDayOnly, onOpenDay }: Props) {
  const moods = useWeeklyMoods(week.id);
  const days = journalDays(week.messages).slice(0, showLastDayOnly ? 1 : undefined);
  return (
    <Box
      role="group"
      aria-label={`Week of: ${week.id}`}
      sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 1.5 }}
    >
      {!showLastDayOnly && <Typography color="textSecondary">Week of: {week.id}</Typography>}
      {days.map((day) => (
        <DayCard
          key={day.name}
          day={day}
          moods={moodsOf(moods, day.date)}
          onOpen={() => onOpenDay(week.id, day.name)}
        />
      ))}
    </Box>
  );
}

function DayCard({ day, moods, onOpen }: { day: JournalDay; moods: Moods; onOpen(): void }) {
  return (
    <Card sx={{ border: 1, borderColor: 'hairline', backgroundColor: 'backPrimary' }}>
      <CardActionArea onClick={onOpen}>
        <Box sx={picture} style={{ background: moodPicture(moods) }}>
          <Typography noWrap sx={{ ...ribbon, flex: 'none', fontWeight: 700 }}>
            {day.name}
          </Typography>
          <Box sx={ribbon}>
            <QuestionChip entry={day.key} longest={15} />
          </Box>
        </Box>
        <Box sx={{ display: 'grid', gridTemplateColumns: 'auto minmax(0, 1fr)', gap: 1.5, padding: 1.5 }}>
          {day.date ? <DayTile day={day.date} /> : <span />}
          <Typography>"{shorten(day.key.message, 99, 79)}"</Typography>
          <MoodBars moods={moods} />
        </Box>
      </CardActionArea>
    </Card>
  );
}

const picture = {
  display: 'flex',
  alignItems: 'start',
  justifyContent: 'space-between',
  gap: 0.5,
  height: 96,
  padding: 1,
};
const ribbon = {
  padding: '3px 10px',
  borderRadius: '14px',
  backgroundColor: 'backPaper',
  color: 'paperText',
};
