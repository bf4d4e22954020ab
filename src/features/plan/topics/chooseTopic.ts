/*
 * Makes a chosen module the person's main one by putting it in front of the planned modules, and
 * notes the choice in the diary as an answer. The caller hears only of the plan; the diary note
 * runs beside it.
 */
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { Person } from '@/core/data/records/user';
import { planModules } from '@/core/data/user/planFields';
import { noteChoice } from '@/features/diary/noteChoice';
import { rankModules } from '../model/rankModules';
import { writePlan } from '../model/writePlan';

const SLOTS_KEPT = 5;

/** Makes a module of the path the main one, as an answer in the current dialogue. Answers as `writePlan` does. */
export function chooseTopic(
  gateway: FirebaseGateway,
  user: Person,
  catalogue: readonly ModuleEntry[],
  { value, category, text }: ModuleEntry,
): Promise<boolean> {
  const written = writePlan(gateway, user, {
    // Built from the plan handed in here rather than from `user`, with the chosen value first.
    modules: (plan) => rankModules([value, ...planModules(plan)], catalogue, SLOTS_KEPT),
    program: category,
  });
  // `user` still holds the old quality and category at this point, so the new ones are laid over
  // it for the note.
  noteChoice(
    gateway,
    { ...user, currentLeadershipQuality: value, currentCategory: category },
    {
      answer: `Today I want to talk about ${text}.`,
      question: 'What do you want to talk about today?',
      utteranceClass: 'utter_ask_improvement',
    },
  );
  return written;
}
