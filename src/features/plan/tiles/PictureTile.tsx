import Box from '@mui/material/Box';
import { alpha, type Theme, useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { type ReactNode, useId } from 'react';
import { cssUrl } from '@/core/data/storedText';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { CoveringButton } from '@/core/widgets/tiles/CoveringButton';

const CLEAR_AT = { beside: '60%', behind: '220%' };

interface Props {
  title: string;
  subtitle?: string;
  /** What a screen reader calls the tile; by default "Choose" and the title. */
  label?: string;
  /** The ground, seen where there is no picture and while it loads. */
  color?: string;
  picture?: string;
  /** Lets the picture rise from the ground colour toward the right: clear beside an avatar, faint behind one. */
  fade?: keyof typeof CLEAR_AT;
  /** Stands above the title bar. */
  children?: ReactNode;
  /** At the end of the title bar. */
  icon?: ReactNode;
  height: number | string;
  expanded?: boolean;
  onClick?(): void;
}

/** A program or module as one large button: its picture or colour, and a dark title bar. */
export function PictureTile(props: Props) {
  const { title, subtitle, label = `Choose ${title}`, children, icon, expanded, onClick } = props;
  const id = useId();

  return (
    <Box sx={tileStyle(useTheme(), props)}>
      <span id={`${id}-face`} style={face}>
        {children}
      </span>
      <span className="title-bar">
        <span style={texts}>
          <Typography component="span" variant="subtitle1" sx={{ ...twoLines, fontWeight: 700 }}>
            {title}
          </Typography>
          <Typography
            component="span"
            id={`${id}-subtitle`}
            variant="body2"
            sx={{ ...twoLines, marginTop: '2px' }}
          >
            {subtitle}
          </Typography>
        </span>
        {icon}
      </span>
      <CoveringButton
        aria-label={label}
        aria-describedby={`${id}-subtitle ${id}-face`}
        aria-expanded={expanded}
        onClick={oncePerTap(() => onClick?.())}
      />
    </Box>
  );
}

const face = { position: 'relative', display: 'flex', flex: 1, minHeight: 0 } as const;
const texts = { flex: 1, minWidth: 0, hyphens: 'auto', overflowWrap: 'anywhere' } as const;
const twoLines = {
  display: '-webkit-box',
  overflow: 'hidden',
  WebkitBoxOrient: 'vertical',
  WebkitLineClamp: 2,
  lineHeight: 1.2,
  color: 'inherit',
} as const;

function tileStyle({ palette, borderRadius, shadows }: Theme, { color, picture, fade, height }: Props) {
  // Colours come from records, and one that the browser can't read would take the picture down with it.
  const ground = color && CSS.supports('color', color) ? color : palette.themeAlertBlue;
  const layers = picture
    ? [fade && `linear-gradient(to right, ${ground} 25%, transparent ${CLEAR_AT[fade]})`, cssUrl(picture)]
    : [`linear-gradient(135deg, ${alpha(palette.white, 0.3)}, transparent 70%)`];

  return {
    position: 'relative',
    display: 'flex',
    flexDirection: 'column',
    alignItems: 'stretch',
    width: '100%',
    height,
    overflow: 'hidden',
    borderRadius: `${borderRadius}px`,
    textAlign: 'left',
    color: palette.white,
    backgroundColor: ground,
    backgroundImage: layers.filter(Boolean).join(),
    backgroundPosition: '30% 40%',
    backgroundSize: 'cover',
    boxShadow: shadows[1],
    '& .title-bar': {
      display: 'flex',
      alignItems: 'center',
      gap: 0.5,
      padding: '9px 8px 9px 12px',
      backgroundColor: alpha(palette.common.black, 0.66),
      transition: 'background-color 0.2s, color 0.2s',
    },
    '@media (hover: hover)': {
      '&:hover .title-bar': { backgroundColor: palette.themeGold, color: palette.black },
    },
  } as const;
}
