/*
 * Shows a button that passes the line's path, a list with just this line, and true to the toggle
 * of the reanalysis it is given.
 */
import ParserIcon from '@mui/icons-material/PsychologyOutlined';
import Button from '@mui/material/Button';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import type { Line } from '../Line';
import type { Reanalysis } from '../useReanalysis';

export function AsIntentButton({ line, reanalysis }: { line: Line; reanalysis: Reanalysis }) {
  return (
    <Button
      endIcon={<ParserIcon />}
      onClick={oncePerTap(() => reanalysis.toggle(line.ref.path, [line], true))}
    >
      Add Intent as Default
    </Button>
  );
}
