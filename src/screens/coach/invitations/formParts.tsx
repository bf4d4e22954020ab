/** What the form for one person and that for a list share. */
import Box from '@mui/material/Box';
import MenuItem from '@mui/material/MenuItem';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { Strong } from '../texts';

/**
 * Takes no props, so both forms give the same advice on addresses and spam.
 */
export const Introduction = () => (
  <div>
    <Typography>You can allow your user/coachee to sign-up on Velmo and use a Coach Code</Typography>
    <Strong>or</Strong>
    <Typography>you can create an account for your user/coachee here by yourself:</Typography>
    <Box component="ul" sx={{ marginBottom: 0, paddingLeft: 2.5, typography: 'body2', color: 'mutedText' }}>
      <li>
        Creating an account requires a valid email address. Please try to avoid typos in the email address.
      </li>
      <li>You have to choose a date for the invitation email.</li>
      <li>Please be aware that the email might end up in a Spam folder.</li>
    </Box>
  </div>
);

interface TeamStepProps {
  /**
   * The codes serve as keys and as values of the menu, so no two may be equal.
   */
  choices: [code: string, label: string][];
  /**
   * Must be one of the codes in `choices`, or empty, for the select to show it properly.
   */
  value: string;
  /**
   * The import leaves this out, since its single choice has nothing to change.
   */
  onChange?(code: string): void;
}

/**
 * The parent holds the state: a choice goes out through `onChange` and shows once it comes back as
 * `value`. Without `onChange` the menu still opens, but the value stays.
 */
export const TeamStep = ({ choices, value, onChange }: TeamStepProps) => (
  <>
    <Strong>Step b) Team/Coach-Code</Strong>
    <TextField
      select
      label="Assigned team and coach-code:"
      value={value}
      onChange={({ target }) => onChange?.(target.value)}
    >
      {choices.map(([code, label]) => (
        <MenuItem key={code} value={code}>
          {label}
        </MenuItem>
      ))}
    </TextField>
  </>
);
