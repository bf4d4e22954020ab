/*
 * Draws the options of a multi-select as a list of checkboxes. `OptionRows` turns the lists into
 * booleans for each `Row`, and a click goes back through `onToggle` with the option's value. No
 * state is kept here, so the ticks follow `chosen`, while the highlight follows `stored` and stays
 * as the user clicks.
 */
import FixedIcon from '@mui/icons-material/LockOutlined';
import Box from '@mui/material/Box';
import { alpha, type Theme } from '@mui/material/styles';
import { memo, type ReactNode } from 'react';
import { shorten } from '@/core/widgets/text/shorten';
import type { Option } from '../options';

interface Props {
  options: Option<string>[];
  /** The list at opening, whose entries are highlighted. */
  stored: string[];
  chosen: string[];
  /**
   * An option in this list shows a lock in place of its checkbox once it is ticked, so it cannot
   * be unticked here. While unticked it still has a checkbox.
   */
  sticky?: readonly (string | undefined)[];
  beside?(value: string): ReactNode;
  onToggle(value: string): void;
}

const rows = ({ palette, typography }: Theme) => ({
  ...typography.body1,
  '& > div': { display: 'flex', alignItems: 'center' },
  '& label': { display: 'flex', flex: 1, alignItems: 'center', gap: 1.5, minHeight: 40, paddingInline: 1 },
  '& label:has(input)': {
    cursor: 'pointer',
    borderRadius: 1,
    '&:hover': { backgroundColor: 'action.hover' },
  },
  '& label > :is(input, svg)': {
    flex: 'none',
    width: 20,
    height: 20,
    margin: 0,
    accentColor: palette.accentText,
  },
  '& label > span': { overflowWrap: 'anywhere' },
  '& [data-stored=true]': {
    paddingInline: 0.5,
    borderRadius: 0.5,
    backgroundColor: alpha(palette.themeGold, 0.35),
  },
});

/** There may be a thousand options, so the rows are plain elements under one style, and a tick redraws one. */
export function OptionRows({ options, stored, chosen, sticky, beside, onToggle }: Props) {
  // A set keeps the lookup per row cheap when both lists are long.
  const ticked = new Set(chosen);
  return (
    <Box sx={rows}>
      {options.map((option) => (
        <Row
          key={option.value}
          option={option}
          isStored={stored.includes(option.value)}
          isTicked={ticked.has(option.value)}
          isSticky={sticky?.includes(option.value)}
          beside={beside}
          onToggle={onToggle}
        />
      ))}
    </Box>
  );
}

interface RowProps extends Pick<Props, 'beside' | 'onToggle'> {
  option: Option<string>;
  isStored: boolean;
  isTicked: boolean;
  isSticky?: boolean;
}

/**
 * `memo` skips a row while its props are the same, so `option`, `beside` and `onToggle` must keep
 * their identity between renders. A new function at each render would redraw every row.
 */
const Row = memo(function Row({ option, isStored, isTicked, isSticky, beside, onToggle }: RowProps) {
  // A text is shortened in the row unless `isUncut` is set, and the label's title holds it whole.
  const { value, text, isUncut } = option;
  return (
    <div>
      {/* biome-ignore lint/a11y/noLabelWithoutControl: only a fixed option has none */}
      <label title={text}>
        {isSticky && isTicked ? (
          <FixedIcon titleAccess="Fixed" color="disabled" />
        ) : (
          <input type="checkbox" checked={isTicked} onChange={() => onToggle(value)} />
        )}
        <span data-stored={isStored}>{text ? <b>{isUncut ? text : shorten(text, 30, 30)}</b> : value}</span>
      </label>
      {beside?.(value)}
    </div>
  );
});
