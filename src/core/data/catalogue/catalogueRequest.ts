import type { UserRecord } from '../records/user';
import { additionalModules } from '../user/planFields';
import type { CatalogueLists } from './entries';
import { PUBLIC_EDITION } from './publicEdition';

/** All that the catalogue depends on in a person's record. */
export interface CatalogueRequest {
  /** The editions that the person may use. Never empty. */
  programs: string[];
  hidePublic: boolean;
  currentProgram?: string;
  currentModule?: string;
  additionalModules: string[];
}

export const catalogueRequest = (user: UserRecord): CatalogueRequest => ({
  programs: user.programs?.length ? user.programs : [PUBLIC_EDITION],
  hidePublic: Boolean(user.hidePublicContent),
  currentProgram: user.currentCategory,
  currentModule: user.currentLeadershipQuality,
  additionalModules: additionalModules(user),
});

/** Lists that were loaded for another audience hold too much or too little. */
export const audienceOf = ({ programs, hidePublic }: CatalogueRequest) =>
  JSON.stringify([programs, hidePublic]);

/** What the request names and the lists lack. */
export function missingFrom(
  { leadershipCategories, leadershipQualities }: CatalogueLists,
  { programs, currentProgram, currentModule }: CatalogueRequest,
): string[] {
  const lacks = (list: { value: string }[], wanted?: string) =>
    wanted && !list.some(({ value }) => value === wanted);
  return [
    ...programs
      .filter((edition) => !leadershipCategories.some(({ program }) => program === edition))
      .map((edition) => `edition ${edition}`),
    ...(lacks(leadershipCategories, currentProgram) ? [`program ${currentProgram}`] : []),
    ...(lacks(leadershipQualities, currentModule) ? [`module ${currentModule}`] : []),
  ];
}
