import { stripValueVariant } from '@/core/data/catalogue/lookups';
import type { Document } from '../Document';
import { daysAgo } from '../daysAgo';
import { DEMO_PEOPLE } from '../people';
import { CONVERSATION_DOCUMENTS } from '../users/conversations';
import { contentId } from './contentId';
import { CONTENT_DOCUMENTS } from './contents';

const VOICES = {
  maya: { userId: DEMO_PEOPLE.user.uid, userName: 'Maya Okafor' },
  sam: { userId: DEMO_PEOPLE.sixChats.uid, userName: 'Sam Whitfield' },
  jonas: { userId: DEMO_PEOPLE.coachee.uid, userName: 'Jonas Keller' },
  priya: { userId: 'demo-peer-1', userName: 'Priya Nair' },
  tomas: { userId: 'demo-peer-2', userName: 'Tomas Novak' },
  lena: { userId: 'demo-peer-3', userName: 'Lena Fischer' },
};

type Voice = keyof typeof VOICES;
type Comment = [by: Voice, text: string, votes: number, ...replies: [by: Voice, text: string][]];

/** By the name of their content, the newest first. */
const COMMENTS: Record<string, Comment[]> = {
  'first-hour': [
    [
      'priya',
      'Three weeks in, and nobody has noticed that I answer mail an hour later. Except me.',
      6,
      ['tomas', 'That was my fear too. Trying it on Monday.'],
    ],
    ['tomas', 'With two small children my first hour begins at half past nine. It still works.', 3],
    ['lena', 'Leaving the file open in the evening is the part that made the difference for me.', 1],
  ],
  'focus-1': [
    [
      'maya',
      'The slip of paper is magic. By noon most of those urgent thoughts look silly.',
      4,
      ['lena', 'Same here! I keep mine and read them on Fridays.'],
    ],
    ['tomas', 'I found 25 minutes too short for writing, so I set the timer to 40.', 2],
  ],
  'urgent-important': [['lena', 'My second heap held a call to my sister that had waited since March.', 5]],
  'friendly-no': [
    [
      'sam',
      'Stopping after the third sentence is much harder than saying no.',
      3,
      ['priya', 'I take a sip of water to keep myself quiet.'],
    ],
  ],
  'boundaries-1': [
    [
      'priya',
      '"Let me check and get back to you" now hangs on a yellow note beside my screen. It has saved me two weekends.',
      7,
      ['sam', 'Stolen! Mine is on the phone.'],
    ],
    ['tomas', 'It is harder with my boss than with anybody else. Still practising.', 2],
  ],
  'boundaries-2': [['lena', 'I always gave five reasons. With one sentence nobody even asked why.', 3]],
  'prioritizing-1': [
    ['jonas', '(Almost) every day now: today counts if I… And then the inbox may come.', 4],
    ['lena', 'My first good hour is at six in the evening. It works then too.', 1],
  ],
  'prioritizing-2': [
    [
      'tomas',
      'By Friday half of my not-now list had solved itself. I felt a little silly, and very relieved.',
      5,
    ],
  ],
  'focus-3': [
    [
      'sam',
      'My colleagues know by now: when I lift a finger, I am writing down my next step.',
      6,
      ['jonas', 'We do the same in our team. Nobody minds waiting for ten seconds.'],
    ],
  ],
  'three-breaths': [['priya', 'I play this in the car before I go into the house. It helps a lot.', 2]],
  'listen-longer': [['jonas', 'Asked "what else?" in a one-to-one and finally heard the real problem.', 4]],
};

const MAYAS_BOOKMARKS = [
  'boundaries-1',
  'prioritizing-1',
  'focus-3',
  'prioritizing-2',
  'boundaries-2',
  'focus-1',
  'friendly-no',
  'urgent-important',
  'first-hour',
  'focus-2',
  'three-breaths',
  'focus-course-1',
];

const pathOf = (name: string) => `contents/${contentId(name)}`;

function commentDocuments(
  name: string,
  [by, comment, commentVotes, ...replies]: Comment,
  age: number,
): Document[] {
  const path = pathOf(name);
  const { leadership_category, leadership_quality = [] } = CONTENT_DOCUMENTS[path] ?? {};
  const { userId } = VOICES[by];
  const copy = {
    ...VOICES[by],
    contentId: contentId(name),
    createdAt: daysAgo(age),
    comment,
    commentVotes,
    commentVisible: true,
    commentsBack:
      replies.length > 0
        ? replies.map(([by, comment]) => ({ origin: 'resources', ...VOICES[by], comment }))
        : undefined,
    leadership_category,
    leadership_quality: stripValueVariant(leadership_quality),
  };
  return [
    [`${path}/comments/${userId}`, copy],
    [`${path}/contentsEngagement/${userId}`, { ...copy, origin: 'resources', opened: true }],
  ];
}

const maya = VOICES.maya.userId;
const unreadElsewhere = CONVERSATION_DOCUMENTS.flatMap(([path, fields]) =>
  path === `users/${maya}` && 'newMessages' in fields ? fields.newMessages : [],
);

/** What the demo's people have kept, and said to each other. */
export const COMMUNITY_DOCUMENTS: Document[] = [
  ...Object.entries(COMMENTS).flatMap(([name, comments]): Document[] => [
    [pathOf(name), { commentsCount: comments.length }],
    ...comments.flatMap((comment, index) => commentDocuments(name, comment, 1 + 3 * index)),
  ]),
  ...MAYAS_BOOKMARKS.map(
    (name): Document => [
      `${pathOf(name)}/contentsEngagement/${maya}`,
      { contentId: contentId(name), userId: maya, origin: 'resources', opened: true, bookmark: true },
    ],
  ),
  [
    `users/${maya}`,
    {
      contentBookmarked: MAYAS_BOOKMARKS.map(contentId),
      newMessages: [
        ...unreadElsewhere,
        { type: 'MESSAGES', group: 'comment', contentId: contentId('first-hour') },
        { type: 'MESSAGES', group: 'reply', contentId: contentId('focus-1') },
      ],
    },
  ],
  [`users/${VOICES.sam.userId}`, { contentLastNotification: contentId('recovery-1') }],
];
