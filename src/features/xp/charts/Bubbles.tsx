/*
 * Lays out one circle for each bubble and draws it as a button that passes its name and points to
 * `onTell`. The measured width feeds the d3 packing, whose radii then decide which texts fit
 * inside. A name that fits at no size is listed under the square instead. Nothing is drawn until a
 * width is known.
 */
import Box from '@mui/material/Box';
import { getContrastRatio, useTheme } from '@mui/material/styles';
import { hierarchy, pack } from 'd3-hierarchy';
import { isHexColor, readableColor, textOn } from '@/core/widgets/readableColor';
import { useWidth } from './useWidth';

export interface Bubble {
  /**
   * Used as the React key, so it must be unique among the bubbles.
   */
  module: string;
  label: string;
  points: number;
  color?: string;
}

/**
 * The root has only children, and each leaf only a bubble.
 */
interface Node {
  bubble?: Bubble;
  children?: Node[];
}

/**
 * From large to small, because the search takes the first size that fits.
 */
const LABEL_SIZES = [16, 14, 12, 10];
const POINTS_SIZE = 12;

/**
 * One canvas context serves all measurements and is created on first use. Without a context
 * `widthOf` returns 0, so every text counts as fitting.
 */
let ruler: CanvasRenderingContext2D | null | undefined;

function widthOf(text: string, font: string) {
  ruler ??= document.createElement('canvas').getContext('2d');
  if (!ruler) return 0;
  ruler.font = font;
  return ruler.measureText(text).width;
}

/** Circles packed into a square, their areas in proportion to the points. Names that find no room stand below. */
export function Bubbles({ bubbles, onTell }: { bubbles: readonly Bubble[]; onTell(text: string): void }) {
  const { palette, typography } = useTheme();
  const { ref, width } = useWidth();
  const scheme = [palette.themeTeal, palette.themeGold, palette.themeBlue, palette.themeAlertOrange];
  const tree = hierarchy<Node>({ children: bubbles.map((bubble) => ({ bubble })) });
  const layOut = pack<Node>().size([width, width]).padding(3);
  // `sum` has to run before the packing, which sizes the circles by the values it sets.
  const leaves = width > 0 ? layOut(tree.sum(({ bubble }) => bubble?.points ?? 0)).leaves() : [];

  const circles = leaves.flatMap(({ data: { bubble }, x, y, r }, index) => {
    // With no bubbles at all the root itself is the only leaf, and it carries none.
    if (!bubble) return [];
    const { label, points, color } = bubble;
    // A colour that is not hexadecimal is passed over for the scheme, which starts again with the
    // fifth circle.
    const own = isHexColor(color) ? color : (scheme[index % scheme.length] ?? palette.themeTeal);
    // A middle tone is shaded until it bears white letters; black ones would look dull on it.
    const fill = getContrastRatio(own, palette.white) > 3 ? readableColor(own, palette.white) : own;
    // The text may take up 87.5% of the diameter: with a radius of 40 it must be narrower than
    // 70px.
    const fits = (text: string, size: number) =>
      widthOf(text, `700 ${size}px ${typography.fontFamily}`) < 1.75 * r;
    // Stays undefined if the name is too wide even at 10px, which moves it to the list below.
    const labelSize = LABEL_SIZES.find((size) => fits(label, size));
    return { ...bubble, x, y, r, fill, labelSize, showsPoints: fits(`${points} XP`, POINTS_SIZE) };
  });

  return (
    <>
      <Box ref={ref} role="group" aria-label="Modules by points" sx={SQUARE}>
        {circles.map(({ module, label, points, x, y, r, fill, labelSize, showsPoints }) => (
          <Box
            component="button"
            key={module}
            type="button"
            title={label}
            aria-label={`${label} - ${points} XP`}
            onClick={() => onTell(`${label} - ${points} XP`)}
            sx={CIRCLE}
            style={{
              left: x - r,
              top: y - r,
              width: 2 * r,
              height: 2 * r,
              background: fill,
              color: textOn(fill),
            }}
          >
            {labelSize && <span style={{ fontSize: labelSize }}>{label}</span>}{' '}
            {showsPoints && <span style={{ fontSize: POINTS_SIZE }}>{points} XP</span>}
          </Box>
        ))}
      </Box>
      <Box aria-hidden sx={NAMES}>
        {circles.map(
          ({ module, label, points, fill, labelSize }) =>
            !labelSize && (
              <span key={module}>
                <span style={{ color: fill }}>●</span> {label} {points} XP
              </span>
            ),
        )}
      </Box>
    </>
  );
}

/**
 * The circles' offsets count from this box, hence `relative`. The ratio keeps its height equal to
 * the width, which the packing uses for both sides.
 */
const SQUARE = { position: 'relative', width: '100%', maxWidth: 640, aspectRatio: '1', marginInline: 'auto' };
const CIRCLE = {
  position: 'absolute',
  display: 'flex',
  // The points stand above the name, and are read after it.
  flexDirection: 'column-reverse',
  justifyContent: 'center',
  alignItems: 'center',
  padding: 0,
  border: 0,
  borderRadius: '50%',
  fontFamily: 'inherit',
  fontWeight: 700,
  whiteSpace: 'nowrap',
  cursor: 'pointer',
  '@media (hover: hover)': { '&:hover': { filter: 'brightness(1.1)' } },
};
/**
 * If every name fits in its circle the list has no content, and `:empty` removes it together with
 * its margin.
 */
const NAMES = {
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'center',
  gap: '4px 16px',
  marginTop: 1,
  typography: 'body2',
  '&:empty': { display: 'none' },
};
