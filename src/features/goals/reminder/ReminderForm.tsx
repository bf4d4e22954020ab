import ReminderIcon from '@mui/icons-material/AddAlarmRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import FormControlLabel from '@mui/material/FormControlLabel';
import OutlinedInput from '@mui/material/OutlinedInput';
import Radio from '@mui/material/Radio';
import RadioGroup from '@mui/material/RadioGroup';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import type { Receiver } from '@/core/data/user/notifyUser';
import { now } from '@/core/platform/clock';
import { dayText } from '@/core/platform/dates';
import { useUnsaved } from '@/core/widgets/dialogs/useUnsaved';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { CalendarChoice } from './CalendarChoice';
import type { Calendar } from './calendars';
import { type DateAndTime, instantOf, openingTime, quickSlots } from './reminderTimes';
import { useReminder } from './useReminder';

interface Props {
  /** Who is reminded: the signed-in person, a client, or anybody for staff. */
  userId: string | undefined;
  user: Omit<Receiver, 'uid'> | undefined;
  preMessage?: string;
  preContext?: string;
  /** Offers the next hours in place of date and time. */
  urgent?: boolean;
  /** Offers calendars beside "Save Alert". */
  addCalendar?: boolean;
  senderName?: string;
}

/** Schedules a reminder for one person. For another person it starts afresh. */
export function ReminderForm({ userId, user, ...props }: Props) {
  return userId && user ? <Form key={userId} receiver={{ ...user, uid: userId }} {...props} /> : null;
}

function Form(props: Omit<Props, 'userId' | 'user'> & { receiver: Receiver }) {
  const { receiver, preMessage, preContext, urgent, addCalendar, senderName } = props;
  const [opening] = useState(() => openingTime(now()));
  const [when, setWhen] = useState<DateAndTime & { value?: string }>(opening);
  const [message, setMessage] = useState(preMessage || 'I want to ...');
  const entry = JSON.stringify([message, when]);
  // What the form opened with, and then what was last sent.
  const [settled, setSettled] = useState(entry);
  const { state, text, save } = useReminder(receiver, senderName);
  useUnsaved(entry !== settled || state.status === 'failed');

  function send(calendar?: Calendar) {
    setSettled(entry);
    void save({ message, context: preContext || 'Follow-up', start: instantOf(when) }, calendar);
  }

  return (
    <div>
      <Box sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 1.5 }}>
        <Typography>Create date and message for personal reminder</Typography>
        <OutlinedInput
          value={message}
          onChange={({ target }) => setMessage(target.value)}
          inputProps={{ 'aria-label': 'Message' }}
        />
        {urgent ? (
          <RadioGroup row aria-label="Time" value={when.value ?? ''}>
            {quickSlots(now(), opening).map((slot) => (
              <FormControlLabel
                key={slot.value}
                value={slot.value}
                onChange={() => setWhen(slot)}
                control={<Radio color="secondary" />}
                label={
                  <>
                    {slot.label}{' '}
                    <Typography component="span" variant="caption" color="textSecondary">
                      {slot.date !== dayText(now()) && 'tomorrow'}
                    </Typography>
                  </>
                }
              />
            ))}
          </RadioGroup>
        ) : (
          <Box sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 4fr) minmax(0, 3fr)', gap: 1 }}>
            <OutlinedInput
              type="date"
              value={when.date}
              onChange={({ target }) => setWhen({ ...when, date: target.value })}
              inputProps={{ 'aria-label': 'Date', min: opening.date }}
            />
            <OutlinedInput
              type="time"
              value={when.time}
              onChange={({ target }) => setWhen({ ...when, time: target.value })}
              inputProps={{ 'aria-label': 'Time', step: 15 * 60 }}
            />
          </Box>
        )}
        <Box
          sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 1 }}
        >
          {addCalendar && <Typography sx={{ marginRight: 'auto' }}>Personal Reminder:</Typography>}
          <Button endIcon={<ReminderIcon />} onClick={() => send()}>
            Save Alert
          </Button>
          {addCalendar && <CalendarChoice onChoose={send} />}
        </Box>
      </Box>
      <SaveStatus state={state} savedText={text} />
    </div>
  );
}
