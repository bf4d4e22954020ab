import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import dayjs from 'dayjs';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isDocumentId } from '@/core/data/isDocumentId';
import { useDocument } from '@/core/data/live/useDocument';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { shorten } from '@/core/widgets/text/shorten';
import { ContentCarousel } from '@/features/content/ContentCarousel';
import { SessionResultsCard } from '@/features/results/SessionResultsCard';
import { asContent } from '@/features/results/wholeContent';
import { DayTile } from '../DayTile';
import { MoodBars, moodPicture, useWeeklyMoods } from './DayMoods';
import { DiaryEntryRow } from './DiaryEntryRow';
import { type JournalDay, moodsOf } from './journalDays';
import { QuestionChip } from './QuestionChip';

interface Props {
  open: boolean;
  week: string;
  day: JournalDay;
  onClose(): void;
}

const TIPS_SHOWN = 3;

/** "Diary": one day with its key thought, the results of that chat, and every answer. */
export function DayDialog({ open, week, day, onClose }: Props) {
  const moods = moodsOf(useWeeklyMoods(week), day.date);
  const title = `Diary ${day.name} ${day.date ? dayjs(day.date).format('MMM D') : ''}`.trim();
  return (
    <SideDialog open={open} onClose={onClose} title={title}>
      <Stack spacing={2}>
        <Card sx={{ display: 'grid', gridTemplateColumns: 'auto minmax(0, 1fr)', gap: 1.5, padding: 2 }}>
          {day.date ? <DayTile day={day.date} /> : <span />}
          <div>
            <QuestionChip entry={day.key} longest={25} />
            <Typography sx={{ fontWeight: 700 }}>"{shorten(day.key.message, 99, 99)}"</Typography>
          </div>
          <MoodBars moods={moods} />
        </Card>
        <Results dialogueId={day.key.dialogueId} />
        {day.entries.map(
          (entry) =>
            entry.messageId && (
              <DiaryEntryRow key={entry.messageId} week={week} dayName={day.name} entry={entry} />
            ),
        )}
        <Box sx={{ height: 76, borderRadius: 3 }} style={{ background: moodPicture(moods) }} />
      </Stack>
    </SideDialog>
  );
}

/** Nothing for a chat that is gone. */
function Results(props: { dialogueId: string | undefined }) {
  // A correction can make another chat's answer the key thought, and the rows below must not jump then.
  const [dialogueId] = useState(props.dialogueId);
  const gateway = useGateway();
  const { data: dialogue } = useDocument(isDocumentId(dialogueId) ? gateway.dialogue(dialogueId) : undefined);
  const tips = (dialogue?.contentSelection ?? []).slice(0, TIPS_SHOWN).map(asContent);
  return (
    <>
      {dialogue?.wordCollection && <SessionResultsCard dialogue={dialogue} />}
      {tips.length > 0 && <ContentCarousel contentSelection={tips} />}
    </>
  );
}
