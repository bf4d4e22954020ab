import { useTheme } from '@mui/material/styles';
import { shorten } from '../shorten';
import { FitText } from './FitText';

export interface TileTexts {
  title?: string;
  subtitle?: string;
  color?: string;
  /** The subtitle is the bold line, and the title a plain one above it. */
  strongSubtitle?: boolean;
  /** Outlines the texts, for a tile on a picture. */
  shadowText?: boolean;
}

const outlined = (color: string, outline: string) => ({
  color,
  textShadow: ['0.07em 0', '0 0.07em', '-0.07em 0', '0 -0.07em'].map((side) => `${side} ${outline}`).join(),
});

export function ImageTileTexts({ title = '', subtitle = '', color, strongSubtitle, shadowText }: TileTexts) {
  const { black, white } = useTheme().palette;
  const [first, second] = [shorten(title, 30), shorten(subtitle, 80)];

  const strongOutline = strongSubtitle ? outlined(white, black) : outlined(black, white);
  const strongLine = (
    <FitText
      largestSize={first && second ? 19 : 22}
      style={{ fontWeight: 700, ...(shadowText && strongOutline) }}
    >
      {strongSubtitle ? second : first}
    </FitText>
  );
  const plainLine = (
    <span
      style={{
        display: 'block',
        fontSize: subtitle.length > 40 ? '0.875rem' : '1rem',
        lineHeight: 1.25,
        overflowWrap: 'anywhere',
        ...(shadowText && { ...outlined(color ?? black, white), fontWeight: strongSubtitle ? 400 : 700 }),
      }}
    >
      {strongSubtitle ? first : second}
    </span>
  );

  return (
    <>
      {strongSubtitle ? plainLine : strongLine} {strongSubtitle ? strongLine : plainLine}
    </>
  );
}
