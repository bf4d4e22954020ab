/*
 * Draws a labelled row of radio buttons, one for each option, and reports the value that is
 * picked. It keeps no state: the host passes `value` and must store what `onChange` brings.
 */
import FormControl from '@mui/material/FormControl';
import FormControlLabel from '@mui/material/FormControlLabel';
import FormLabel from '@mui/material/FormLabel';
import Radio from '@mui/material/Radio';
import RadioGroup from '@mui/material/RadioGroup';
import { useId } from 'react';
import { listOptions, type Options, textOf } from '@/features/editors/options';

interface Props<Value extends string> {
  label: string;
  options: Options<Value>;
  value: Value;
  /**
   * The radio group reports a plain string. It can be treated as a Value because each button
   * carries the value of an option.
   */
  onChange(value: NoInfer<Value>): void;
}

export function RadioRow<Value extends string>({ label, options, value, onChange }: Props<Value>) {
  // Unique to each instance, so several rows on one page are each announced with their own label.
  const labelId = useId();
  return (
    <FormControl>
      <FormLabel id={labelId} sx={{ fontSize: 14 }}>
        {label}
      </FormLabel>
      <RadioGroup row aria-labelledby={labelId} value={value} onChange={(_, next) => onChange(next as Value)}>
        {listOptions(options).map((option) => (
          <FormControlLabel
            key={option.value}
            value={option.value}
            label={textOf(option)}
            control={<Radio size="small" sx={{ paddingBlock: 0.5 }} />}
          />
        ))}
      </RadioGroup>
    </FormControl>
  );
}
