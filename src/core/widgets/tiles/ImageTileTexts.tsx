import { useTheme } from '@mui/material/styles';
import { shorten } from '../text/shorten';
import { FitText } from './FitText';

export interface TileTexts {
  title?: string;
  subtitle?: string;
  color?: string;
  /** A small caption at the top right, such as "Start". */
  clickText?: string;
  /** The subtitle is the bold line, and the title a plain one above it. */
  strongSubtitle?: boolean;
  /** Outlines the texts, for a tile on a picture. */
  shadowText?: boolean;
}

const outlined = (color: string, outline: string) => ({
  color,
  textShadow: ['0.07em 0', '0 0.07em', '-0.07em 0', '0 -0.07em'].map((side) => `${side} ${outline}`).join(),
});

export function ImageTileTexts(texts: TileTexts) {
  const { title = '', subtitle = '', color, strongSubtitle, shadowText, clickText } = texts;
  const { black, white } = useTheme().palette;
  const [first, second] = [shorten(title, 30), shorten(subtitle, 80)];

  const strongOutline = strongSubtitle ? outlined(white, black) : outlined(black, white);
  const strongStyle = { fontWeight: 700, ...(shadowText && strongOutline) };
  // Fitted into what the caption leaves of a phone's line, a title would come out smaller than its subtitle.
  const strongLine =
    clickText && !strongSubtitle ? (
      <span
        dir="auto"
        style={{
          ...strongStyle,
          maxWidth: '100%',
          fontSize: '1.125rem',
          lineHeight: 1.2,
          overflowWrap: 'break-word',
        }}
      >
        {first}
      </span>
    ) : (
      <FitText largestSize={first && second ? 19 : 22} style={strongStyle}>
        {strongSubtitle ? second : first}
      </FitText>
    );
  const plainLine = (
    <span
      dir="auto"
      style={{
        display: 'block',
        fontSize: subtitle.length > 40 ? '0.875rem' : '1rem',
        lineHeight: 1.25,
        maxWidth: '100%',
        overflowWrap: 'break-word',
        ...(shadowText && { ...outlined(color ?? black, white), fontWeight: strongSubtitle ? 400 : 700 }),
      }}
    >
      {strongSubtitle ? first : second}
    </span>
  );

  // An empty first line would push the only text out of the middle.
  if (!first && !strongSubtitle && !clickText) return plainLine;
  return (
    <>
      {strongSubtitle ? plainLine : strongLine} {strongSubtitle ? strongLine : plainLine}
    </>
  );
}
