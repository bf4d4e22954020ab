import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import { isSecondClick } from '@/core/widgets/isSecondClick';

interface Props {
  yes: string;
  no: string;
  busy: boolean;
  onNo(): void;
}

/** The two answers before something is lost for good. "Yes" submits the dialog's form. */
export function LossButtons({ yes, no, busy, onNo }: Props) {
  return (
    <Stack sx={{ flex: 1, gap: 1 }}>
      {/* The second click of a double click must not pass for the second confirmation. */}
      <Button
        type="submit"
        color="error"
        loading={busy}
        onClick={(event) => isSecondClick(event) && event.preventDefault()}
      >
        {yes}
      </Button>
      <Button variant="outlined" color="secondary" disabled={busy} onClick={onNo}>
        {no}
      </Button>
    </Stack>
  );
}
