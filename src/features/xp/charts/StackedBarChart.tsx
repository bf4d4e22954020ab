/*
 * Draws horizontal bars of two stacked parts, `initial` and then `current`, on an axis from 0 to
 * `maximum`. The chart gets positions as its categories, and `labelOf` and `colorOf` look up a
 * bar's label and colour by that position. The box around it gives screen readers the totals as
 * one text and takes no pointer events, so the chart is a picture and not a control.
 */
import Box from '@mui/material/Box';
import { alpha, useTheme } from '@mui/material/styles';
import { BarChart } from '@mui/x-charts/BarChart';
import { isHexColor } from '@/core/widgets/readableColor';
import { shorten } from '@/core/widgets/text/shorten';
import { type Bar, chartHeight } from './Bar';

const LONGEST_LABEL = 20;
/**
 * Shares of `maximum`, not values: for a maximum of 400 the ticks fall at 0, 100, 200, 300 and
 * 400.
 */
const TICKS = [0, 0.25, 0.5, 0.75, 1];

/** Bars from left to right, measured in per cent of `maximum`. */
export function StackedBarChart({ bars, maximum }: { bars: readonly Bar[]; maximum: number }) {
  const { palette } = useTheme();
  // `maximum` is the divisor, so it must be above 0. With 400, a value of 150 gives 37.5 and reads
  // "38%".
  const percent = (value: number) => `${Math.round((value / maximum) * 100)}%`;
  const labelOf = (index: number) => shorten(bars[index]?.label ?? '', LONGEST_LABEL);
  const tickLabelStyle = { fill: palette.paperText, fontSize: 12 };

  function colorOf({ dataIndex }: { dataIndex: number }) {
    const color = bars[dataIndex]?.color;
    // The result also goes through `alpha`, which needs a colour that it can parse, so a missing
    // or other colour is replaced here.
    return isHexColor(color) ? color : palette.secondary.light;
  }

  return (
    <Box
      role="img"
      aria-label={bars
        .map(({ label, initial, current }) => `${label}: ${percent(initial + current)}`)
        .join(', ')}
      sx={{ pointerEvents: 'none' }}
    >
      <BarChart
        layout="horizontal"
        height={chartHeight(bars)}
        margin={{ top: 0, right: 20, bottom: 0, left: 0 }}
        series={[
          { id: 'Initial', stack: 'points', data: bars.map(({ initial }) => initial), colorGetter: colorOf },
          {
            id: 'Current',
            minBarSize: 3,
            stack: 'points',
            data: bars.map(({ current }) => current),
            // Both parts share one hue, and only the opacity tells `current` from `initial`.
            colorGetter: (bar) => alpha(colorOf(bar), palette.darkMode ? 0.7 : 0.49),
          },
        ]}
        // By position, since two bars may have the same label.
        yAxis={[
          { data: [...bars.keys()], valueFormatter: labelOf, width: 124, tickLabelStyle, disableTicks: true },
        ]}
        xAxis={[
          {
            min: 0,
            max: maximum,
            tickInterval: TICKS.map((share) => share * maximum),
            // The tick at 0 keeps its grid line but gets no text.
            valueFormatter: (value: number) => (value > 0 ? percent(value) : ''),
            tickLabelStyle,
            disableLine: true,
            disableTicks: true,
          },
        ]}
        grid={{ vertical: true }}
        borderRadius={4}
        hideLegend
        disableKeyboardNavigation
        skipAnimation
        slotProps={{ tooltip: { trigger: 'none' } }}
        sx={{ '& .MuiChartsGrid-line': { stroke: palette.hairline } }}
      />
    </Box>
  );
}
