import {
  add,
  type Constraint,
  get,
  list,
  merge,
  orderBy,
  remove,
  SERVER_TIME,
  update,
  where,
} from '../operations';
import { recordWith, ULLA_SHARES_CHATS } from '../people';
import { allowed, type Family, refused } from '../Row';

const OF_ULLA = where('userId', '==', 'ulla');
const SESSION = { userId: 'ulla', coachId: 'agent', dialogueType: 'priming', phase: 'created' };
const MESSAGE = {
  userId: 'ulla',
  dialogueId: 'session',
  isCoach: false,
  text: ['Hello'],
  messageFilter: 'bot',
};

const DUE_SESSION = list(
  'dialogues',
  OF_ULLA,
  where('dialogueType', '==', 'priming'),
  where('createdAt', '>=', new Date(0)),
);
const SUPPORT_BOX = list(
  'dialogues',
  OF_ULLA,
  where('dialogueType', '==', 'SUPPORT'),
  where('coachId', 'in', ['default', '#KARLSTEAM']),
  orderBy('createdAt', 'desc'),
);
const END = merge('dialogues/session/postprocess/dialogueEnded', { dialogueEnded: true });

const DIALOGUES = [
  allowed('ulla', 'looks for the due session', DUE_SESSION),
  refused('vera', "looks for Ulla's due session", DUE_SESSION),
  allowed('ulla', 'opens the support box', SUPPORT_BOX),
  allowed('ulla', 'lists her latest dialogues', list('dialogues', OF_ULLA, orderBy('createdAt', 'desc'))),
  refused('ulla', 'lists all dialogues', list('dialogues')),
  allowed('ulla', 'starts a session', add('dialogues', { ...SESSION, createdAt: SERVER_TIME })),
  allowed(
    'ulla',
    'asks her team',
    add('dialogues', { ...SESSION, dialogueType: 'SUPPORT', coachId: '#KARLSTEAM' }),
  ),
  allowed(
    'ulla',
    'asks the service',
    add('dialogues', { ...SESSION, dialogueType: 'SUPPORT', coachId: 'default' }),
  ),
  refused('vera', 'starts a session for Ulla', add('dialogues', SESSION)),
  allowed('ulla', 'reads her session', get('dialogues/session')),
  refused('vera', "reads Ulla's session", get('dialogues/session')),
  allowed('ulla', 'moves her session on', update('dialogues/session', { phase: 'running', vote: 'up' })),
  refused('ulla', 'gives her session to Vera', update('dialogues/session', { userId: 'vera' })),
  refused('vera', "takes Ulla's session", update('dialogues/session', { userId: 'vera' })),
  refused('vera', "rates Ulla's session", update('dialogues/session', { vote: 'down' })),
  allowed('ulla', 'ends her session', END),
  refused('vera', "ends Ulla's session", END),
  refused('ulla', 'reads the mark of the end', get('dialogues/session/postprocess/dialogueEnded')),
  refused(
    'ulla',
    'starts other work of the back end',
    merge('dialogues/session/postprocess/other', { go: true }),
  ),
];

const leaveFeedback = (fields: object = {}) =>
  add('dialogues', {
    userId: 'unsubscribe:ulla',
    title: 'Unsubscribe',
    coachId: 'agent',
    dialogueType: 'priming',
    createdAt: SERVER_TIME,
    status: false,
    vote: 'down',
    feedback: 'Too many mails',
    ...fields,
  });

const UNSUBSCRIBE_FEEDBACK = [
  allowed('visitor', 'says why she unsubscribed', leaveFeedback()),
  allowed('vera', 'says why she unsubscribed', leaveFeedback()),
  allowed('visitor', 'writes 2000 characters of feedback', leaveFeedback({ feedback: 'x'.repeat(2000) })),
  refused('visitor', 'writes 2001 characters of feedback', leaveFeedback({ feedback: 'x'.repeat(2001) })),
  refused('visitor', 'hides longer feedback in a list', leaveFeedback({ feedback: ['x'.repeat(2001)] })),
  refused('visitor', "puts feedback into Ulla's chats", leaveFeedback({ userId: 'ulla' })),
  refused('visitor', 'adds a field to the feedback', leaveFeedback({ phase: 'running' })),
  refused('visitor', 'gives the feedback another title', leaveFeedback({ title: 'Hello' })),
];

const chat = (...filters: Constraint[]) =>
  list('messages', where('dialogueId', '==', 'session'), ...filters, orderBy('createdAt'));
const say = (fields: object = {}) => add('messages', { ...MESSAGE, createdAt: SERVER_TIME, ...fields });

const MESSAGES = [
  allowed('ulla', 'follows her chat', chat(OF_ULLA, where('messageFilter', '==', 'bot'))),
  allowed('ulla', 'opens the rating list', chat(OF_ULLA)),
  refused('ulla', 'follows her chat without naming herself', chat()),
  refused('ulla', "asks for her messages and Vera's", chat(where('userId', 'in', ['ulla', 'vera']))),
  refused('vera', "follows Ulla's chat", chat(OF_ULLA)),
  allowed('ulla', 'says something', say()),
  allowed('ulla', "stores the bot's reply", say({ isCoach: true })),
  allowed('ulla', 'writes her diary under a placeholder', say({ dialogueId: 'tempulla' })),
  allowed('ulla', 'writes to her team', say({ groupId: '#KARLSTEAM' })),
  refused('vera', "speaks in Ulla's name", say()),
  refused('ulla', 'speaks as her coach', say({ isCoach: true, coachId: 'karl' })),
  allowed('ulla', 'rates a question', update('messages/hello', { voteUser: ['up'], voteSource: 'direct' })),
  allowed('ulla', 'rates by merging', merge('messages/hello', { vote: 'down', voteFeedback: 'Unclear' })),
  refused('ulla', 'rewrites a message', update('messages/hello', { text: ['Other'] })),
  refused('vera', "rates Ulla's message", update('messages/hello', { vote: 'down' })),
];

const ULLA_HAS_LEFT = recordWith('ulla', { coachAccess: true, groups: [] });

const SHARING_AND_DELETION = Object.entries({ dialogues: 'session', messages: 'hello' }).flatMap(
  ([collection, id]) => {
    const readAll = list(collection, OF_ULLA);
    const deleteOne = remove(`${collection}/${id}`);
    return [
      allowed('karl', `reads the ${collection} that Ulla shares`, readAll, ULLA_SHARES_CHATS),
      allowed('karl', `deletes ${collection} that Ulla shares`, deleteOne, ULLA_SHARES_CHATS),
      refused('karl', `reads ${collection} that Ulla does not share`, readAll),
      refused('karl', `deletes ${collection} that Ulla does not share`, deleteOne),
      refused('karl', `reads Ulla's ${collection} after she has left`, readAll, ULLA_HAS_LEFT),
      refused(
        'karl',
        `reads the ${collection} of a deleted person`,
        list(collection, where('userId', '==', 'gone')),
      ),
      refused('xaver', `reads Ulla's ${collection}`, readAll, ULLA_SHARES_CHATS),
      refused('staff', `reads Ulla's ${collection}`, readAll),
      allowed('admin', `reads Ulla's ${collection}`, readAll),
      allowed('admin', `deletes Ulla's ${collection}`, deleteOne),
      refused('ulla', `deletes her ${collection}`, deleteOne),
    ];
  },
);

export const CHAT: Family = {
  name: 'chat',
  documents: { 'dialogues/session': SESSION, 'messages/hello': MESSAGE },
  rows: [...DIALOGUES, ...UNSUBSCRIBE_FEEDBACK, ...MESSAGES, ...SHARING_AND_DELETION],
};
