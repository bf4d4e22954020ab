import type { Plain } from '@cloud/core/Reader';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { MessageRecord } from '@/core/data/records/message';
import type { InAppMessage } from '@/core/data/records/user';
import type { Document } from '../Document';
import { daysAgo } from '../daysAgo';
import { DEMO_PEOPLE, type DemoPerson } from '../people';
import { HARBOR_TEAM } from './teams';
import { userOf } from './users';

const SERVICE = 'default';
const ONE_SECOND = 1 / (24 * 60 * 60);

type Said = [writer: DemoPerson, daysAgo: number, text: string];

interface Talk {
  id: string;
  user: DemoPerson;
  groupId: string;
  title: string;
  /** The first is the question that it began with. */
  said: [Said, ...Said[]];
  archived?: boolean;
  unreadBy?: DemoPerson;
}

// biome-ignore format: one line a message
const TALKS: Talk[] = [
  {
    id: 'demo-support-feedback', user: 'coachee', groupId: HARBOR_TEAM.code, title: 'Feedback talk with Pavel', unreadBy: 'coachee',
    said: [
      ['coachee', 4.1, 'I have to tell Pavel that his reviews come too late, and I keep putting it off. How would you open?'],
      ['coach', 3.9, 'With one thing you saw, and what it cost. Which review do you have in mind?'],
      ['coachee', 3.8, 'The checkout one. It lay there for four days and we missed the release.'],
      ['coach', 3.1, 'Say just that, then ask how the week looked from his side. And let him finish.'],
      ['coachee', 1.2, 'We talked today. He has been covering for two people since March. I had no idea.'],
      ['coach', 0.6, 'Well done for asking, Jonas. What did the two of you agree on? Bring it to our next session.'],
    ],
  },
  {
    id: 'demo-support-welcome', user: 'coachee', groupId: HARBOR_TEAM.code, title: 'Welcome to the team', archived: true,
    said: [
      ['coach', 15, 'Hello Jonas, good to have you here. I have put Feedback first in your plan. Does that fit?'],
      ['coachee', 14.8, 'It fits all too well. Could we add something on listening?'],
      ['coach', 14.1, 'Done, it comes second. Write to me whenever you get stuck.'],
    ],
  },
  {
    id: 'demo-support-reminder', user: 'user', groupId: SERVICE, title: 'Morning reminder',
    said: [
      ['user', 9.2, 'The morning reminder comes while I am on my bike. Can I have it later?'],
      ['service', 9, 'You can: open Settings, then the notifications, and choose your own times there.'],
      ['user', 8.9, 'Found it, thank you!'],
    ],
  },
  {
    id: 'demo-support-phone', user: 'sixChats', groupId: SERVICE, title: 'Moving to a new phone', unreadBy: 'service',
    said: [['sixChats', 0.4, 'I am getting a new phone next week. Will my journal and my goals come along?']],
  },
];

export const CONVERSATION_DOCUMENTS = TALKS.flatMap(documentsOf);

function documentsOf({ id, user, groupId, title, said, archived, unreadBy }: Talk): Document[] {
  const [[starter, began, askHelp]] = said;
  const [lastWriter, lastSaid] = said.at(-1) ?? said[0];
  const place = { userId: DEMO_PEOPLE[user].uid, groupId, dialogueId: id };
  const coachIdOf = (writer: DemoPerson) => (writer === user ? undefined : DEMO_PEOPLE[writer].uid);

  const message = ([writer, days, text]: Said): Plain<MessageRecord> => ({
    ...place,
    isCoach: writer !== user,
    coachId: coachIdOf(writer),
    username: userOf(writer).username,
    text: [text],
    addFollowUp: false,
    createdAt: daysAgo(days),
  });
  const greeting = {
    ...message([user, began + 2 * ONE_SECOND, 'How can we help you?']),
    isCoach: true,
    username: undefined,
  };
  const messages = [
    ...(starter === user ? [greeting] : []),
    message([starter, began + ONE_SECOND, title]),
    ...said.map(message),
  ];

  const dialogue: Plain<DialogueRecord> = {
    userId: place.userId,
    coachId: groupId,
    dialogueType: 'SUPPORT',
    title,
    askHelp,
    username: userOf(user).username,
    phase: archived ? 'session_ended' : 'created',
    dialogueEnded: archived,
    createdAt: daysAgo(lastSaid),
  };
  const entry: InAppMessage = { type: 'SUPPORT', coachId: coachIdOf(lastWriter) ?? SERVICE, ...place };
  const unread: Document[] = unreadBy
    ? [[`users/${DEMO_PEOPLE[unreadBy].uid}`, { newMessages: [entry] }]]
    : [];

  return [
    [`dialogues/${id}`, dialogue],
    ...messages.map((each, index): Document => [`messages/${id}-${index}`, each]),
    ...unread,
  ];
}
