import type { UserRecord } from '../records/user';
import { additionalModules, type PlanFields, planModules, todaysModule } from '../user/planFields';
import type { CatalogueLists, ModuleEntry, ProgramEntry } from './entries';
import { filterByField, findByValue, matchesValueVariant } from './lookups';

export interface ResolvedQualityPath {
  /** Main module, today's module, then the additional modules or, without any, the main module's sisters. */
  modules: ModuleEntry[];
  /** While the main module is switched off, the one that leads in its place. */
  mainQuality: ModuleEntry | undefined;
  mainCategory: ProgramEntry | undefined;
  /** The sisters on the path. They are stored nowhere in the plan: they go when the main module goes. */
  sisters: ModuleEntry[];
}

/** The main module or, since the catalogue lacks what is switched off, the next one of the plan or of its program. */
export function leadingModule<T extends Pick<ModuleEntry, 'value' | 'valueID' | 'category'>>(
  user: PlanFields,
  catalogue: readonly T[],
): T | undefined {
  const [lead] = planModules(user).flatMap((value) => findByValue(catalogue, value) ?? []);
  return lead ?? filterByField(catalogue, user.currentCategory)[0];
}

/** A person's coaching plan as the row of modules that the screens show. */
export function resolveQualityPath(
  user: UserRecord,
  { leadershipCategories, leadershipQualities }: CatalogueLists,
): ResolvedQualityPath {
  const mainQuality = leadingModule(user, leadershipQualities);
  const modules = mainQuality ? [mainQuality] : [];
  const values = [mainQuality?.value ?? user.currentLeadershipQuality ?? ''];
  const isListed = (value: string | undefined) => matchesValueVariant(value, values);

  function append(value: string | undefined) {
    const module = findByValue(leadershipQualities, value);
    if (!module || isListed(value) || values.includes(module.value)) return;
    modules.push(module);
    values.push(module.value);
  }

  append(todaysModule(user));

  const known = additionalModules(user).filter(
    (value) => isListed(value) || findByValue(leadershipQualities, value),
  );
  for (const value of known) append(value);
  // Slots that only repeat the main module leave room for its sisters.
  const hasAdditional = known.length > 0 && values.length > 1;

  const stored = modules.length;
  for (const value of hasAdditional ? [] : (mainQuality?.sisterQualities ?? [])) {
    const sister = findByValue(leadershipQualities, value);
    if (sister?.active && !isListed(sister.value)) append(value);
  }

  return {
    modules,
    mainQuality,
    mainCategory: leadershipCategories.find(({ value }) => value === user.currentCategory),
    sisters: modules.slice(stored),
  };
}
