/** What the dialog of one module does to the plan. */
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { findByValue } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { ResolvedQualityPath } from '@/core/data/catalogue/resolveQualityPath';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { deleteField } from '@/core/data/gateway/database';
import type { SessionUser, UserRecord } from '@/core/data/records/user';
import { isCoachee } from '@/core/data/session/roles';
import { additionalModules, todaysModule } from '@/core/data/user/planFields';
import { changeMainModule } from '../model/changeMainModule';
import { rankModules } from '../model/rankModules';
import { writePlan } from '../model/writePlan';

interface ModuleOnPath {
  module: ModuleEntry;
  path: ResolvedQualityPath;
  catalogue: readonly ModuleEntry[];
}

/** It may also lead in place of a main module that is switched off. */
const leadsPath = ({ module, path }: ModuleOnPath) => module.value === path.mainQuality?.value;

/** A chat makes its module the main one, and a coachee's plan belongs to the coach. */
export const mayStartChat = (user: UserRecord, shown: ModuleOnPath) => leadsPath(shown) || !isCoachee(user);

export function mayHide(user: UserRecord, shown: ModuleOnPath): boolean {
  const { programs = [] } = user;
  const hasChoice = programs.includes(PUBLIC_EDITION) || programs.length > 1;
  return hasChoice && !leadsPath(shown) && !isCoachee(user) && shown.path.modules.length > 2;
}

/** The whole path as the plan would store it. Slots may hold a module that the catalogue of this device lacks yet. */
const pathToStore = (user: UserRecord, { mainQuality, sisters }: ResolvedQualityPath) => [
  user.currentLeadershipQuality,
  mainQuality?.value,
  todaysModule(user),
  ...additionalModules(user),
  ...sisters.map(({ value }) => value),
];

/** Makes the module the main one for the chat that is about to start, where it is not and the plan is the person's. */
export async function startWithModule(
  gateway: FirebaseGateway,
  user: SessionUser,
  { module, path, catalogue }: ModuleOnPath,
) {
  const main = findByValue(catalogue, user.currentLeadershipQuality);
  if (isCoachee(user) || module.value === main?.value) return;
  // A path that is stored nowhere would go with the old main module.
  const isStored = additionalModules(user).length > 0 && path.sisters.length === 0;
  return changeMainModule(gateway, user, catalogue, {
    module: module.value,
    program: module.category || (user.currentCategory ?? ''),
    text: `Let us start today with: ${module.explanationShort || module.text}`,
    leading: isStored ? [] : pathToStore(user, path),
  });
}

/** Takes the module off the path. The rest of the path, sisters and today's module too, fills the slots. */
export function hideModule(
  gateway: FirebaseGateway,
  user: SessionUser,
  { module, path, catalogue }: ModuleOnPath,
) {
  const fields = { todaysLeadershipQuality: deleteField() };
  const isShown = (value: string | undefined) => findByValue(catalogue, value)?.value === module.value;
  if (isShown(user.todaysLeadershipQuality) && !additionalModules(user).some(isShown)) {
    return writePlan(gateway, user, { fields });
  }
  const rest = pathToStore(user, path).filter((value) => !isShown(value));
  return writePlan(gateway, user, { modules: rankModules(rest, catalogue), fields });
}
