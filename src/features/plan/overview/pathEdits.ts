/** What the dialog of one module does to the plan. */
import type { CatalogueLists, ModuleEntry } from '@/core/data/catalogue/entries';
import { findByValue } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { type ResolvedQualityPath, resolveQualityPath } from '@/core/data/catalogue/resolveQualityPath';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { deleteField } from '@/core/data/gateway/database';
import type { SessionUser, UserRecord } from '@/core/data/records/user';
import { isCoachee } from '@/core/data/session/roles';
import { additionalModules, planModules, todaysModule } from '@/core/data/user/planFields';
import { changeMainModule } from '../model/changeMainModule';
import { rankModules } from '../model/rankModules';
import { writePlan } from '../model/writePlan';

interface ModuleOnPath {
  module: ModuleEntry;
  path: ResolvedQualityPath;
  catalogue: CatalogueLists;
}

/** It may also lead in place of a main module that is switched off. */
const leadsPath = ({ module, path }: ModuleOnPath) => module.value === path.mainQuality?.value;

/** A chat makes its module the main one, and a coachee's plan belongs to the coach. */
export const mayStartChat = (user: UserRecord, shown: ModuleOnPath) => leadsPath(shown) || !isCoachee(user);

/** Without any additional module, the sisters that were hidden would come back. */
const leavesPath = ({ modules }: ResolvedQualityPath) => modules.length > 2;

export function mayHide(user: UserRecord, shown: ModuleOnPath): boolean {
  const { programs = [] } = user;
  const hasChoice = programs.includes(PUBLIC_EDITION) || programs.length > 1;
  return hasChoice && !leadsPath(shown) && !isCoachee(user) && leavesPath(shown.path);
}

/** The whole path as the plan would store it. Slots may hold a module that the catalogue of this device lacks yet. */
function pathToStore(plan: UserRecord, catalogue: CatalogueLists) {
  const { mainQuality, sisters } = resolveQualityPath(plan, catalogue);
  return [
    plan.currentLeadershipQuality,
    mainQuality?.value,
    todaysModule(plan),
    ...additionalModules(plan),
    ...sisters.map(({ value }) => value),
  ];
}

/** Makes the module the main one for the chat that is about to start, where it is not and the plan is the person's. */
export async function startWithModule(
  gateway: FirebaseGateway,
  user: SessionUser,
  { module, catalogue }: ModuleOnPath,
) {
  const { leadershipQualities } = catalogue;
  const main = findByValue(leadershipQualities, user.currentLeadershipQuality);
  if (isCoachee(user) || module.value === main?.value) return;
  return changeMainModule(gateway, user, leadershipQualities, {
    module: module.value,
    program: module.category || (user.currentCategory ?? ''),
    text: `Let us start today with: ${module.explanationShort || module.text}`,
    others(plan) {
      // A path that is stored nowhere would go with the old main module.
      const { sisters } = resolveQualityPath(plan, catalogue);
      const isStored = additionalModules(plan).length > 0 && sisters.length === 0;
      return isStored ? planModules(plan) : pathToStore(plan, catalogue);
    },
  });
}

/** Takes the module off the path. The rest of the path, sisters and today's module too, fills the slots. */
export function hideModule(gateway: FirebaseGateway, user: SessionUser, { module, catalogue }: ModuleOnPath) {
  const { leadershipQualities } = catalogue;
  const isShown = (value: string | undefined) =>
    findByValue(leadershipQualities, value)?.value === module.value;

  function modules(plan: UserRecord) {
    const isTodaysAlone = isShown(plan.todaysLeadershipQuality) && !additionalModules(plan).some(isShown);
    if (isTodaysAlone || !leavesPath(resolveQualityPath(plan, catalogue))) return [];
    const rest = pathToStore(plan, catalogue).filter((value) => !isShown(value));
    return rankModules(rest, leadershipQualities);
  }
  return writePlan(gateway, user, { modules, fields: { todaysLeadershipQuality: deleteField() } });
}
