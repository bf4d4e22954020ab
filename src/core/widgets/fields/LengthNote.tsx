import FormHelperText from '@mui/material/FormHelperText';

interface Props {
  text: string;
  /** The largest number of characters. */
  longest?: number;
}

/** Stands below a field that is nearly full, or people would wonder why it takes nothing more. */
export const LengthNote = ({ text, longest = Number.POSITIVE_INFINITY }: Props) =>
  text.length > 0.9 * longest && (
    <FormHelperText role="alert" sx={{ marginTop: -0.5 }}>
      At most {longest} characters
    </FormHelperText>
  );
