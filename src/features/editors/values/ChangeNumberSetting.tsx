/*
 * Edits a number with a slider between min and max. The draft is always a number, even if the
 * stored value is missing or of another type, and decideValue settles what is saved.
 */
import Box from '@mui/material/Box';
import Slider from '@mui/material/Slider';
import Typography from '@mui/material/Typography';
import { inWriting } from '@/core/data/storedValues';
import type { Member } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { ValueRow } from '../frame/ValueRow';
import { decideValue } from './decideValue';

interface Props {
  min: number;
  max: number;
}

export const ChangeNumberSetting = settingEditor<Props, number>(
  ({ min, max }): Member<number> => ({
    show: ({ value, shownLabel }) => <ValueRow label={shownLabel}>{inWriting(value)}</ValueRow>,
    // Without a stored number the slider starts at the value nearest to 0 within the range: 1 for
    // a range of 1 to 10, 0 for -5 to 5. A stored number is taken as it is, without clamping.
    open: (value) => (typeof value === 'number' ? value : Math.min(Math.max(0, min), max)),
    input: ({ label, draft, change }) => (
      <Box>
        <Typography sx={{ fontWeight: 700 }}>{label}</Typography>
        <Box sx={{ paddingTop: 4.5, paddingInline: 2 }}>
          <Slider
            aria-label={label}
            color="secondary"
            valueLabelDisplay="on"
            min={min}
            max={max}
            marks={marksUpTo(max)}
            value={draft}
            onChange={(_, value) => change(value)}
          />
        </Box>
      </Box>
    ),
    decide: decideValue,
  }),
);

const marksUpTo = (max: number) => [
  { value: 2, label: 'Min (1)' },
  { value: max / 2, label: `Mean  (${max / 2})` },
  { value: max - 3, label: `Max  (${max})` },
];
