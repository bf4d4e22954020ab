/*
 * Frames a stacked bar chart with a title and a caption, and can make the whole panel one target
 * for taps.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { type Bar, chartHeight } from '@/features/xp/charts/Bar';

/**
 * Loaded on first use. The box around it takes its height from the bars, so the layout needn't
 * wait for the chart.
 */
const StackedBarChart = lazyComponent(
  () => import('@/features/xp/charts/StackedBarChart'),
  'StackedBarChart',
);

interface Props {
  title: string;
  caption: string;
  bars: readonly Bar[];
  maximum: number;
  /** Called for a tap anywhere; the caption becomes the button for the keyboard. */
  onClick?(): void;
}

/**
 * The button has no handler of its own: its click bubbles up to the section. Adding one would call
 * `onClick` twice for a single tap.
 */
export function BarsPanel({ title, caption, bars, maximum, onClick }: Props) {
  return (
    <Box
      component="section"
      aria-label={title}
      onClick={onClick}
      sx={{ textAlign: 'center', cursor: onClick && 'pointer' }}
    >
      <Typography component="h3" sx={{ fontWeight: 700 }}>
        {title}
      </Typography>
      <Box sx={{ height: chartHeight(bars), marginBlock: 1 }}>
        <StackedBarChart bars={bars} maximum={maximum} />
      </Box>
      {onClick ? (
        <Button variant="outlined" color="secondary">
          {caption}
        </Button>
      ) : (
        <Typography variant="body2" color="textSecondary">
          {caption}
        </Typography>
      )}
    </Box>
  );
}
