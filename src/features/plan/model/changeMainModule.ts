import type { ModuleEntry } from '@/core/data/catalogue/entries';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { Person, UserRecord } from '@/core/data/records/user';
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
  /** The modules that rank behind the new main module: by default those of the old plan. */
  others?(plan: UserRecord): readonly (string | undefined)[];
}

/** Makes a module the main one and moves the others down, with a word in the diary. Answers as `writePlan` does. */
export function changeMainModule(
  gateway: FirebaseGateway,
  user: Person,
  catalogue: readonly ModuleEntry[],
  { module, program, text, others = planModules, fields, topics = [] }: MainModuleChoice,
): Promise<boolean> {
  const plan = {
    currentLeadershipQuality: rankModules([module], catalogue)[0],
    currentCategory: program,
    todaysLeadershipQuality: '',
  };
  const written = writePlan(gateway, user, {
    modules: (old) => rankModules([module, ...others(old)], catalogue),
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
