/*
 * Lists the news articles, each with the roles it is meant for, its position and its age. The
 * order of the array and the position are independent: demoData derives the ids from the array, so
 * the last article becomes demo-004 although its position is 2. Sorted by position, the articles
 * also run from newest to oldest, at 2, 4, 6 and 9 days.
 */
import type { Plain } from '@cloud/core/Reader';
import type { NewsArticleRecord } from '@/core/data/records/newsArticle';
import { daysAgo } from './daysAgo';

type Article = Plain<NewsArticleRecord>;

/**
 * Spread first in an article, so that fields written after it win. Its roles do not include
 * REMOTECOACH and COACHADMIN, which the article for coaches names itself.
 */
const FOR_EVERYBODY: Article = {
  active: true,
  targetRole: 'default',
  roles: ['default', 'COACHEE', 'OBSERVE'],
};

export const NEWS: Article[] = [
  {
    ...FOR_EVERYBODY,
    title: 'New program: Restful Nights',
    description: 'For everybody whose head keeps working after hours.',
    text: '<p>Build an evening routine that lets the day end. You will find it under <strong>Life-Balance</strong> when you choose a program.</p>',
    position: 1,
    createdAt: daysAgo(2),
  },
  {
    ...FOR_EVERYBODY,
    title: 'Try this week: the if-then plan',
    description: 'Decide once, so that you need not decide in the moment.',
    text: '<p>In your next morning chat, finish this sentence: <em>If I get interrupted, then I will …</em></p>',
    button: 'Why it works',
    url: 'https://en.wikipedia.org/wiki/Implementation_intention',
    position: 3,
    createdAt: daysAgo(6),
  },
  {
    active: true,
    targetRole: 'COACHEE',
    roles: ['COACHEE', 'OBSERVE'],
    title: 'Before you meet your coach',
    description: 'Two minutes with your journal make a better session.',
    text: '<p>Bring one thing that went well and one that keeps coming back.</p>',
    position: 4,
    createdAt: daysAgo(9),
  },
  {
    active: true,
    targetRole: 'REMOTECOACH',
    roles: ['REMOTECOACH', 'COACHADMIN'],
    title: 'A good first week for your clients',
    description: 'One module, one fixed time, one message from you.',
    text: '<p>Have the first chat together in your session, and write a short note on day three.</p>',
    position: 2,
    createdAt: daysAgo(4),
  },
];
