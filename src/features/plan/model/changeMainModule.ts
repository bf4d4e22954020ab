import type { ModuleEntry } from '@/core/data/catalogue/entries';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { Person } from '@/core/data/records/user';
import { planModules } from '@/core/data/user/planFields';
import { logAnalyticsEvent } from '@/core/platform/analytics';
import { noteChoice } from '@/features/diary/noteChoice';
import { rankModules } from './rankModules';
import { type PlanChange, writePlan } from './writePlan';

interface MainModuleChoice extends Pick<PlanChange, 'fields' | 'topics'> {
  module: string;
  program: string;
  /** What the diary calls the module. */
  text?: string;
  /** Modules that rank right behind the new main module, ahead of the old plan. */
  leading?: readonly (string | undefined)[];
}

/** Makes a module the main one and moves the others down, with a word in the diary. Answers as `writePlan` does. */
export function changeMainModule(
  gateway: FirebaseGateway,
  user: Person,
  catalogue: readonly ModuleEntry[],
  { module, program, text, leading = [], fields, topics = [] }: MainModuleChoice,
): Promise<boolean> {
  const modules = rankModules([module, ...leading, ...planModules(user)], catalogue);
  const plan = {
    currentLeadershipQuality: modules[0],
    currentCategory: program,
    todaysLeadershipQuality: '',
  };
  const written = writePlan(gateway, user, {
    modules,
    fields: { ...plan, ...fields },
    topics: [{ origin: 'suggestion', ...plan }, ...topics],
  });

  // A dialogue that the note has to open belongs to the new module.
  noteChoice(
    gateway,
    { ...user, ...plan },
    {
      answer: `I want to improve: ${text || module.replace('_', ' ')}`,
      question: 'What are you currently interested in?',
      utteranceClass: 'utter_reflection_topic',
    },
  );
  logAnalyticsEvent('goal_completion', 'GoalChangeTopic');
  return written;
}
