import { stripValueVariant } from '@/core/data/catalogue/lookups';
import type { Engagements, InsightRecord } from '@/core/data/records/insight';
import { MODULES } from '../catalogue/catalogue';
import type { DemoPerson } from '../people';

/** Experience points by module, the strongest first. All other figures follow from these. */
const POINTS: Partial<Record<DemoPerson, Record<string, number>>> = {
  user: {
    focus: 96,
    prioritizing: 38,
    boundaries: 27,
    gratitude: 19,
    self_compassion: 14,
    listening: 12,
    values: 12,
    goal_setting: 11,
    calm: 10,
    feedback: 9,
  },
  sixChats: { recovery: 44, boundaries: 16 },
  coachee: { feedback: 62, listening: 28 },
  coach: { coaching: 48, listening: 22 },
};

const CHAT_SHARE = 0.75;

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

export const experienceOf = (person: DemoPerson) => sum(Object.values(POINTS[person] ?? {}));

export function engagementsOf(byModule: Record<string, number>): Engagements {
  const modules = Object.entries(byModule).map(([value, points]) => ({ value, points }));
  const programs: Record<string, { points: number }> = {};
  for (const { value, category } of MODULES) {
    const points = byModule[stripValueVariant(value)];
    if (points) programs[category] = { points: points + (programs[category]?.points ?? 0) };
  }
  const [topModule] = modules;
  const [topProgram] = Object.entries(programs).sort(([, a], [, b]) => b.points - a.points);
  const total = sum(Object.values(byModule));
  const chat = Math.round(total * CHAT_SHARE);
  return {
    total: { points: { category: 'total', points: total } },
    type: { chat: { points: chat }, content: { points: total - chat } },
    leadership_category: programs,
    leadership_quality: Object.fromEntries(modules.map((module) => [module.value, module])),
    '1stRank': {
      leadership_category: topProgram && { value: topProgram[0], ...topProgram[1] },
      leadership_quality: topModule && { valueID: topModule.value, points: topModule.points },
    },
  };
}

const HABITS: Partial<Record<DemoPerson, InsightRecord>> = {
  user: {
    insightsPriming: { last4Weeks: { timeLocalMean: '07:45' } },
    insightsReflection: { last4Weeks: { timeLocalMean: '20:30' } },
  },
};

/** Nothing for somebody who has no points yet. */
export function insightOf(person: DemoPerson): InsightRecord | undefined {
  const points = POINTS[person];
  return points && { engagements: engagementsOf(points), ...HABITS[person] };
}
