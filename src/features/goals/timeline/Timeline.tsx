/*
 * Lists days from the newest down and lets the user write a note on the first one, which is taken
 * to be today. Each day is a `TimelineTexts` above a `TimelineStep`, and the note field and its
 * button are passed to the first pair only. The text being typed lives in a draft, apart from the
 * flag that shows the field. A click on a day's face opens the chat history for that day.
 */
import NoteIcon from '@mui/icons-material/EditNoteRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useDraft } from '@/core/data/session/useDraft';
import { dayText } from '@/core/platform/dates';
import { useNow } from '@/core/platform/useNow';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { MessageField } from '@/features/conversation/voice/MessageField';
import { HomeCard } from '@/features/frames/HomeCard';
import { SHORTEST_NOTE } from '../actions/goalActions';
import { LazyChatDiary } from '../diary/LazyChatDiary';
import { TimelineStep } from './TimelineStep';
import { TimelineTexts } from './TimelineTexts';
import { type TimelineItem, withToday } from './timelineItems';

interface Props {
  /** Newest first. */
  items: TimelineItem[];
  /** What the timeline is about. */
  subject?: string;
  /** Tells a half-written note from those of other timelines. */
  draftName: string;
  /** `undo` is for a refusal: it opens the field again, with the note. */
  onNote(note: string, undo: () => void): void;
}

/** Days one under the other, each with its face and its words. Today takes a note. */
export function Timeline({ items, subject, draftName, onNote }: Props) {
  const today = dayText(useNow());
  const days = withToday(items, today);
  // Index of the single day whose words are shown in full. It begins with today, and opening
  // another day shortens the one before.
  const [uncut, setUncut] = useState(0);
  const [isNoting, setNoting] = useState(false);
  const [typed, setTyped] = useDraft(`note/${draftName}`);
  // The subject is the date whose week the diary shows. It is undefined for today.
  const history = useOpened<string | undefined>();
  // The draft comes first, then today's saved comment, so adding to a note starts from what is
  // there. `??` matters here: a field that was emptied holds '' and must stay empty, where `||`
  // would bring the saved comment back.
  const note = typed ?? days[0]?.comment ?? '';

  // The field is closed and the draft cleared before `onNote` is called, so an `undo` has the last
  // word however soon it comes. It restores `note` as typed, untrimmed, from this render.
  function send() {
    setNoting(false);
    setTyped(undefined);
    onNote(note.trim(), () => {
      setTyped(note);
      setNoting(true);
    });
  }

  const noteBox = isNoting && (
    <MessageField
      autoFocus
      placeholder="What's on your mind?"
      value={note}
      onChange={setTyped}
      onSend={send}
      shortest={SHORTEST_NOTE}
      invitingLength={SHORTEST_NOTE}
    />
  );
  // "Cancel" only hides the field. The draft is kept and is there again when the field is
  // reopened.
  const noteButton = (
    <Button
      variant="outlined"
      size="small"
      startIcon={<NoteIcon />}
      onClick={() => setNoting(!isNoting)}
      sx={{ color: 'accentText', whiteSpace: 'nowrap' }}
    >
      {isNoting ? 'Cancel' : 'Add Note'}
    </Button>
  );

  return (
    <HomeCard title="Timeline">
      {subject && (
        <Typography color="info" align="center">
          {subject}
        </Typography>
      )}
      <Box component="ol" sx={{ margin: 0, padding: 0, listStyle: 'none' }}>
        {days.map((item, index) => (
          <li key={item.date}>
            <TimelineTexts
              item={item}
              subject={subject}
              isUncut={index === uncut}
              onUncut={() => setUncut(index)}
              noteBox={index === 0 && noteBox}
              onAddNote={index === 0 ? () => setNoting(true) : undefined}
            />
            <TimelineStep
              item={item}
              action={index === 0 && noteButton}
              onShow={() => history.show(index === 0 ? undefined : item.date)}
            />
          </li>
        ))}
      </Box>
      <SideDialog {...history.dialog} title="Chat History" closeLabel="Cancel">
        <LazyChatDiary historyLimit={2} messageWeek={history.subject} />
      </SideDialog>
    </HomeCard>
  );
}
