import Box from '@mui/material/Box';
import { useTheme } from '@mui/material/styles';
import { RadarChart } from '@mui/x-charts/RadarChart';
import type { Axis } from './radarAxes';

/** The scale reaches at least so far, and grows with the highest score. */
const LEAST_REACH = 70;

/** It is as large as its box, and leaves taps to what is beneath. */
export function TraitRadarChart({ axes }: { axes: Axis[] }) {
  const { palette } = useTheme();
  const values = axes.map(({ value }) => value);
  // The chart tells axes apart by their names, and two shortened ones may read alike.
  const radar = {
    metrics: axes.map((_, index) => String(index)),
    labelFormatter: (index: string) => axes[Number(index)]?.label ?? '',
    max: Math.max(LEAST_REACH, ...values),
  };

  return (
    <Box aria-hidden sx={{ height: '100%', '&, & *': { pointerEvents: 'none' } }}>
      <RadarChart
        radar={radar}
        series={[{ data: values, color: palette.themeBlue, fillArea: true }]}
        divisions={5}
        highlight="none"
        hideLegend
        disableKeyboardNavigation
        margin={{ top: 24, bottom: 24, left: 84, right: 84 }}
        slotProps={{ tooltip: { trigger: 'none' } }}
      />
    </Box>
  );
}
