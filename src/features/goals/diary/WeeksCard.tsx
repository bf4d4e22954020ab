/*
 * Draws journal weeks in a carousel, one card to a week, or only a title to tap when a closed
 * month is given. The arrows in the head and the carousel itself both change one index through
 * `goTo`, and that index goes back to the carousel as a prop, so the two agree on which week is in
 * front. The week at the index is drawn at once, while `OnceInView` decides about the others. Taps
 * on a day or on a closed month are handed up to the parent.
 */
import DiaryIcon from '@mui/icons-material/AutoStoriesRounded';
import BackIcon from '@mui/icons-material/ChevronLeftRounded';
import ForwardIcon from '@mui/icons-material/ChevronRightRounded';
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import CardActionArea from '@mui/material/CardActionArea';
import IconButton from '@mui/material/IconButton';
import Typography from '@mui/material/Typography';
import { memo, useState } from 'react';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { Carousel } from '@/core/widgets/carousel/Carousel';
import { OnceInView } from '@/core/widgets/page/OnceInView';
import type { Week } from './journalDays';
import { WeeklyJournalCard } from './WeeklyJournalCard';

interface Props {
  title: string;
  /** Newest first. */
  weeks: Week[];
  /** With it the card shows only its title, and a tap reports this month. */
  closedMonth?: string;
  showLastDayOnly?: boolean;
  /**
   * Needed only together with `closedMonth`, which it gets as its argument. Without it a tap on
   * the closed card does nothing.
   */
  onOpenMonth?(month: string): void;
  onOpenDay(week: string, dayName: string): void;
}

const header = { display: 'flex', alignItems: 'center', gap: 1, minHeight: 60, paddingInline: 2 };

/** Weeks to swipe through, under a title. Opening one month draws none of the others anew. */
export const WeeksCard = memo(function WeeksCard(props: Props) {
  const { title, weeks, closedMonth, showLastDayOnly, onOpenMonth, onOpenDay } = props;
  const isMobile = useIsMobile();
  // A position holds until a new week comes.
  const newest = weeks[0]?.id;
  // The index is kept with the id of the week that was newest when it was set. When [B, A] grows
  // to [C, B, A], the stored B no longer equals C, so the index reads as 0 and the new week is in
  // front. Older weeks added at the end leave the first id as it was, and the position holds.
  const [position, setPosition] = useState({ newest, index: 0 });
  const index = position.newest === newest ? position.index : 0;
  // The current `newest` has to be stored along with the index, or the next render would take the
  // position for an outdated one and fall back to 0.
  const goTo = (to: number) => setPosition({ newest, index: to });

  const heading = (
    <>
      <DiaryIcon sx={{ color: 'accentText' }} />
      <Typography variant="h5" component="h2" sx={{ flex: 1 }}>
        {title}
      </Typography>
    </>
  );

  // This return must stay below the hooks, since React needs them to run in the same order when a
  // month changes between closed and open.
  if (closedMonth) {
    return (
      <Card>
        <CardActionArea onClick={() => onOpenMonth?.(closedMonth)} sx={header}>
          {heading} <Typography sx={{ color: 'accentText' }}>Show reflections</Typography>
        </CardActionArea>
      </Card>
    );
  }

  return (
    <Card component="section" aria-label={title}>
      <Box sx={header}>
        {heading}
        {!isMobile && weeks.length > 1 && (
          <>
            <IconButton aria-label="Later week" disabled={index === 0} onClick={() => goTo(index - 1)}>
              <BackIcon />
            </IconButton>
            <IconButton
              aria-label="Earlier week"
              disabled={index >= weeks.length - 1}
              onClick={() => goTo(index + 1)}
            >
              <ForwardIcon />
            </IconButton>
          </>
        )}
      </Box>
      <Box sx={{ paddingInline: 2, paddingBottom: 1 }}>
        <Carousel
          label="Weeks"
          phoneWidth="90%"
          desktopWidth={weeks.length > 1 ? '340px' : '100%'}
          index={index}
          onIndexChange={goTo}
          hideDots
        >
          {weeks.map((week, place) => (
            <OnceInView key={week.id} atOnce={place === index}>
              <WeeklyJournalCard week={week} showLastDayOnly={showLastDayOnly} onOpenDay={onOpenDay} />
            </OnceInView>
          ))}
        </Carousel>
      </Box>
    </Card>
  );
});
