/*
 * Draws a button with a picture or an icon at the left and a text over a progress bar beside it.
 * The percentage decides both the icon and how far the bar's strip is shifted, while `large`
 * switches all measures together.
 */
import AlmostIcon from '@mui/icons-material/EmojiEventsRounded';
import FarIcon from '@mui/icons-material/LocalFireDepartmentRounded';
import StarIcon from '@mui/icons-material/StarRounded';
import HalfwayIcon from '@mui/icons-material/TrendingUpRounded';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';

interface Props {
  text: string;
  tooltip: string;
  /**
   * Expected from 0 to 100. At 120 the strip would move 20% to the right and leave a gap at the
   * start of the bar.
   */
  percentage: number;
  /** Without it an icon tells how far the bar is filled. */
  picture?: string;
  /** Gives way to what is playing. */
  isPictureHidden?: boolean;
  large?: boolean;
  onClick(): void;
}

/**
 * The limits are exclusive: 90 still gets the flame and 91 the trophy, 40 the star and 41 the
 * rising line.
 */
function iconFor(percentage: number) {
  if (percentage > 90) return { Icon: AlmostIcon, color: 'themeAlertGreen' };
  if (percentage > 70) return { Icon: FarIcon, color: 'themeGold' };
  return { Icon: percentage > 40 ? HalfwayIcon : StarIcon, color: 'themeGold' };
}

const SMALL = { icon: 25, gap: 0.5, fontSize: '0.8125rem', bar: 4 };
const LARGE = { icon: 64, gap: 2, fontSize: '1.125rem', bar: 10 };

/** Points above a bar. Takes the text colour of what it stands on. */
export function XPChip({ text, tooltip, percentage, picture, isPictureHidden, large, onClick }: Props) {
  const { icon, gap, fontSize, bar } = large ? LARGE : SMALL;
  const { Icon, color } = iconFor(percentage);
  // `flex: 'none'` keeps the square from shrinking beside a long text.
  const square = { flex: 'none', width: icon, height: icon };

  return (
    <ButtonBase
      title={tooltip}
      onClick={onClick}
      sx={{ gap, width: '100%', minHeight: 40, paddingInline: 0.5, borderRadius: 2, font: 'inherit' }}
    >
      {picture ? (
        <OutsidePicture src={picture} alt="" sx={{ ...square, opacity: isPictureHidden ? 0 : 1 }} />
      ) : (
        <Icon sx={{ ...square, color }} />
      )}
      <Box
        component="span"
        sx={{ flex: 1, minWidth: 56, fontSize, fontWeight: 700, textAlign: 'left', whiteSpace: 'nowrap' }}
      >
        {text}
        <Box component="span" sx={{ ...TRACK, height: bar, marginTop: `${bar / 2}px` }}>
          <Box component="span" sx={FILL} style={{ transform: `translateX(${percentage - 100}%)` }} />
        </Box>
      </Box>
    </ButtonBase>
  );
}

const TRACK = { display: 'block', overflow: 'hidden', borderRadius: 5, backgroundColor: 'hairline' };
/**
 * As wide as its track and shifted by a share of its own width: 54 percent gives -46%, and the
 * track clips what sticks out at the left.
 */
const FILL = {
  display: 'block',
  height: '100%',
  borderRadius: 'inherit',
  backgroundColor: 'secondary.light',
  transition: 'transform 0.6s ease-out',
};
