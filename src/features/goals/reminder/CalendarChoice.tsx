import ExpandIcon from '@mui/icons-material/ExpandMoreRounded';
import Button from '@mui/material/Button';
import Menu from '@mui/material/Menu';
import MenuItem from '@mui/material/MenuItem';
import { useState } from 'react';
import { useCloseOnBack } from '@/core/platform/back/useCloseOnBack';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { type Calendar, calendars, NO_CALENDAR } from './calendars';

/** A menu and no select, which would not report the same choice twice. */
export function CalendarChoice({ onChoose }: { onChoose(calendar: Calendar): void }) {
  const [anchor, setAnchor] = useState<HTMLElement>();
  const [chosen, setChosen] = useState(NO_CALENDAR);
  const close = () => setAnchor(undefined);
  useCloseOnBack(Boolean(anchor), close);

  function choose(calendar: Calendar) {
    onChoose(calendar);
    setChosen(calendar);
    close();
  }

  return (
    <>
      <Button
        variant="outlined"
        color="secondary"
        aria-haspopup="menu"
        endIcon={<ExpandIcon />}
        onClick={({ currentTarget }) => setAnchor(currentTarget)}
      >
        {chosen.label}
      </Button>
      <Menu open={Boolean(anchor)} anchorEl={anchor} onClose={close}>
        {calendars().map((calendar) => (
          <MenuItem key={calendar.label} onClick={oncePerTap(() => choose(calendar))} sx={{ gap: 1.5 }}>
            {calendar.Icon && <calendar.Icon />}
            {calendar.label}
          </MenuItem>
        ))}
      </Menu>
    </>
  );
}
