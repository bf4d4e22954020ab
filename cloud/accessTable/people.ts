export const NEW_RECORD = { roles: ['default'], programs: ['default'], code: '', dialogueCounter: 0 };

const RECORDS = {
  /** In Karl's team. She does not share her chats. */
  ulla: { ...NEW_RECORD, roles: ['COACHEE'], groups: ['#KARLSTEAM'], email: 'ulla@example.org' },
  /** In no team. */
  vera: { ...NEW_RECORD, email: 'vera@example.org' },
  /** Ulla's coach. */
  karl: { ...NEW_RECORD, roles: ['REMOTECOACH'], groups: ['#ALLCOACHES'], ownedGroups: ['#KARLSTEAM'] },
  /** A coach without a tie to Ulla. */
  xaver: { ...NEW_RECORD, roles: ['COACHADMIN'], groups: ['#ALLCOACHES'], ownedGroups: ['#XAVERSTEAM'] },
  admin: { ...NEW_RECORD, roles: ['default', 'ADMIN'] },
  staff: { ...NEW_RECORD, roles: ['TEAM'] },
};

type Person = keyof typeof RECORDS;

/** A name is also the uid. The newcomer has an account but no record yet; the visitor is signed out. */
export type Actor = Person | 'newcomer' | 'visitor';

/** For a row's `given`: the person's record with other values in some fields. */
export function recordWith(person: Person, fields: object) {
  return { [`users/${person}`]: { ...RECORDS[person], ...fields } };
}

export const ULLA_SHARES_CHATS = recordWith('ulla', { coachAccess: true });

/** What every row finds. */
export const PEOPLE_AND_TEAMS = {
  ...Object.fromEntries(Object.entries(RECORDS).map(([uid, record]) => [`users/${uid}`, record])),
  'groups/#KARLSTEAM': { owner: ['karl'], active: true },
  'groups/#KARLSBRAND': { owner: ['karl'], active: true, partnerProgram: true },
  'groups/#XAVERSTEAM': { owner: ['xaver'], active: true },
};
