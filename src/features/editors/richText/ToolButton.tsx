/*
 * Draws the toolbar's buttons, both plain ones and those that open a menu of choices. `ToolMenu`
 * builds on `ToolButton` and keeps the clicked element as the menu's anchor, which doubles as the
 * sign that the menu is open.
 */
import IconButton from '@mui/material/IconButton';
import Menu from '@mui/material/Menu';
import MenuItem from '@mui/material/MenuItem';
import type SvgIcon from '@mui/material/SvgIcon';
import { type MouseEvent, type ReactNode, useState } from 'react';

interface Props {
  name: string;
  Icon: typeof SvgIcon;
  /**
   * Left out for a button without an on and off state, which then gets no `aria-pressed` at all.
   */
  isOn?: boolean;
  onClick(event: MouseEvent<HTMLElement>): void;
}

export function ToolButton({ name, Icon, isOn, onClick }: Props) {
  return (
    <IconButton
      size="small"
      title={name}
      aria-label={name}
      aria-pressed={isOn}
      // The text keeps its focus and its selection.
      onMouseDown={(event) => event.preventDefault()}
      onClick={onClick}
      sx={{ borderRadius: 1, ...(isOn && { color: 'accentText', backgroundColor: 'action.selected' }) }}
    >
      <Icon fontSize="small" />
    </IconButton>
  );
}

export interface ToolChoice {
  name: string;
  /** Drawn in place of the name. */
  look?: ReactNode;
  isOn?: boolean;
  /**
   * The result is ignored, so a choice may simply return what its command chain returns.
   */
  run(): unknown;
}

/**
 * The names serve as keys, so they have to be unique within one menu.
 */
export function ToolMenu({
  choices,
  columns = 1,
  ...button
}: Omit<Props, 'onClick'> & { choices: ToolChoice[]; columns?: number }) {
  const [anchor, setAnchor] = useState<HTMLElement>();
  return (
    <>
      <ToolButton {...button} onClick={(event) => setAnchor(event.currentTarget)} />
      {anchor && (
        <Menu
          open
          anchorEl={anchor}
          onClose={() => setAnchor(undefined)}
          slotProps={{ list: { sx: { display: 'grid', gridTemplateColumns: `repeat(${columns}, auto)` } } }}
        >
          {choices.map(({ name, look, isOn, run }) => (
            <MenuItem
              key={name}
              aria-label={name}
              selected={isOn}
              onClick={() => {
                // Picking a choice doesn't close the menu by itself, since `onClose` covers only
                // Escape, Tab and clicks outside.
                setAnchor(undefined);
                run();
              }}
            >
              {look ?? name}
            </MenuItem>
          ))}
        </Menu>
      )}
    </>
  );
}
