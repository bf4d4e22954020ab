import Box from '@mui/material/Box';
import IconButton from '@mui/material/IconButton';
import type SvgIcon from '@mui/material/SvgIcon';
import Tooltip from '@mui/material/Tooltip';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { type FilterList, isOpen } from './filterLists';

export interface Chip {
  key: string;
  Icon: typeof SvgIcon;
  litText: string;
  offText: string;
  /** A role of the palette. A chip that has its own stands apart from the next. */
  color?: string;
  /** An open list does not light it. */
  isExplicit?: boolean;
}

export interface ChipsProps {
  /** As it is stored. */
  list: FilterList;
  /** Gets the list that a click makes. Without it the chips only show. */
  onChange?(list: string[]): void;
}

interface Props extends ChipsProps {
  chips: Chip[];
  toggle(key: string, select: boolean, list: FilterList): string[];
}

export function ChipRow({ chips, toggle, list: stored, onChange }: Props) {
  const list = Array.isArray(stored) ? stored : undefined;
  return (
    <Box component="span" sx={{ display: 'inline-flex', alignItems: 'center', verticalAlign: 'middle' }}>
      {chips.map(({ key, Icon, litText, offText, color, isExplicit }) => {
        const isLit = Boolean(list?.includes(key)) || (isOpen(list) && !isExplicit);
        const name = isLit ? litText : offText;
        const look = {
          color: isLit ? (color ?? 'accentText') : 'action.disabled',
          marginRight: color ? 1 : 0.25,
        };
        if (!onChange) return <Icon key={key} titleAccess={name} fontSize="small" sx={look} />;
        return (
          <Tooltip key={key} title={name} disableInteractive>
            <IconButton
              aria-pressed={isLit}
              onClick={oncePerTap(() => onChange(toggle(key, key === 'default' || !isLit, list)))}
              sx={look}
            >
              <Icon />
            </IconButton>
          </Tooltip>
        );
      })}
    </Box>
  );
}
