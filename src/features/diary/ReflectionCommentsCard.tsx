/*
 * Draws a form that turns a typed comment and a picked question into a diary statement. Sending
 * first checks the words and the date, and a refusal takes the place of the save status. Otherwise
 * the draft is emptied before `addDiaryStatement` runs inside `save`, and is put back if that
 * fails. The questions come from a query for active records and are picked by their place in the
 * list.
 */
import Card from '@mui/material/Card';
import MenuItem from '@mui/material/MenuItem';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import dayjs from 'dayjs';
import { useState } from 'react';
import { query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQueryOnce } from '@/core/data/live/useQueryOnce';
import { useDraft } from '@/core/data/session/useDraft';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useSave } from '@/core/data/useSave';
import { now } from '@/core/platform/clock';
import { dayText } from '@/core/platform/dates';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { MessageField } from '@/features/conversation/voice/MessageField';
import { addDiaryStatement } from './addDiaryStatement';

/**
 * Leads the list in every state of the query, so index 0, the initial choice, means the same
 * before and after the records arrive.
 */
const UNCHOSEN = { text: 'Reflection', value: 'default' };
const FALLBACK = { text: 'Mindset', value: 'default' };
const SHORTEST_COMMENT = 3;

/**
 * Adds a comment to the journal by hand. It is filed under the current session, whichever day is picked. There is no
 * mood to choose, since a diary statement has no place for one.
 */
export function ReflectionCommentsCard() {
  const gateway = useGateway();
  const user = useSessionUser();
  const questions = useQuestions();
  const [day, setDay] = useState(() => dayText(now()));
  // An index rather than a `value`, because values can repeat: `UNCHOSEN` and `FALLBACK` both have
  // "default".
  const [chosen, setChosen] = useState(0);
  const [comment = '', setComment] = useDraft('diary/comment');
  const [problem, setProblem] = useState<string>();
  const { state, save } = useSave();

  async function send() {
    const found = commentProblem(comment, day);
    // Runs also when nothing is wrong, since an old refusal would otherwise go on hiding the state
    // of the save.
    setProblem(found);
    if (found) return;
    const { text: question, value: utteranceClass } = questions[chosen] ?? UNCHOSEN;
    // The comment goes in untrimmed. Three characters after trimming mean at least three before,
    // so `addDiaryStatement` does not drop it for its length.
    const statement = { answer: comment, question, utteranceClass, category: 'manual' } as const;
    // Without a connection it waits on the device, and after a reload it would stand here a second time.
    setComment(undefined);
    // Only an undefined draft gets the old words back. What was typed while the save ran stays,
    // even if that is an empty string by now.
    if (!(await save(() => addDiaryStatement(gateway, user, statement))))
      setComment((typed) => typed ?? comment);
  }

  return (
    <Card
      component="section"
      sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 2, padding: 2 }}
    >
      <Typography variant="h5" component="h2">
        My Reflection Comments
      </Typography>
      <TextField
        id="diaryDate"
        type="date"
        label="Date"
        value={day}
        onChange={(event) => setDay(event.target.value)}
      />
      <TextField
        select
        label="Question"
        value={chosen}
        onChange={(event) => setChosen(Number(event.target.value))}
      >
        {questions.map(({ text, value }, index) => (
          <MenuItem key={value + text} value={index}>
            {text}
          </MenuItem>
        ))}
      </TextField>
      <div>
        <MessageField
          sendsEmpty
          placeholder="My comment"
          value={comment}
          onChange={setComment}
          onSend={send}
        />
        <SaveStatus
          state={problem ? { status: 'failed', message: problem } : state}
          savedText="Added comment"
        />
      </div>
    </Card>
  );
}

/** Why a comment for this day of the device's calendar ("2025-03-05") cannot be added, if it cannot. */
function commentProblem(comment: string, day: string) {
  if (comment.trim().length < SHORTEST_COMMENT) return 'Please add a comment';
  // Compares whole days, so today passes at any hour.
  return dayjs(day).isAfter(now(), 'day') ? 'Please choose a date in the past' : undefined;
}

function useQuestions() {
  const { data, status } = useQueryOnce(query(useGateway().textBotUtter(), where('active', '==', true)));
  if (data.length === 0) return status === 'loading' ? [UNCHOSEN] : [UNCHOSEN, FALLBACK];
  const categories = [...new Set(data.map(({ category }) => category))];
  // Brings each category together in the order of first appearance: categories b, a, b come out as
  // b, b, a.
  return [UNCHOSEN, ...categories.flatMap((group) => data.filter(({ category }) => category === group))];
}
