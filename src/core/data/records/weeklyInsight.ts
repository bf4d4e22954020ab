export interface WeekOfMoods {
  /** Seven days, Saturday first. Each has the mean of its moods from 1 to 5, or "-". */
  currentWeek?: { weekdaySummary?: { meanMeasurement?: number | string }[] };
}

/** insights/{uid}/archive/{week}: the moods of a journal week, kept by the back end. */
export interface WeeklyInsightRecord {
  insightsPriming?: WeekOfMoods;
  insightsReflection?: WeekOfMoods;
}
