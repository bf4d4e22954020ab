import * as v from 'valibot';
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import type { Engagements, InsightRecord } from '@/core/data/records/insight';
import type { UserRecord } from '@/core/data/records/user';
import { isClosed } from '@/core/data/user/names';
import type { WriteDuty } from './Duty';

const Act = v.object({
  userId: v.pipe(v.string(), v.nonEmpty(), v.excludes('/')),
  points: v.pipe(v.number(), v.finite(), v.gtValue(0)),
  // Points count even where the record does not say properly what they were for.
  type: v.fallback(v.string(), ''),
  leadership_category: v.fallback(v.string(), ''),
  leadership_quality: v.fallback(v.array(v.fallback(v.string(), '')), []),
});
type Act = v.InferOutput<typeof Act>;

interface Tally {
  points: number;
}

/** Adds the points of a new engagement record. The counter is never recomputed: onboarding adds to it too. */
export const addExperience: WriteDuty = {
  on: 'write',
  path: 'insightsEngagement/{id}',
  run(backend, { before, after }) {
    if (before || !after) return;
    const act = v.parse(Act, after);

    const userPath = `users/${act.userId}`;
    const user = backend.get<UserRecord>(userPath);
    if (!user || isClosed(user)) return;
    backend.update(userPath, { engagementCounter: (Number(user.engagementCounter) || 0) + act.points });

    const insightPath = `insights/${act.userId}`;
    const engagements = backend.get<InsightRecord>(insightPath)?.engagements ?? {};
    backend.update(insightPath, { engagements: withAct(engagements, act) });
  },
};

function withAct(old: Engagements, act: Act): Engagements {
  const raised = (tally?: Tally) => ({ ...tally, points: (tally?.points ?? 0) + act.points });
  const raisedAt = <T extends Tally>(keys: string[], tallies: Record<string, T> = {}) => ({
    ...tallies,
    ...Object.fromEntries(keys.filter(Boolean).map((value) => [value, { value, ...raised(tallies[value]) }])),
  });

  const programs = raisedAt([act.leadership_category], old.leadership_category);
  const modules = raisedAt(stripValueVariant(act.leadership_quality), old.leadership_quality);
  const program = firstRanked(programs);
  const module = firstRanked(modules);
  return {
    ...old,
    total: { ...old.total, points: { ...raised(old.total?.points), category: 'total' } },
    type: raisedAt([act.type], old.type),
    leadership_category: programs,
    leadership_quality: modules,
    '1stRank': {
      ...(program && { leadership_category: { value: program.key, points: program.points } }),
      ...(module && { leadership_quality: { valueID: module.key, points: module.points } }),
    },
  };
}

function firstRanked(tallies: Record<string, Tally>) {
  const ranks = Object.entries(tallies).map(([key, { points }]) => ({ key, points }));
  return ranks.sort((a, b) => b.points - a.points)[0];
}
