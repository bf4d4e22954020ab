import { add, get, list, listGroup, merge, remove, SERVER_TIME, set, update } from '../operations';
import { ULLA_SHARES_CHATS } from '../people';
import { allowed, type Family, refused } from '../Row';

const LINKED_ACCOUNTS = [
  allowed('ulla', 'asks for a link', merge('users/ulla/accounts/new', { userId: 'ulla', status: 'REQUEST' })),
  allowed('ulla', 'renews the request', merge('users/ulla/accounts/voice', { linkState: 'other' })),
  allowed('ulla', 'asks to be anonymous', merge('users/ulla/accounts/anonymous', { makeAnonymous: true })),
  allowed('ulla', 'reads her request', get('users/ulla/accounts/voice')),
  refused(
    'ulla',
    'stores a token that stands for Vera',
    set('users/ulla/accounts/token', { userId: 'vera' }),
  ),
  refused(
    'ulla',
    'turns her token into one for Vera',
    update('users/ulla/accounts/voice', { userId: 'vera' }),
  ),
  refused('ulla', 'deletes her request', remove('users/ulla/accounts/voice')),
  refused('vera', "reads Ulla's request", get('users/ulla/accounts/voice')),
  refused('vera', 'stores a request for Ulla', set('users/ulla/accounts/new', { userId: 'ulla' })),
  refused('admin', "reads everybody's requests", listGroup('accounts')),
];

const TOPICS = [
  allowed(
    'ulla',
    'notes a topic',
    add('users/ulla/topics', { achievementGoal: 'Listen', createdAt: SERVER_TIME }),
  ),
  refused('vera', 'notes a topic for Ulla', add('users/ulla/topics', { achievementGoal: 'Listen' })),
  refused('ulla', 'lists her topics', list('users/ulla/topics')),
];

const ONLY_TO_DELETE = ['badges', 'notificationsSent', 'notificationsScheduled'].flatMap((collection) => {
  const path = `users/ulla/${collection}`;
  const stored = { [`${path}/one`]: { title: 'Old' } };
  const shared = { ...stored, ...ULLA_SHARES_CHATS };
  return [
    allowed('karl', `lists the ${collection} of Ulla, who shares her chats`, list(path), shared),
    allowed('karl', `deletes one of those ${collection}`, remove(`${path}/one`), shared),
    refused('karl', `lists the ${collection} of Ulla, who shares no chats`, list(path), stored),
    allowed('admin', `lists Ulla's ${collection}`, list(path), stored),
    allowed('admin', `deletes one of Ulla's ${collection}`, remove(`${path}/one`), stored),
    refused('xaver', `lists Ulla's ${collection}`, list(path), shared),
    refused('xaver', `deletes one of Ulla's ${collection}`, remove(`${path}/one`), shared),
    refused('ulla', `lists her ${collection}`, list(path), stored),
    refused('ulla', `adds anything to her ${collection}`, add(path, { title: 'New' })),
    refused('ulla', `changes one of her ${collection}`, update(`${path}/one`, { title: 'New' }), stored),
  ];
});

export const PERSONAL_RECORDS: Family = {
  name: 'records under a user',
  documents: { 'users/ulla/accounts/voice': { userId: 'ulla', status: 'REQUEST' } },
  rows: [...LINKED_ACCOUNTS, ...TOPICS, ...ONLY_TO_DELETE],
};
