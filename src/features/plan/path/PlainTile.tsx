/*
 * Draws a dotted tile with an icon and two texts, sized like the topic tiles around it. Whether a
 * click handler is given decides both the element and the colours.
 */
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import type { Theme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { TOPIC_TILE } from '../tiles/TopicTile';

interface Props {
  icon: ReactNode;
  title: string;
  subtitle: string;
  /**
   * Without it the tile is a plain `div` in muted colours that does not react to hovering.
   */
  onClick?(): void;
}

/** A tile among the modules that is no module itself. */
export function PlainTile({ icon, title, subtitle, onClick }: Props) {
  // The texts are spans because a button may hold only phrasing content, and the blank between
  // them keeps title and subtitle from running together in the button's name.
  return (
    <Box
      component={onClick ? ButtonBase : 'div'}
      onClick={onClick}
      sx={(theme) => tile(theme, Boolean(onClick))}
    >
      {icon}
      <Typography component="span" variant="subtitle1" sx={{ mb: 0.5, fontWeight: 700, lineHeight: 1.2 }}>
        {title}
      </Typography>{' '}
      <Typography component="span" variant="body2">
        {subtitle}
      </Typography>
    </Box>
  );
}

function tile({ palette, borderRadius }: Theme, acts: boolean) {
  // Applied only where the device can hover, since on a touch screen the highlight could stay
  // after a tap.
  const highlight = { backgroundColor: palette.themeGold, '&, & svg': { color: palette.black } };
  return {
    display: 'flex',
    flexDirection: 'column',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    maxWidth: TOPIC_TILE.maxWidth,
    height: TOPIC_TILE.height,
    mx: 'auto',
    p: 1.5,
    border: `2px dotted ${acts ? palette.secondary.main : palette.themeGrey}`,
    borderRadius: `${borderRadius}px`,
    font: 'inherit',
    textAlign: 'center',
    transition: 'background-color 0.2s',
    '& svg': { mb: 1, fontSize: 44, color: acts ? palette.accentText : palette.mutedText },
    '@media (hover: hover)': { '&:hover': acts ? highlight : {} },
  } as const;
}
