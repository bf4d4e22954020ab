import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { findByValue } from '@/core/data/catalogue/lookups';
import type { Engagements } from '@/core/data/records/insight';
import type { UserRecord } from '@/core/data/records/user';
import { isCoachee } from '@/core/data/session/roles';
import { SLOT_FIELDS } from '@/core/data/user/planFields';
import { moduleCompletion, modulePoints, strongestModules } from '@/features/xp/completion';

const SLOTS = [0, 1, 2, 3];
const CHALLENGE_BENCHMARK = 200;

export interface Slot {
  position: number;
  text: string;
  icon?: string;
  color?: string;
  points: number;
  percentage: number;
}

interface Standing {
  user: UserRecord;
  engagements: Engagements | undefined;
  catalogue: readonly ModuleEntry[];
  /** The points that fill a ring of the plan, where that is more than in the challenge. */
  benchmark?: number;
  isCoach?: boolean;
}

/**
 * Four modules and how far each has come. The challenge measures the four strongest; once that is won, and for
 * everybody with a coach, the plan's first four take their place. `progress` is their mean, in per cent.
 */
export function mission({ user, engagements, catalogue, benchmark = 0, isCoach }: Standing) {
  function measure(modules: (string | undefined)[], full: number, vacancy: string) {
    const slots = SLOTS.map((position): Slot => {
      const module = modules[position];
      if (!module) return { position, text: vacancy, points: 0, percentage: 0 };
      const entry = findByValue(catalogue, module);
      return {
        position,
        text: entry?.text || 'Module',
        icon: entry?.icon,
        color: entry?.backgroundColor,
        points: modulePoints(engagements, module),
        percentage: moduleCompletion(engagements, module, full),
      };
    });
    return { slots, progress: slots.reduce((sum, { percentage }) => sum + percentage, 0) / SLOTS.length };
  }

  const strongest = strongestModules(engagements, catalogue, SLOTS.length).map(({ module }) => module);
  const challenge = measure(strongest, CHALLENGE_BENCHMARK, '(new)');
  if (!isCoach && !isCoachee(user) && challenge.progress < 100)
    return { phase: 'challenge' as const, ...challenge };

  const main = user.currentLeadershipQuality;
  const sisters = findByValue(catalogue, main)?.sisterQualities ?? [];
  const plan = [main, ...SLOT_FIELDS.map((field, index) => user[field] || sisters[index])];
  const full = Math.max(benchmark, CHALLENGE_BENCHMARK);
  return { phase: 'plan' as const, ...measure(plan, full, 'Please add a new topic!') };
}
