/*
 * Turns a team, the catalogue and the coach's own record into the choices that the settings forms
 * offer. The program, module and logo lists pass through `activeIn`, which asks `poolsOf` for the
 * team's pools. The other lists follow from the coach's pools and role, the team's competition, or
 * the brand's defaults. Nothing here keeps state or writes: even the id for a new competition
 * comes from the caller, so the same input gives the same list.
 */
import type { CatalogueLists, ProgramEntry } from '@/core/data/catalogue/entries';
import { lookupValueField, stripValueVariant } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { GroupRecord } from '@/core/data/records/group';
import type { DefaultSet } from '@/core/data/records/signupCode';
import type { UserRecord } from '@/core/data/records/user';
import { hasRole } from '@/core/data/session/roles';
import { asText } from '@/core/data/storedText';
import { listOptions, type Option, optionsOf } from '@/features/editors/options';
import type { PictureChoice } from '../PictureChoices';
import { ANY_USER, isManager } from '../teams/coachTeams';

/**
 * A missing or malformed `programs` counts as the public pool alone. An empty array is kept as it
 * is, and then `activeIn` lets nothing through.
 */
export const poolsOf = ({ programs }: GroupRecord) => (Array.isArray(programs) ? programs : [PUBLIC_EDITION]);

/** The pools that a coach can give a team, the public one first. */
export function teamPoolOptions(programs: ProgramEntry[], ownPools: string[] = [], brand: DefaultSet = {}) {
  // The public pool is taken out here because it is put back by hand in front, with a text of its
  // own.
  const others = ownPools.filter((pool) => pool !== PUBLIC_EDITION);
  // A coach without pools gets the public one. Otherwise the filter must have removed it: ['#SEA']
  // leaves 1 of 1, so it isn't offered, while the public pool plus '#SEA' leaves 1 of 2, so it is.
  const hasPublic = ownPools.length === 0 || others.length < ownPools.length;
  // The brand's own pool takes its title from the brand's record. Other pools are looked up among
  // the programs.
  const nameOf = (pool: string) =>
    pool === brand.programCode ? `${brand.programTitle ?? ''} (${pool})` : lookupValueField(programs, pool);

  return listOptions([
    ...(hasPublic ? [{ value: PUBLIC_EDITION, text: 'Default Programs of Velmo' }] : []),
    ...others.map((pool) => ({ value: pool, text: nameOf(pool) })),
  ]);
}

/**
 * An entry without a `program` belongs to the public pool, so a team needs that pool to be offered
 * it.
 */
const activeIn = <T extends { active: boolean; program?: string }>(entries: T[], team: GroupRecord) =>
  entries.filter(({ active, program = PUBLIC_EDITION }) => active && poolsOf(team).includes(program));

export const teamProgramOptions = (programs: ProgramEntry[], team: GroupRecord): Option<string>[] =>
  activeIn(programs, team).map(({ value, text, program }) => ({
    value,
    text: program === PUBLIC_EDITION ? `${text} (Velmo)` : text,
  }));

/** Modules are offered by their base key. A `stored` one that is dotted stands for its base. */
export function teamModuleChoices(lists: CatalogueLists, team: GroupRecord, stored: string | undefined) {
  const { leadershipCategories, leadershipQualities } = lists;

  // The whole lists go along beside the filtered options. If 'Q1.2' is stored, the option of 'Q1'
  // carries 'Q1.2' as its value, so the select still finds the team's present choice. Other
  // options carry their `valueID`, or `value` where that is empty.
  return {
    leadershipCategories,
    leadershipQualities,
    selectOptionsFilter: teamProgramOptions(leadershipCategories, team),
    selectOptions: activeIn(leadershipQualities, team).map(({ valueID, value, text, category }) => ({
      value: stored && stripValueVariant(stored) === valueID ? stored : valueID || value,
      text: `${text} (${lookupValueField(leadershipCategories, category)})`,
    })),
  };
}

/** What follows from a team's pools, and is written with them. */
export const withPoolFlags = ({ programs = [] }: GroupRecord) => ({
  programMinPrograms: programs,
  ...(programs.includes(PUBLIC_EDITION) ? { hidePublicContent: false } : { onboardingRequired: false }),
});

/** A new competition is offered until the team has one and its organisation too. */
export function competitionOptions(team: GroupRecord, owned: string[], newId: string): Option<string>[] {
  const organisation = asText(team.parentGroup);
  const own = asText(team.groupCompetitionId);
  // Ids made here start with the organisation's name, so a name found in one of the ids shows that
  // a competition exists. For 'North', an own id 'default' and no owned ones still offer 'North_#'
  // plus the new id; an own 'North_#a1' doesn't. Without an organisation every id matches, since
  // each string includes the empty one.
  if (!own || ![own, ...owned].some((id) => id.includes(organisation))) {
    return listOptions([ANY_USER, { value: `${organisation}_#${newId}`, text: 'New Group' }, ...owned]);
  }
  // The team's own competition is added if the coach's list lacks it, so that the present value
  // stays among the options.
  return listOptions([ANY_USER, ...(owned.includes(own) ? [] : [own]), ...owned]);
}

const MEMBER_ROLES = {
  default: 'Anonymous User',
  COACHEE: 'Coachee - who CANNOT change own modules!',
  OBSERVE: 'Coachee - who CAN MODIFY all settings!',
};

/** The roles that a coach can give to new members. */
export function roleOptions(team: GroupRecord, coach: UserRecord): Option<string>[] {
  // Tested before the coach's role, so that a partner program narrows the choice for managers too.
  if (team.partnerProgram) {
    return optionsOf({ default: MEMBER_ROLES.default, OBSERVE: 'Coachee - Access through Users Panel' });
  }
  if (isManager(coach)) return optionsOf({ ...MEMBER_ROLES, REMOTECOACH: 'Consultant or Coach' });
  // An empty list means that this coach can't give roles, and `MemberAccess` then hides its card.
  return hasRole(coach, 'REMOTECOACH') ? optionsOf(MEMBER_ROLES) : [];
}

const LIFE_STAGES = {
  Executive: 'Leader/Entrepreneur',
  Professional: 'Professional/Employed',
  Available: 'Available/Unemployed',
  Student: 'Student (College/Uni)',
  Teenager: 'K-12/Teenager',
};

/**
 * A brand's own stages replace the built-in ones as a whole, and the first line of each is its
 * label.
 */
export const lifeStageOptions = ({ programLifeStages: own }: DefaultSet): Option<string>[] =>
  own ? Object.entries(own).map(([value, lines]) => ({ value, text: lines?.[0] })) : optionsOf(LIFE_STAGES);

export function logoChoices(programs: ProgramEntry[], team: GroupRecord, coach: UserRecord): PictureChoice[] {
  const own = activeIn(programs, team).filter(({ program }) => program !== PUBLIC_EDITION);
  // Entries without an icon vanish, because `flatMap` flattens the empty array away. The set keeps
  // an icon shared by several programs from showing twice.
  const icons = [...new Set(own.flatMap(({ icon }) => icon || []))];
  // Gives one choice or none, ready to be spread. An address is left out if it is empty, equals
  // `unless`, or is among the icons: a current logo that is also a program's icon shows as 'Main
  // Program' only.
  const offer = (caption: string, address: string | undefined, unless?: string): PictureChoice[] =>
    address && address !== unless && !icons.includes(address) ? [[caption, address]] : [];

  return [
    ...offer('Current', team.programLogo),
    ...icons.map((icon): PictureChoice => ['Main Program', icon]),
    ...offer('Saved', coach.programLogo, team.programLogo),
    ...offer('Team', team.teamProgramLogo, team.programLogo),
  ];
}
