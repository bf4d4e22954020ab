/** What each choice of the onboarding does to a person's plan. */
import type { CatalogueLists, ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { findByValue } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { deleteField } from '@/core/data/gateway/database';
import type { FutureSelfRecord } from '@/core/data/records/catalogue';
import type { UserRecord } from '@/core/data/records/user';
import { isCoachee } from '@/core/data/session/roles';
import { countsAsFilled } from '@/core/data/storedText';
import { chatsOf } from '@/core/data/user/counters';
import { planModules } from '@/core/data/user/planFields';
import { offeredVision } from '@/features/plan/model/offeredVision';
import { rankModules } from '@/features/plan/model/rankModules';
import type { PlanChange } from '@/features/plan/model/writePlan';

const FEWEST_MODULES = 2;
const MOST_MODULES = 6;
/** Company for a module that brings none. */
const STOCK_COMPANIONS = ['focus', 'open_mind'];

/** The modules that a person may tick, and those that are ticked, the main one first. */
export interface Selection {
  offered: string[];
  chosen: string[];
}

export interface Outcome extends Selection {
  change: PlanChange;
}

const isPublic = (programs: ProgramEntry[], value?: string) =>
  findByValue(programs, value)?.program === PUBLIC_EDITION;

export const hasPublicPlan = (user: UserRecord, programs: ProgramEntry[]): boolean =>
  Boolean(user.programs?.includes(PUBLIC_EDITION)) && isPublic(programs, user.currentCategory);

/** A plan that a coach made, or that belongs to an exclusive program, is not replaced by a future self. */
function followsFutureSelf(user: UserRecord, programs: ProgramEntry[]) {
  if (isCoachee(user) || !user.programs?.includes(PUBLIC_EDITION)) return false;
  return user.programs.length === 1 || hasPublicPlan(user, programs);
}

export function futureSelfOutcome(self: FutureSelfRecord, user: UserRecord, lists: CatalogueLists): Outcome {
  const { text, value, group, icon, explanationShort, definition, sisterQualities: offered = [] } = self;
  const fields = {
    achievementSelf: { text, value, group, icon, explanationShort, definition },
    onboardingDone: true,
  };
  if (!followsFutureSelf(user, lists.leadershipCategories)) {
    return { offered: planModules(user), chosen: planModules(user), change: { fields } };
  }

  const chosen = offered.slice(0, FEWEST_MODULES);
  const main = self.initialLevelQuality || offered[0] || user.currentLeadershipQuality;
  const change = {
    modules: rankModules([main, ...chosen], lists.leadershipQualities),
    program: self.motherCategory,
    fields: {
      ...fields,
      ...(self.answerQuestionInterest && { ctaText: self.answerQuestionInterest }),
      ...(chatsOf(user) < 1 && offeredVision(user, self.answerQuestionIssueLongTerm)),
    },
  };
  return { offered, chosen, change };
}

/** Ticks a module, which makes it the main one, or takes its tick away. */
export function toggleModule(
  chosen: string[],
  module: string,
  user: UserRecord,
): { chosen: string[] } | { refusal: string } {
  if (isCoachee(user)) {
    return { refusal: 'Coaches have already set up your personal Coaching Plan and account profile.' };
  }
  if (!chosen.includes(module)) {
    return chosen.length < MOST_MODULES
      ? { chosen: [module, ...chosen] }
      : { refusal: 'You can choose up to 6 modules.' };
  }
  return chosen.length > FEWEST_MODULES
    ? { chosen: chosen.filter((other) => other !== module) }
    : { refusal: 'You must choose at least two modules.' };
}

/** A module of the public catalogue brings one companion and offers more; any other stands alone. */
export function catalogueOutcome(
  program: string,
  module: string,
  offeredBefore: string[],
  lists: CatalogueLists,
): Outcome {
  const sisters = findByValue(lists.leadershipQualities, module)?.sisterQualities ?? [];
  const candidates = [sisters, offeredBefore, STOCK_COMPANIONS]
    .map((companions) => rankModules([module, ...companions], lists.leadershipQualities, companions.length))
    .find((modules) => modules.length > 1);
  const offered = (isPublic(lists.leadershipCategories, program) && candidates) || [module];
  const chosen = offered.slice(0, FEWEST_MODULES);
  return {
    offered,
    chosen,
    change: { modules: chosen, program, fields: { todaysLeadershipQuality: deleteField() } },
  };
}

/** The plan for a program, and what the diary says of it. A program without modules leaves the old plan standing. */
export function programOutcome(program: ProgramEntry, user: UserRecord, catalogue: ModuleEntry[]) {
  const { value, text, initialLevelQuality: start = '' } = program;
  const goal = program.answerQuestionIssueLongTerm || program.explanationShort || '';
  const own = catalogue.filter((module) => module.category === value).map((module) => module.value);
  const candidates = program.program === PUBLIC_EDITION && countsAsFilled(start) ? [start] : own;
  const modules = rankModules(candidates, catalogue, MOST_MODULES - 1);
  const hasModules = modules.length > 0;

  const change: PlanChange = {
    ...(hasModules && { modules, program: value }),
    fields: {
      onboardingDone: true,
      ...(hasModules && { todaysLeadershipQuality: deleteField() }),
      ...(countsAsFilled(goal) && chatsOf(user) <= 2 && offeredVision(user, goal)),
    },
  };
  return { change, statement: `I want to develop ${text}${goal && ` and ${goal}`}` };
}
