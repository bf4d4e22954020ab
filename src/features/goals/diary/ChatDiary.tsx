import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import dayjs from 'dayjs';
import { useCallback, useMemo, useState } from 'react';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { DayDialog } from './DayDialog';
import { byMonth, journalDays } from './journalDays';
import { useWeeks } from './useWeeks';
import { WeeksCard } from './WeeksCard';

interface Props {
  /** A card for each month, of which one is open. */
  monthlyView?: boolean;
  /** A day, as "2025-03-05": only its week is shown. */
  messageWeek?: string;
  /** So many of the newest weeks. With 1 only the latest day is shown. */
  historyLimit?: number;
}

/** The signed-in person's journal, live. */
export function ChatDiary({ monthlyView, messageWeek, historyLimit }: Props) {
  const { data: weeks, status, retry } = useWeeks(messageWeek);
  const months = useMemo(() => byMonth(weeks), [weeks]);
  const [chosenMonth, setChosenMonth] = useState<string>();
  const openMonth = chosenMonth ?? months[0]?.[0];
  // The diary holds the day's dialog, not the week's card, so that it outlasts whatever happens to the cards.
  const { subject: opened, show, dialog } = useOpened<{ week: string; dayName: string }>();
  const openDay = useCallback((week: string, dayName: string) => show({ week, dayName }), [show]);

  if (status === 'failed') return <LoadFailure what="Your diary" onRetry={retry} />;
  if (status === 'loading') return <LoadingProgress type="LoadingPageAnimated" loadingText="loading diary" />;
  if (weeks.length === 0) {
    return (
      <Card sx={{ padding: 3 }}>
        <Typography align="center">
          {monthlyView ? 'Your diary begins with your first chat.' : 'No chat available at this date'}
        </Typography>
      </Card>
    );
  }

  const openedWeek = weeks.find(({ id }) => id === opened?.week);
  const day = journalDays(openedWeek?.messages).find(({ name }) => name === opened?.dayName);
  return (
    <>
      {monthlyView ? (
        months.map(([month, ofMonth]) => (
          <WeeksCard
            key={month}
            title={`Diary ${dayjs(month).format('YYYY MMM')}`}
            weeks={ofMonth}
            closedMonth={month === openMonth ? undefined : month}
            onOpenMonth={setChosenMonth}
            onOpenDay={openDay}
          />
        ))
      ) : (
        <WeeksCard
          title={messageWeek ? 'Chat Diary' : 'Latest diary'}
          weeks={weeks.slice(0, historyLimit || undefined)}
          showLastDayOnly={historyLimit === 1}
          onOpenDay={openDay}
        />
      )}
      {opened && day && <DayDialog {...dialog} week={opened.week} day={day} />}
    </>
  );
}
