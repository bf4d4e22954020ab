import {
  arrayRemove,
  arrayUnion,
  batch,
  get,
  increment,
  list,
  merge,
  remove,
  SERVER_TIME,
  set,
  update,
  where,
} from '../operations';
import { NEW_RECORD, recordWith, ULLA_SHARES_CHATS } from '../people';
import { allowed, type Family, refused } from '../Row';

const signUp = (fields: object) =>
  merge('users/newcomer', { ...NEW_RECORD, journeyStartedAt: SERVER_TIME, ...fields });

const SIGN_UP = [
  allowed('newcomer', 'waits for the own missing record', get('users/newcomer')),
  refused('newcomer', 'asks whether another record exists', get('users/nobody')),
  allowed('newcomer', 'signs up', signUp({ email: 'new@example.org', uid: 'newcomer' })),
  allowed('newcomer', 'signs up with a team code', signUp({ groups: ['#KARLSTEAM'], roles: ['COACHEE'] })),
  allowed('newcomer', 'signs up as a coach', signUp({ groups: ['#ALLCOACHES'], roles: ['REMOTECOACH'] })),
  refused('newcomer', 'signs up as ADMIN', signUp({ roles: ['default', 'ADMIN'] })),
  refused('newcomer', 'signs up as TEAM', signUp({ roles: ['TEAM'] })),
  refused('newcomer', 'hides a role in a map', signUp({ roles: { ADMIN: true } })),
  refused('newcomer', 'hides a team in a map', signUp({ ownedGroups: { '#XAVERSTEAM': true } })),
  refused('newcomer', 'signs up with a foreign team', signUp({ ownedGroups: ['#XAVERSTEAM'] })),
  refused('newcomer', 'signs up with adminPrograms', signUp({ adminPrograms: ['default_all'] })),
  refused('newcomer', 'signs up with adminIntents', signUp({ adminIntents: [] })),
  refused(
    'newcomer',
    'makes half a record by a device write',
    merge('users/newcomer', { mobileDeviceInfo: {} }),
  ),
  refused(
    'newcomer',
    'makes half a record by a time zone',
    merge('users/newcomer', { timezone: 'Europe/Paris' }),
  ),
  refused('ulla', 'creates the record of another', set('users/newcomer', NEW_RECORD)),
  refused('admin', 'creates the record of another', set('users/newcomer', NEW_RECORD)),
];

const READING = [
  allowed('ulla', 'reads her record', get('users/ulla')),
  refused('vera', "reads Ulla's record", get('users/ulla')),
  refused('visitor', "reads Ulla's record", get('users/ulla')),
  refused('staff', "reads Ulla's record", get('users/ulla')),
  refused(
    'ulla',
    "reads a team mate's record",
    get('users/vera'),
    recordWith('vera', { groups: ['#KARLSTEAM'] }),
  ),
  refused('ulla', 'lists everybody', list('users')),
  refused('ulla', 'lists her team', list('users', where('groups', 'array-contains', '#KARLSTEAM'))),
  allowed('admin', "reads Vera's record", get('users/vera')),
  allowed('admin', 'finds people by address', list('users', where('email', '==', 'vera@example.org'))),
];

const ullaChanges = (fields: object) => update('users/ulla', fields);

const OWN_RECORD = [
  allowed('ulla', 'stores her device', merge('users/ulla', { mobileDeviceInfo: {}, mobileDeviceToken: 't' })),
  allowed(
    'ulla',
    'counts a visit',
    ullaChanges({ engagementCounter: increment(1), lastEngagement: SERVER_TIME }),
  ),
  allowed('ulla', 'changes her plan', ullaChanges({ currentCategory: 'people', dialogueCounter: undefined })),
  allowed('ulla', 'changes a setting', ullaChanges({ 'features.darkmode': true })),
  allowed(
    'ulla',
    'takes an edition',
    ullaChanges({ programs: arrayUnion('#EDITION'), programCode: '#EDITION' }),
  ),
  allowed(
    'ulla',
    'adds a code',
    ullaChanges({ groups: arrayUnion('#OTHER'), roles: ['COACHEE', 'OBSERVE'] }),
  ),
  allowed('ulla', 'leaves her team', ullaChanges({ groups: arrayRemove('#KARLSTEAM'), roles: ['default'] })),
  allowed('ulla', 'becomes a creator', ullaChanges({ roles: arrayUnion('COACHADMIN') })),
  allowed('ulla', 'makes her record anonymous', ullaChanges({ email: 'DELETED ACCOUNT' })),
  refused('vera', "changes Ulla's record", ullaChanges({ username: 'Vera' })),
  refused('staff', "changes Ulla's record", ullaChanges({ username: 'Ulla' })),
  allowed('admin', "changes Ulla's record", ullaChanges({ username: 'Ulla', roles: ['OBSERVE'] })),
];

const RIGHTS = [
  ...['ADMIN', 'TEAM'].flatMap((role) => [
    refused('ulla', `makes herself ${role}`, ullaChanges({ roles: arrayUnion(role) })),
    refused('admin', `makes Ulla ${role}`, ullaChanges({ roles: arrayUnion(role) })),
  ]),
  refused(
    'ulla',
    'slips a role into a batch',
    batch(ullaChanges({ username: 'Ulla' }), ullaChanges({ roles: ['ADMIN'] })),
  ),
  allowed(
    'admin',
    'takes a free role too',
    update('users/admin', { roles: ['default', 'ADMIN', 'REMOTECOACH'] }),
  ),
  refused('admin', 'gives up ADMIN', update('users/admin', { roles: ['default'] })),
  refused('admin', 'drops the own roles', update('users/admin', { roles: undefined })),
  refused('admin', 'takes TEAM away', update('users/staff', { roles: arrayRemove('TEAM') })),
  refused('ulla', 'takes adminPrograms', ullaChanges({ adminPrograms: ['default'] })),
  allowed('admin', 'gives adminPrograms', ullaChanges({ adminPrograms: ['#EDITION'] })),
  allowed(
    'ulla',
    'gives up adminPrograms',
    ullaChanges({ adminPrograms: undefined }),
    recordWith('ulla', { adminPrograms: ['#EDITION'] }),
  ),
  refused('ulla', 'takes adminIntents', ullaChanges({ adminIntents: [] })),
  refused('admin', 'gives adminIntents', ullaChanges({ adminIntents: [] })),
];

const DELETION = [
  refused('ulla', 'deletes her record', remove('users/ulla')),
  refused('karl', 'deletes Ulla, who shares no chats', remove('users/ulla')),
  allowed('karl', 'deletes Ulla, who shares her chats', remove('users/ulla'), ULLA_SHARES_CHATS),
  refused('xaver', 'deletes Ulla', remove('users/ulla'), ULLA_SHARES_CHATS),
  allowed('admin', 'deletes Vera', remove('users/vera')),
  refused('admin', 'deletes staff', remove('users/staff')),
  refused('admin', 'deletes an ADMIN', remove('users/admin')),
];

export const USERS: Family = {
  name: 'users',
  rows: [...SIGN_UP, ...READING, ...OWN_RECORD, ...RIGHTS, ...DELETION],
};
