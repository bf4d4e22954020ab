import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { PILLAR_VALUES } from '@/core/data/catalogue/pillars';
import type { Engagements } from '@/core/data/records/insight';
import type { UserRecord } from '@/core/data/records/user';
import { experienceOf } from '@/core/data/user/counters';
import type { Bar } from '@/features/xp/charts/Bar';
import { modulePoints } from '@/features/xp/completion';

/** The scale of the chart grows with the points. Not the level of `xpLevel`. */
export function progressLevel(points: number | undefined) {
  if (points !== undefined && points <= 400) return { label: 'Level ①', maximum: 200 };
  if (points !== undefined && points <= 800) return { label: 'Level ②', maximum: 400 };
  if (points !== undefined && points > 2000) return { label: 'Level ④', maximum: 1200 };
  return { label: 'Level ③', maximum: 800 };
}

/** Even without points a bar is a sliver. */
const within = (points: number, maximum: number) => Math.min(Math.max(points, 1), maximum);

interface Pillars {
  engagements: Engagements | undefined;
  programs: readonly ProgramEntry[];
  maximum: number;
  /** Comes first where it is none of the pillars. */
  ownProgram?: string;
  /** The scores of the self-assessment from 0 to 100, pillar by pillar. */
  permaFactors?: readonly number[];
  /** Of a team, whose points are a sum. */
  members?: number;
}

/** A bar for each pillar. One that was assessed owes half its length to the score and half to the points. */
export function pillarBars(pillars: Pillars): Bar[] {
  const { engagements, programs, maximum, ownProgram, permaFactors = [], members = 1 } = pillars;
  const own = ownProgram && !PILLAR_VALUES.includes(ownProgram) ? [ownProgram] : [];

  return [...own, ...PILLAR_VALUES].map((value) => {
    const program = programs.find((entry) => entry.value === value);
    const factor = Math.max(permaFactors[PILLAR_VALUES.indexOf(value)] ?? 0, 0);
    const points = engagements?.leadership_category?.[value]?.points ?? 0;
    const share = within(points, maximum) / Math.max(members, 1);
    return {
      label: program?.text || 'Program',
      color: program?.backgroundColor,
      initial: (factor * maximum) / 200,
      current: factor > 0 ? share / 2 : share,
    };
  });
}

/** A bar for each module of the plan. */
export function moduleBars(
  user: UserRecord,
  modules: readonly ModuleEntry[],
  engagements: Engagements | undefined,
) {
  const maximum = experienceOf(user) <= 400 ? 200 : 400;
  const bars = modules.map(
    ({ text, value, backgroundColor }): Bar => ({
      label: text ?? value,
      color: backgroundColor,
      initial: 0,
      current: within(modulePoints(engagements, value), maximum),
    }),
  );
  return { bars, maximum };
}
