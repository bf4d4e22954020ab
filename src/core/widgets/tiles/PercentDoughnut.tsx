import { useTheme } from '@mui/material/styles';

const OUTER_RADIUS = 49;
const USUAL_HOLE = 70;
const LARGEST_TEXT = 22;

interface Props {
  percentage?: number;
  colorMain?: string;
  colorBackGround?: string;
  colorText?: string;
  /** Shown in the centre in place of the percentage. */
  overWriteText?: string;
  /** The hole, in percent of the radius. */
  cutoutPercentage?: number;
}

const hexOr = (color: string | undefined, fallback: string) => (color?.startsWith('#') ? color : fallback);

/** A ring filled to a percentage. It is as large as its box. */
export function PercentDoughnut({
  percentage = 0,
  colorMain,
  colorBackGround,
  colorText,
  overWriteText,
  cutoutPercentage = 0,
}: Props) {
  const { palette } = useTheme();
  const value = percentage > 0 ? Math.min(percentage, 100) : 0;
  const percentText = `${Math.round(value)}%`;
  const text = overWriteText || percentText;
  const holeRadius = (OUTER_RADIUS * (cutoutPercentage > 10 ? cutoutPercentage : USUAL_HOLE)) / 100;
  const ring = { cx: 50, cy: 50, r: (OUTER_RADIUS + holeRadius) / 2, strokeWidth: OUTER_RADIUS - holeRadius };
  // The light grey of the palette would vanish on a light card and glare on a dark one.
  const restColor = hexOr(colorBackGround, palette.hairline);

  return (
    <svg
      viewBox="0 0 100 100"
      role="img"
      aria-label={text.trim() || percentText}
      fill="none"
      style={{ display: 'block', width: '100%', maxHeight: '100%', pointerEvents: 'none' }}
    >
      <circle {...ring} stroke={restColor} />
      <circle
        {...ring}
        stroke={hexOr(colorMain, palette.secondary.main)}
        pathLength={100}
        strokeDasharray={`${value} 100`}
        transform="rotate(-90 50 50)"
        style={{ transition: 'stroke-dasharray 0.6s ease-out' }}
      />
      <text
        x={50}
        y={50}
        textAnchor="middle"
        dominantBaseline="central"
        fontSize={Math.min(LARGEST_TEXT, (2.6 * holeRadius) / text.length)}
        fontWeight={700}
        fill={hexOr(colorText, palette.supportText)}
      >
        {text}
      </text>
    </svg>
  );
}
