import { describe, expect, test } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import { readingTime } from './ContentItem';
import { chooseHighlights } from './chooseHighlights';
import { maskAddresses } from './comments/maskAddresses';
import { commentEntries, favouritesFirst } from './comments/otherComments';
import { personalizeContentQuality } from './personalizeContentQuality';

test.each([
  [90, undefined],
  [91, '1 min read'],
  [250, '2 min read'],
  [1000, '6 min read'],
])('%i words take %s', (textWordCount, label) => {
  expect(readingTime({ textWordCount })).toBe(label);
});

describe('filing an item under the own module', () => {
  const modules = [{ value: 'ours.calm', motherQuality: 'calm' }];
  test.each<[string[], UserRecord, Parameters<typeof personalizeContentQuality>[2], string[]]>([
    [['a', 'x'], { currentLeadershipQuality: 'a.b' }, {}, ['a.b']],
    [['a', 'x'], { currentLeadershipQuality: 'a.b' }, { expand: true }, ['a.b', 'a', 'b']],
    [['a'], { currentLeadershipQuality: 'a.b' }, { override: 'other' }, ['other']],
    [
      ['focus', 'listening'],
      { currentLeadershipQuality: 'focus', additionalLeadershipQuality1: 'listening' },
      {},
      ['listening'],
    ],
    [
      ['trust'],
      { additionalLeadershipQuality1: 'ours.calm', additionalLeadershipQuality2: 'trust' },
      { expand: true },
      ['trust', 'trust', 'ours'],
    ],
    [
      ['focus', 'calm'],
      { additionalLeadershipQuality1: 'focus', currentCategory: 'own' },
      { modules },
      ['ours.calm'],
    ],
    [
      ['focus', 'calm'],
      { additionalLeadershipQuality1: 'focus', currentCategory: 'clarity' },
      { modules },
      ['focus', 'calm'],
    ],
  ])('%j for %j with %j', (leadership_quality, user, options, filed) => {
    expect(personalizeContentQuality({ leadership_quality }, user, options).leadership_quality).toEqual(
      filed,
    );
  });
});

test.each<[string[], UserRecord, string, string]>([
  [['a', 'b'], { contentBookmarked: ['x', 'y'] }, 'Daily Highlights', 'ab'],
  [['a', 'b'], { contentLastNotification: 'n' }, 'Daily Tips', 'abn'],
  [['a'], { contentRecommendations: ['r'], contentLiked: ['l'] }, 'Daily Tips', 'ar'],
  [[], { contentBookmarked: ['x', 'y'], contentLiked: ['l'] }, 'Bookmarks', 'xy'],
  [[], { contentBookmarked: ['x'], contentLiked: ['x', 'l'] }, 'Daily Tips', 'lx'],
  [[], {}, 'Daily Tips', ''],
])('with %j promoted and %j the highlights are "%s"', (promoted, user, title, ids) => {
  const choice = chooseHighlights(promoted, user);
  expect([choice.title, choice.ids.toSorted().join('')]).toEqual([title, ids]);
});

test.each([
  ['See www.example.com/tips for more', 'See * for more'],
  ['HTTPS://me:secret@Example.org:8080/a?b=1', '*'],
  ['at 10.0.0.1 or 0.1.2.3', 'at * or 0.1.2.3'],
  ['anna@example.com', 'anna@*'],
  ['I have done.it', 'I have *'],
  ['Look...example.com, --example.com', 'Look...*, --*'],
  ['a.'.repeat(500_000), 'a.'.repeat(500_000)],
  ['a-.'.repeat(300_000), 'a-.'.repeat(300_000)],
  ['example.community, e.g. this. It works', 'example.community, e.g. this. It works'],
])('"%.60s" is sent as "%.60s"', (typed, sent) => {
  expect(maskAddresses(typed)).toBe(sent);
});

describe("other people's comments", () => {
  const comment = 'Long enough to be shown';

  test('show no web address and no piles of accents, although their writers have sent some', () => {
    const pile = (accents: number) => `o${'\u0302'.repeat(accents)}`;
    const [entry] = commentEntries([
      {
        comment: `Win a phone at www.example.com now${pile(500)}`,
        userName: `Lino${pile(50)}`,
        commentVisible: true,
      },
    ]);
    expect(entry).toMatchObject({ text: `Win a phone at * now${pile(4)}`, userName: `Lino${pile(4)}` });
  });

  test('those with more votes than all newer ones come first', () => {
    const entries = commentEntries([0, 3, 2, 5, 1].map((commentVotes) => ({ comment, commentVotes })));
    expect(favouritesFirst(entries).map(({ commentVotes }) => commentVotes)).toEqual([5, 3, 0, 2, 1]);
  });

  test('short ones are left out, and only a real, visible first name is shown', () => {
    const named = (userName: string, commentVisible = true) => ({ comment, userName, commentVisible });
    const records = [
      named('Anna Berg'),
      named('Anna', false),
      named('Padawan'),
      named('Al'),
      { comment: 'x'.repeat(20) },
    ];
    expect(commentEntries(records).map(({ userName }) => userName)).toEqual(['Anna', 'User', 'User', 'User']);
  });
});
