import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { codeFrom } from '@/core/data/codeFrom';
import { isDenied } from '@/core/data/errors/codeOf';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { arrayUnion, serverTimestamp, transaction } from '@/core/data/gateway/database';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { GroupRecord } from '@/core/data/records/group';
import type { Person, UserRecord } from '@/core/data/records/user';
import { hasRole } from '@/core/data/session/roles';
import { countsAsFilled } from '@/core/data/storedText';

export const TOO_SHORT = 'Code is too short (8 characters) or team name is missing!';
export const CODE_TAKEN = 'This code is not available, please change!';

export interface TeamDraft {
  name: string;
  code: string;
  pool?: string;
  /** The team is a branded edition. */
  partnerProgram?: boolean;
  /** It starts with the settings of the coach's own brand. */
  inherits?: boolean;
}

/** The product's name is kept for codes of its own. */
export const typedCode = (text: string, coach: UserRecord) =>
  codeFrom(hasRole(coach, 'ADMIN') ? text : text.replace('VELMO', '12345'));

export const firstPool = ({ programs = [] }: UserRecord) =>
  programs.includes(PUBLIC_EDITION) ? PUBLIC_EDITION : (programs[0] ?? PUBLIC_EDITION);

/** `source` is the record of the brand that the team inherits from. */
function newTeamRecord(coach: Person, draft: TeamDraft, source?: GroupRecord): GroupRecord {
  const { name, code, pool = firstPool(coach) } = draft;
  const brandPools = [...(coach.programs ?? []), code];

  return {
    code,
    title: name,
    active: true,
    owner: [coach.uid],
    parentGroup: `${coach.username?.split(' ')[0] || 'My'} Teams`,
    programs: [pool],
    emailNotifications: 'casually',
    mobileNotifications: 'casually',
    onboardingRequired: true,
    currentLeadershipQuality: coach.currentLeadershipQuality,
    currentCategory: coach.currentCategory,
    achievementGoal: 'Achieve personal development goals.',
    ctaText: 'Start your AI Coach every day for a 5-minute self-coaching chat.',
    onboardingResponses: ['Professional'],
    roles: ['OBSERVE'],
    ...(draft.partnerProgram && {
      partnerProgram: true,
      programCode: code,
      programTitle: 'Orvana Daily',
      programSubTitle: name,
      parentGroup: 'Orvana',
      programs: brandPools,
      programMinPrograms: brandPools,
    }),
    ...(source && { ...inherited(source), programCode: coach.programCode }),
  };
}

/** Where the source lacks one of these, the new team keeps its own value. */
const INHERITED = [
  'programs',
  'emailNotifications',
  'mobileNotifications',
  'currentLeadershipQuality',
  'currentCategory',
  'achievementGoal',
  'onboardingResponses',
  'ctaText',
  'roles',
] as const;

const inherited = (source: GroupRecord): GroupRecord => ({
  ...Object.fromEntries(INHERITED.filter((field) => field in source).map((field) => [field, source[field]])),
  onboardingRequired: source.onboardingRequired,
  hidePublicContent: source.hidePublicContent,
  programLogo: countsAsFilled(source.programLogo) ? source.programLogo : undefined,
});

/**
 * Fails with a sentence for the form. As a transaction it overwrites no team, and the new one shows on this device
 * only once the server has it: before that, a query for its members would be refused.
 */
export async function createTeam(gateway: FirebaseGateway, coach: Person, draft: TeamDraft): Promise<void> {
  const { name, code, inherits, partnerProgram } = draft;
  if (name.length < 4 || code.length < 8) throw new Error(TOO_SHORT);
  const brand = inherits && isDocumentId(coach.programCode) ? gateway.group(coach.programCode) : undefined;

  const isFree = await transaction(gateway, async (step) => {
    if (await step.get(gateway.group(code))) return false;
    const record = newTeamRecord(coach, draft, brand && (await step.get(brand)));
    step.set(gateway.group(code), { ...record, createdAt: serverTimestamp() });
    step.update(gateway.user(coach.uid), {
      ownedGroups: arrayUnion(code),
      ...(partnerProgram && { programCode: code, adminPrograms: [code], programs: arrayUnion(code) }),
    });
    return true;
  }).catch((cause) => {
    // The rules refuse a code that is a sign-up code already.
    if (isDenied(cause)) return false;
    throw new Error('The team could not be created. Please try again.', { cause });
  });
  if (!isFree) throw new Error(CODE_TAKEN);
}
