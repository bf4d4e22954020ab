import { arrayRemove, arrayUnion, get, list, update, where } from '../operations';
import { recordWith } from '../people';
import { allowed, type Family, refused } from '../Row';

const KARL_HAS_NAMED_NO_TEAM = recordWith('karl', { ownedGroups: [] });
const XAVER_OWNS_IT_TOO = { 'groups/#KARLSTEAM': { owner: ['karl', 'xaver'] } };
const XAVER_HAS_NAMED_IT = {
  ...XAVER_OWNS_IT_TOO,
  ...recordWith('xaver', { ownedGroups: ['#KARLSTEAM', '#XAVERSTEAM'] }),
};

const name = (uid: string, ...codes: string[]) =>
  update(`users/${uid}`, { ownedGroups: arrayUnion(...codes) });
const withdraw = (uid: string, ...codes: string[]) =>
  update(`users/${uid}`, { ownedGroups: arrayRemove(...codes) });
const membersOf = (...codes: string[]) => list('users', where('groups', 'array-contains-any', codes));

const OWNERSHIP = [
  allowed('karl', 'names his team', name('karl', '#KARLSTEAM'), KARL_HAS_NAMED_NO_TEAM),
  refused('karl', "names Xaver's team", name('karl', '#XAVERSTEAM')),
  refused('karl', 'names a code that is no team', name('karl', '#ALLCOACHES')),
  refused(
    'karl',
    'names two teams at once',
    name('karl', '#KARLSTEAM', '#KARLSBRAND'),
    KARL_HAS_NAMED_NO_TEAM,
  ),
  refused('admin', 'names a team for somebody who does not own it', name('xaver', '#KARLSTEAM')),
  allowed('xaver', 'names a team as its second owner', name('xaver', '#KARLSTEAM'), XAVER_OWNS_IT_TOO),
  refused('karl', 'names a team for its second owner', name('xaver', '#KARLSTEAM'), XAVER_OWNS_IT_TOO),
  allowed('karl', 'gives up his team', withdraw('karl', '#KARLSTEAM')),
  allowed('karl', 'takes his team off its second owner', withdraw('xaver', '#KARLSTEAM'), XAVER_HAS_NAMED_IT),
  refused(
    'karl',
    'takes another team off with it',
    withdraw('xaver', '#KARLSTEAM', '#XAVERSTEAM'),
    XAVER_HAS_NAMED_IT,
  ),
  refused(
    'karl',
    'changes another field with it',
    update('users/xaver', { ownedGroups: ['#XAVERSTEAM'], username: 'Gone' }),
    XAVER_HAS_NAMED_IT,
  ),
  refused('xaver', "takes Karl's team off Karl", withdraw('karl', '#KARLSTEAM')),
  allowed('admin', "takes Karl's team off Karl", withdraw('karl', '#KARLSTEAM')),
];

const BRANDS = [
  allowed('karl', 'administers his brand', update('users/karl', { adminPrograms: ['#KARLSBRAND'] })),
  refused('xaver', "administers Karl's brand", update('users/xaver', { adminPrograms: ['#KARLSBRAND'] })),
  refused('karl', 'passes a team off as a brand', update('users/karl', { adminPrograms: ['#KARLSTEAM'] })),
  refused(
    'karl',
    'administers a brand without a group',
    update('users/karl', { adminPrograms: ['#NOGROUP'] }),
  ),
  refused(
    'karl',
    'slips in a second brand',
    update('users/karl', { adminPrograms: ['#KARLSBRAND', 'default'] }),
  ),
];

const COACHING = [
  allowed('karl', "reads Ulla's record", get('users/ulla')),
  refused('karl', 'reads it before he has named his team', get('users/ulla'), KARL_HAS_NAMED_NO_TEAM),
  refused('karl', 'reads it after she has left', get('users/ulla'), recordWith('ulla', { groups: [] })),
  refused('xaver', "reads Ulla's record", get('users/ulla')),
  allowed('karl', 'lists his team', list('users', where('groups', 'array-contains', '#KARLSTEAM'))),
  allowed('karl', 'lists by all his codes', membersOf('#KARLSTEAM')),
  refused('karl', 'lists by a further code', membersOf('#KARLSTEAM', '#ALLCOACHES')),
  refused('karl', 'lists everybody', list('users')),
  allowed('karl', "sets Ulla's life stage", update('users/ulla', { onboardingResponses: ['Executive'] })),
  refused('xaver', "sets Ulla's life stage", update('users/ulla', { onboardingResponses: ['Executive'] })),
  refused('karl', "makes Ulla's life stage a number", update('users/ulla', { onboardingResponses: 5 })),
  refused('karl', "changes Ulla's address", update('users/ulla', { email: 'karl@example.org' })),
  refused('karl', "opens Ulla's chats for himself", update('users/ulla', { coachAccess: true })),
];

export const TEAMS: Family = { name: 'teams', rows: [...OWNERSHIP, ...BRANDS, ...COACHING] };
