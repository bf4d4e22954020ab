/*
 * A form that invites one person and then stays open for the next. `form` holds the fields as
 * text, `code` is worked out from it and the current teams on each render, and `submit` turns both
 * into an invitee for `send`. The callback given to `send` empties name and email but keeps team
 * and time.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import FormControlLabel from '@mui/material/FormControlLabel';
import Radio from '@mui/material/Radio';
import RadioGroup from '@mui/material/RadioGroup';
import TextField from '@mui/material/TextField';
import { type ChangeEvent, type SyntheticEvent, useState } from 'react';
import { now } from '@/core/platform/clock';
import { isSecondClick } from '@/core/widgets/isSecondClick';
import { COLUMN, ROW } from '../layout';
import { type Team, teamLabel } from '../teams/coachTeams';
import { Help, Strong } from '../texts';
import { Introduction, TeamStep } from './formParts';
import { chosenTime, preparedTime } from './invite';
import { useInvitations } from './useInvitations';

/**
 * Value and label of the first radio button. As the group's value is fixed to it, a change can
 * only mean the other choice.
 */
const SOON = 'Within 15 minutes';

/** Invites one person after another into one of these teams. */
export function InviteUser({ teams }: { teams: Team[] }) {
  // The clock is read once, on mounting. The prepared date lies 24 hours back, so a form whose
  // date nobody touches yields a past time, which `chosenTime` accepts.
  const [form, setForm] = useState(() => ({ name: '', email: '', code: '', ...preparedTime(now()) }));
  const [choosesDate, setChoosesDate] = useState(false);
  const { busy, send, statusLine, lists } = useInvitations();
  // The chosen code counts only while its team is in `teams`; otherwise the first team does.
  // Without teams this is empty, which disables the button.
  const code = (teams.find(({ id }) => id === form.code) ?? teams[0])?.id ?? '';

  // Merges into the latest state, not into that of this render, so two changes in a row do not
  // undo each other.
  const change = (fields: Partial<typeof form>) => setForm((before) => ({ ...before, ...fields }));
  const bound = (name: keyof typeof form) => ({
    value: form[name],
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => change({ [name]: target.value }),
  });

  function submit(event: SyntheticEvent) {
    event.preventDefault();
    // The clock is read anew here, so the limit on how far ahead the date may be counts from the
    // submit, not from the opening of the form.
    const invitee = { name: form.name.trim(), email: form.email, code, at: chosenTime(form, now()) };
    // What was typed meanwhile is the next person.
    const isUntouched = ({ name, email }: typeof form) => name === form.name && email === form.email;
    // The comparison runs inside the updater and so sees the fields as they are by then. If "Ann"
    // was sent and "Bob" has been typed since, "Bob" stays.
    void send([invitee], () =>
      setForm((latest) => (isUntouched(latest) ? { ...latest, name: '', email: '' } : latest)),
    );
  }

  // `noValidate` turns off the browser's own checks, so a malformed address reaches `submit`
  // instead of being held back by a browser message.
  return (
    <Box component="form" noValidate onSubmit={submit} sx={COLUMN}>
      <Introduction />
      <Strong>Step a) Name and email</Strong>
      <TextField label="User Name" autoComplete="off" {...bound('name')} />
      <TextField label="User email address" type="email" autoComplete="off" {...bound('email')} />
      <TeamStep
        choices={teams.map((team) => [team.id, teamLabel(team)])}
        value={code}
        onChange={(chosen) => change({ code: chosen })}
      />
      <Strong>Step c) Invitation email</Strong>
      <Help>
        A copy of the invitation will be sent to you along with the invitation within a few minutes.
      </Help>
      {choosesDate ? (
        <>
          <Help>Please choose a date within your local timezone for the invitation email.</Help>
          <Box sx={ROW}>
            <TextField type="date" label="Invitation date" {...bound('date')} />
            <TextField type="time" label="Time" slotProps={{ htmlInput: { step: 900 } }} {...bound('time')} />
          </Box>
        </>
      ) : (
        <RadioGroup row aria-label="Invitation time" value={SOON} onChange={() => setChoosesDate(true)}>
          {[SOON, 'Choose a date'].map((choice) => (
            <FormControlLabel
              key={choice}
              value={choice}
              label={choice}
              control={<Radio color="secondary" />}
            />
          ))}
        </RadioGroup>
      )}
      {statusLine}
      <Button
        type="submit"
        loading={busy}
        disabled={!code}
        // The first tap may have emptied the form already.
        onClick={(event) => isSecondClick(event) && event.preventDefault()}
        sx={{ justifySelf: 'start' }}
      >
        Create Account
      </Button>
      {lists}
    </Box>
  );
}
