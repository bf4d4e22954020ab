export interface Bar {
  label: string;
  color?: string;
  /** Where a self-assessment puts the person, drawn in the full colour. */
  initial: number;
  /** What points have added to that, drawn in a tint. */
  current: number;
}

/** Known without the chart's code, so that its place can be kept while that loads. */
export const chartHeight = (bars: readonly Bar[]): number => 30 + 36 * bars.length;
